/*
 * Lets the user pick how often one channel notifies, and sends the pick when it is confirmed. The
 * value in force comes from the setting, while the pick lives in local state until then.
 * Confirming passes it to changeFrequency by way of useSend. Once that resolves, either onDone or
 * onLateChange is called, depending on whether this page is still there.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { RadioButtonItem } from '../blocks/fields/RadioButtonItem'
import { SheetScrollView } from '../blocks/sheets/BottomSheet'
import { SheetBar } from '../blocks/sheets/SheetBar'
import { BusyLayer } from '../blocks/states/BusyLayer'
import { useSend } from '../feedback/useSend'
import type { Channel } from '../followings/followedKinds'
import { useIsThere } from '../loading/useIsThere'
import { changeFrequency, type SetNotificationSettings } from './changeFrequency'
import type { FollowingItemSubscriptionSetting, FrequencyCode } from './FollowingItemSubscriptionSetting'

type Props = {
  setting: FollowingItemSubscriptionSetting
  channel: Channel
  /**
   * Just handed on to changeFrequency, which uses it for market news.
   */
  setNotificationSettingsObj?: SetNotificationSettings
  onBack: () => void
  onDone: () => void
  /** Once the service has taken what was confirmed here before the user went on. */
  onLateChange: (frequency: FrequencyCode) => void
}

/**
 * Market news can be on or off. For other types e-mail has "weekly" besides what the app channel
 * offers: "br" gives daily and off for mobile, but daily, weekly and off for email.
 */
const optionsFor = (type: FollowingItemSubscriptionSetting['type'], channel: Channel) => {
  if (type === 'mn') return ['on', 'off'] as const
  return channel === 'email' ? (['daily', 'weekly', 'off'] as const) : (['daily', 'off'] as const)
}

/** How often one channel notifies. What the service refuses stays as it was, and the sheet stays open. */
export function SelectionScreen({ setting, channel, setNotificationSettingsObj, onBack, onDone, onLateChange }: Props) {
  const { t } = useLocalizationContext()
  // A channel that is null or missing counts as off, so one of the radio buttons is selected from
  // the start.
  const present = setting[channel] || 'off'
  // The state stays undefined until the user picks something, and the default then stands in. An
  // untouched page therefore follows the setting if that changes, while a pick stays.
  const [selection = present, setSelection] = useState<FrequencyCode>()
  const { isSending, send } = useSend(`${channel} frequency of ${setting.type} ${setting.id}`)
  // A ref rather than a value, because confirm reads it after waiting, when the value of its own
  // render would be out of date.
  const isOpen = useIsThere()

  // The selection is the one of the render in which the button was pressed, so onLateChange
  // reports what was sent, even if another option has been picked since.
  const confirm = () =>
    void send(async () => {
      // When this rejects, neither callback below runs. It is also called for an unchanged
      // selection.
      await changeFrequency(setting, channel, selection, setNotificationSettingsObj)
      // Whoever went back meanwhile keeps the sheet.
      if (isOpen.current) onDone()
      else onLateChange(selection)
    })

  return (
    <SheetScrollView>
      <SheetBar
        title={t(channel === 'mobile' ? 'more.mobile_notification_setting' : 'more.mail_notification_setting')}
        left={{ title: t('commons.back'), onPress: onBack }}
        // Grey while nothing is changed, but it still closes the sheet.
        right={{
          title: t('commons.confirm'),
          onPress: confirm,
          textStyle: selection === present && styles.grey,
        }}
      />
      <View role="radiogroup" style={styles.options}>
        {optionsFor(setting.type, channel).map((option) => (
          <RadioButtonItem
            key={option}
            displayText={option === 'off' ? t('commons.off') : t(`follows.${option}`)}
            isSelected={selection === option}
            onPress={() => setSelection(option)}
            left_offset={Spacings.L}
            container_style={styles.option}
          />
        ))}
        <BusyLayer isBusy={isSending} />
      </View>
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({
  grey: { color: AppColors.GRAY_FOR_INACTIVE_COMPONENT },
  options: { paddingVertical: Spacings.S },
  option: { minHeight: 52 },
})
