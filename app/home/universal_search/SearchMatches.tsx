import { SearchViewSearchItem } from '../../common/blocks/lists/SearchViewSearchItem'
import { openDevelopment } from '../../common/opening/openDevelopment'
import { openPage } from '../../common/opening/openPage'
import type { BuildingMatch, Matches, NeighbourhoodMatch } from '../../common/search/findMatches'
import { SearchHeading } from '../../common/search/SearchHeading'
import { CityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { BuildingModel } from '../../core/models/BuildingModel'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'

type Props = Matches & { remember: (name: string) => void }

export function SearchMatches({ neighbourhoods, buildings, remember }: Props) {
  const { t } = useLocalizationContext()

  const openNeighbourhood = ({ id, name }: NeighbourhoodMatch) => {
    const city = CityContext.getState().currentCity
    if (!city) return
    void openPage(async () => {
      const neighbourhood = await NeighbourhoodModel.find(id)
      return () => {
        remember(name)
        NavigationHelpers.navigate('NeighbourhoodOrBuildingPage', { neighbourhood, city })
      }
    })
  }

  const openBuilding = ({ id, name, is_new_development }: BuildingMatch) => {
    const city = CityContext.getState().currentCity
    if (!city) return
    if (is_new_development) return openDevelopment(id, city)
    void openPage(async () => {
      const building = await BuildingModel.find(id)
      return () => {
        remember(name)
        NavigationHelpers.navigate('NeighbourhoodOrBuildingPage', { building, city })
      }
    })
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
