import { useState } from 'react'
import { View } from 'react-native'

import { MenuRow } from '../../common/blocks/lists/MenuRow'
import type { IconName } from '../../common/blocks/pictures/Icon'
import { BottomSheet } from '../../common/blocks/sheets/BottomSheet'
import { t } from '../../core/i18n'
import { Spacings } from '../../core/style/Spacings'

interface Action {
  icon: IconName
  label: string
  onPress?: () => void
  /** For something that may still ask the user before it begins. */
  keepsOpen?: boolean
}

export interface ActionSheetContent {
  title?: string
  actions: Action[]
}

export const cancelAction = (): Action => ({ icon: 'close', label: t('chat.option_titles.shared.cancel') })

type Props = {
  /** Null while the sheet is closed. */
  content: ActionSheetContent | null
  onClose: () => void
}

/** A few things to do, from the bottom of one of the inbox's screens. */
export function ActionSheet({ content, onClose }: Props) {
  // Still seen while the sheet goes down.
  const [shown, setShown] = useState(content)
  if (content && content !== shown) setShown(content)
  return (
    <BottomSheet
      isOpen={content !== null}
      title={shown?.title}
      onOpenChange={(isOpen) => {
        if (!isOpen) onClose()
      }}
    >
      <View style={{ paddingBottom: Spacings.TAB_BAR }}>
        {shown?.actions.map(({ icon, label, onPress, keepsOpen }) => (
          <MenuRow
            key={label}
            icon={icon}
            label={label}
            right={<View />}
            onPress={() => {
              if (!keepsOpen) onClose()
              onPress?.()
            }}
          />
        ))}
      </View>
    </BottomSheet>
  )
}
