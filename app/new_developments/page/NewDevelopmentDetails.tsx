/*
 * Puts the screen of one development together: title bar, body and the bar at the bottom. The
 * record from the route first has its agents picked, and that version is what the body, the bottom
 * bar and the impression tracking share, so they agree on the agents. A development past the early
 * sales states gets its description as the first of three tabs, beside the rental and sale lists.
 * An earlier one shows the description alone.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { TabPages } from '../../common/blocks/lists/TabPages'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { FollowButton } from '../../common/followings/FollowButton'
import type { Place } from '../../common/followings/Followable'
import { FollowSelectionOverlay } from '../../common/followings/FollowSelectionOverlay'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { RouteParams, ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { FixedListView } from '../../search/FixedListView'
import { AgentContactTracking } from '../contact/AgentContactTracking'
import type { SectionProps } from '../developmentPage'
import { agentsOf, relationshipIds, withPickedAgents } from '../rules/pickAgents'
import { isNotYetMaterial } from '../rules/saleStatus'
import { keepDiscounts } from '../rules/useDiscounts'
import { SheetLayer } from '../SheetLayer'
import { DevelopmentBar } from './DevelopmentBar'
import { NewDevelopmentAboutSection } from './NewDevelopmentAboutSection'
import { useDevelopmentUnits } from './useDevelopmentUnits'

/** All about one new development, and once it is built what is for rent and for sale there. */
export function NewDevelopmentDetails({ route: { params } }: ScreenProps<'NewDevelopmentDetails'>) {
  // The key on the page below makes React build it anew for another id, which resets the state
  // kept inside, above all the frozen isBuilt and the two counts.
  useBackHandler()
  // A link may open another development on the same screen.
  return <DevelopmentPage key={params.building.id} {...params} />
}

function DevelopmentPage({ building: record, city, isTopLevel }: RouteParams['NewDevelopmentDetails']) {
  const { id, sales_state } = record
  const name = record.name ?? ''
  // Memoised so that the same agents stay on show from render to render. The tracking effect below
  // depends on this object too, so picking afresh each time could report further impressions.
  const building = useMemo(() => withPickedAgents(record), [record])
  const units = useDevelopmentUnits(id)
  // Decided once, at mounting. A later change of the sales state in the record does not swap tabs
  // for a single page under the reader's hands.
  const [isBuilt] = useState(() => !isNotYetMaterial(sales_state))

  // Runs again whenever the picked building changes. Both effects return what their call returns,
  // so a function coming back would be run as the clean-up.
  useEffect(() => AgentContactTracking.track_impression(relationshipIds(agentsOf(building))), [building])
  useEffect(() => keepDiscounts(id), [id])

  const place: Place = { type: 'building', id, name, follow_type: 'residential' }
  const about = <NewDevelopmentAboutSection building={building} city={city} units={units} isBuilt={isBuilt} />
  return (
    <FollowSelectionOverlay>
      <SheetLayer>
        <View style={styles.screen}>
          <TopBar
            title={name}
            titleLines={2}
            rightButtons={2.5}
            right={<FollowButton place={place} follow_button_style={styles.follow} />}
          />
          {isBuilt ? <BuiltPages building={building} city={city} place={place} about={about} /> : about}
          <DevelopmentBar building={building} city={city} place={place} isTopLevel={isTopLevel} />
        </View>
      </SheetLayer>
    </FollowSelectionOverlay>
  )
}

type BuiltPagesProps = Pick<SectionProps, 'building' | 'city'> & { place: Place; about: ReactNode }

function BuiltPages({ building, city, place, about }: BuiltPagesProps) {
  const { t } = useLocalizationContext()
  const isCommercial = useCityContext((state) => state.globalFilter.is_commercial_listing)
  // Each list reports its own number through onCount; until then its tab carries 0.
  const [rentalCount, setRentalCount] = useState(0)
  const [saleCount, setSaleCount] = useState(0)
  // The name is replaced by the one in place, which is an empty string rather than null when the
  // record has none.
  const listings = { place, building: { ...building, name: place.name }, city, isCommercial }
  // The keys have to match those of the pages below, because renderPage looks its content up by
  // them.
  const contents = {
    about,
    rental: <FixedListView {...listings} isRental onCount={setRentalCount} />,
    sale: <FixedListView {...listings} isRental={false} onCount={setSaleCount} />,
  }
  return (
    <TabPages
      pages={[
        { key: 'about', title: t('buildings.about') },
        { key: 'rental', title: t('commons.rentals'), count: rentalCount },
        { key: 'sale', title: t('commons.sale'), count: saleCount },
      ]}
      isSwipeable={false}
      renderPage={(key) => contents[key]}
    />
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  follow: { marginRight: Spacings.L },
})
