import { SearchViewSearchItem } from '../../common/blocks/lists/SearchViewSearchItem'
import { showToast } from '../../common/blocks/sheets/toast'
import type { OpenPlace } from '../../common/loading/useOpenPlace'
import { openDevelopment } from '../../common/new_developments/openDevelopment'
import type { BuildingMatch, Matches, NeighbourhoodMatch } from '../../common/search/findMatches'
import { SearchHeading } from '../../common/search/SearchHeading'
import { CityContext } from '../../core/contexts/CityContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { BuildingModel } from '../../core/models/BuildingModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'

type Props = Matches & { openPlace: OpenPlace; remember: (name: string) => void }

export function SearchMatches({ neighbourhoods, buildings, openPlace, remember }: Props) {
  const { t } = useLocalizationContext()

  const openNeighbourhood = ({ id, name }: NeighbourhoodMatch) => {
    const { currentCity: city, currentCityNeighbourhoods } = CityContext.getState()
    const neighbourhood = currentCityNeighbourhoods.find((one) => one.id === id)
    if (!neighbourhood || !city) return
    remember(name)
    NavigationHelpers.navigate('NeighbourhoodOrBuildingPage', { neighbourhood, city })
  }

  const openBuilding = ({ id, name, is_new_development }: BuildingMatch) => {
    const city = CityContext.getState().currentCity
    if (!city) return
    const opening = is_new_development
      ? openDevelopment(openPlace, id, city)
      : openPlace(BuildingModel.find(id), (building) => {
          remember(name)
          NavigationHelpers.navigate('NeighbourhoodOrBuildingPage', { building, city })
        })
    opening.catch(() => showToast(t('commons.errors.try_again')))
  }

  return (
    <>
      {neighbourhoods.length ? <SearchHeading icon="map-outline" title={t('commons.neighbourhoods')} /> : null}
      {neighbourhoods.map((match) => (
        <SearchViewSearchItem key={match.id} name={match.name} onPress={() => openNeighbourhood(match)} />
      ))}
      {buildings.length ? <SearchHeading icon="business-outline" title={t('commons.buildings')} /> : null}
      {buildings.map((match) => (
        <SearchViewSearchItem
          key={match.id}
          name={match.name}
          address={match.address}
          onPress={() => openBuilding(match)}
        />
      ))}
    </>
  )
}
