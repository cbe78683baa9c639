import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { CheckRow } from '../../common/blocks/fields/CheckRow'
import { FoldingGroup } from '../../common/blocks/lists/FoldingGroup'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { BottomSheet, SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedState } from '../../common/blocks/states/FailedState'
import { useCityContext } from '../../core/stores/CityContext'
import type { Setter } from '../../core/stores/createSharedState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { useFollowedPlaces } from '../useFollowedPlaces'
import type { Followings } from '../useFollowings'
import { filterSections } from './filterSections'
import { type FollowingFilter, isFiltering, pristineFollowingFilter } from './followingFilter'

/** A section with more lines folds more slowly. */
const MANY_LINES = 30

type Props = {
  isOpen: boolean
  setIsOpen: (isOpen: boolean) => void
  followings: Followings
  followingFilter: FollowingFilter
  setFollowingFilter: Setter<FollowingFilter>
}

/** What the feed shows of all that the user follows. Ticks wait here, also while the sheet is closed, for Confirm. */
export function PropertyAreaFilter({ isOpen, setIsOpen, followings, followingFilter, setFollowingFilter }: Props) {
  const { t } = useLocalizationContext()
  const countries = useCityContext((city) => city.countryEntries)
  const { data: places, isLoading, hasFailed, retry } = useFollowedPlaces(followings)
  const [choices, setChoices] = useState(followingFilter)
  const [folded, setFolded] = useState<string[]>([])

  const confirm = () => {
    setFollowingFilter(choices)
    setIsOpen(false)
  }
  const reset = () => {
    if (isFiltering(followingFilter)) setFollowingFilter(pristineFollowingFilter)
    setChoices(pristineFollowingFilter)
    setIsOpen(false)
  }
  const toggleSection = (key: string) =>
    setFolded((keys) => (keys.includes(key) ? keys.filter((each) => each !== key) : [...keys, key]))

  return (
    <BottomSheet isOpen={isOpen} onOpenChange={setIsOpen} stops={['100%']}>
      <TopBar
        isTopLevel={false}
        title={t('filters.following.property_area.title')}
        left={<TextButton title={t('commons.reset')} onPress={reset} style={styles.side} />}
        right={<TextButton title={t('commons.confirm')} onPress={confirm} style={styles.side} />}
      />
      <View style={styles.page}>
        <SheetScrollView>
          {places
            ? filterSections(followings, places, countries).map(({ key, title, lines }) => (
                <FoldingGroup
                  key={key}
                  name={title}
                  isExpanded={!folded.includes(key)}
                  onToggle={() => toggleSection(key)}
                  duration={lines.length > MANY_LINES ? 500 : 300}
                >
                  {lines.map((line) => (
                    <CheckRow
                      key={line.key}
                      label={line.label}
                      isChecked={line.isShown(choices)}
                      onPress={() => setChoices(line.toggle)}
                      style={styles.line}
                    />
                  ))}
                </FoldingGroup>
              ))
            : null}
          {hasFailed ? <FailedState onRetry={retry} /> : null}
        </SheetScrollView>
        <BusyLayer isBusy={isLoading} />
      </View>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  side: { paddingHorizontal: Spacings.L },
  line: { flexDirection: 'row-reverse', paddingHorizontal: Spacings.L },
})
