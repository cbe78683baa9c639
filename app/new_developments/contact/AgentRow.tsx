/*
 * Shows one agent with his picture, name and licence number, and a button for each way of reaching
 * him that has a number. The buttons share one handler, `contact`, which reports the press, opens
 * the link and logs an analytics event. The texts for WhatsApp and SMS depend on the agency as
 * well as on the agent.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Avatar } from '../../common/blocks/pictures/Avatar'
import { Icon, type IconName } from '../../common/blocks/pictures/Icon'
import { openLink } from '../../common/links/openLink'
import { dialLink, smsLink, whatsAppLink } from '../../common/phone/phoneLinks'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { AgentContact } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { AnalyticsInstance } from '../../platform/analytics'
import type { SectionProps } from '../developmentPage'
import { relationshipIds } from '../rules/pickAgents'
import { AgentContactTracking, type ContactType } from './AgentContactTracking'
import { smsMessage, whatsAppMessage } from './agentMessages'
import type { AgencyKey } from './IndividualAgencies'

/**
 * The agency is needed only for the wording of the messages; the rest of the section supplies the
 * development and city named in them.
 */
type Props = SectionProps & { agency: AgencyKey; agent: AgentContact }

/** An agent with the ways to reach him. */
export function AgentRow({ agency, agent, ...section }: Props) {
  const { t } = useLocalizationContext()
  const { full_name, agent_license_number, avatar_image, contact_phone, whatsapp_contact_phone } = agent
  // With `||`, an empty SMS number falls back to the phone number just as a missing one does. An
  // agent with only a phone number therefore gets both a call and an SMS button.
  const smsPhone = agent.sms_contact_phone || contact_phone

  // Each button passes its own type, so a press is counted by the way of contact. Neither the
  // report nor the link is awaited, and the analytics event is logged without knowing whether the
  // link could be opened.
  const contact = (type: ContactType, link: string) => {
    AgentContactTracking.track_click(relationshipIds([agent]), type)
    void openLink(link)
    AnalyticsInstance.logEvent('new_dev_agent_contact_clicked')
  }
  // The three buttons are independent: a number that is null or empty drops its own button and
  // leaves the others. With no numbers at all the row still shows who the agent is.
  return (
    <View style={styles.row}>
      <Avatar name={full_name} uri={avatar_image?.url} size={80} />
      <View style={styles.side}>
        <Text numberOfLines={1} style={TextStyles.strong}>
          {full_name}
        </Text>
        {agent_license_number ? <Text style={TextStyles.caption}>{agent_license_number}</Text> : null}
        <View style={styles.buttons}>
          {contact_phone ? (
            <ContactButton
              icon="call-outline"
              title={t('commons.call')}
              name={full_name}
              onPress={() => contact('phone', dialLink(contact_phone))}
            />
          ) : null}
          {whatsapp_contact_phone ? (
            <ContactButton
              icon="logo-whatsapp"
              title="WhatsApp"
              name={full_name}
              onPress={() =>
                contact('whatsapp', whatsAppLink(whatsapp_contact_phone, whatsAppMessage(agency, agent, section)))
              }
            />
          ) : null}
          {smsPhone ? (
            <ContactButton
              icon="chatbubble-outline"
              title={t('commons.sms')}
              name={full_name}
              onPress={() => contact('sms', smsLink(smsPhone, smsMessage(agency, agent, section)))}
            />
          ) : null}
        </View>
      </View>
    </View>
  )
}

/**
 * The name is only for the spoken label; the visible text is the title alone.
 */
type ContactButtonProps = { icon: IconName; title: string; name: string | null | undefined; onPress: () => void }

/**
 * Several agents' rows carry the same button titles, so the label adds the agent's name to tell
 * them apart for a screen reader. Without a name the title stands alone, with no trailing colon.
 * The slop of 4 on each side brings the 36 point minimum height to 44 for touches.
 */
const ContactButton = ({ icon, title, name, onPress }: ContactButtonProps) => (
  <Touchable aria-label={name ? `${title}: ${name}` : title} hitSlop={4} onPress={onPress} style={styles.button}>
    <Icon name={icon} size={16} color={AppColors.CALL_TO_ACTION} />
    <Text numberOfLines={1} style={styles.label}>
      {title}
    </Text>
  </Touchable>
)

/**
 * `side` takes the width left by the picture, and `buttons` wraps, so three buttons with long
 * titles move onto a second line instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  side: { flex: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S, marginTop: Spacings.S },
  button: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.S,
    borderWidth: 1,
    borderColor: AppColors.GRAY_FOR_BORDER,
    borderRadius: Spacings.CORNER_SMALL,
  },
  label: { ...TextStyles.caption, fontWeight: '600', color: AppColors.CALL_TO_ACTION },
})
