import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { BottomSheet } from '../../common/blocks/sheets/BottomSheet'
import { mostSliderHeight, sliderHeight } from '../../common/listings/sliderHeight'
import type { Id } from '../../core/records'
import { SelectedListings } from './SelectedListings'

type Props = { selectedListingIds: Id[]; setSelectedListingIds: (ids: Id[]) => void }

/** The listings that the user picked on the map, on a sheet as high as they need. */
export function SelectedListingSlider({ selectedListingIds, setSelectedListingIds }: Props) {
  const { height, fontScale } = useWindowDimensions()
  const insets = useSafeAreaInsets()
  // While the sheet closes it still shows them.
  const [shownIds, setShownIds] = useState(selectedListingIds)
  if (selectedListingIds.length && selectedListingIds !== shownIds) setShownIds(selectedListingIds)

  return (
    <BottomSheet
      isOpen={selectedListingIds.length > 0}
      onOpenChange={(isOpen) => {
        if (!isOpen) setSelectedListingIds([])
      }}
      stops={[sliderHeight(shownIds.length, mostSliderHeight(height, insets), fontScale)]}
    >
      <SelectedListings ids={shownIds} />
    </BottomSheet>
  )
}
