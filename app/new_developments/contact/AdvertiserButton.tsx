/*
 * Shows one button for a whole agency and decides what it opens. The agents are searched for a
 * WhatsApp number first and, for one agency, for a web page as well. Each press is reported for
 * the agent it leads to before the link or page opens.
 */
import { Button } from '../../common/blocks/buttons/Button'
import { openLink } from '../../common/links/openLink'
import { webAddress } from '../../common/links/webAddress'
import { whatsAppLink } from '../../common/phone/phoneLinks'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { AgentContact } from '../../core/records'
import type { SectionProps } from '../developmentPage'
import { relationshipIds } from '../rules/pickAgents'
import { AgentContactTracking } from './AgentContactTracking'
import { readyMessage } from './agentMessages'
import type { AgencyKey } from './IndividualAgencies'

type Props = SectionProps & { agency: AgencyKey; agents: readonly AgentContact[] }

/** Leads to the first agent who can be written to or has a page. */
export function AdvertiserButton({ agency, agents, ...section }: Props) {
  const { t } = useLocalizationContext()
  // Takes the first agent with a number that is neither null nor empty; list order decides between
  // several.
  const writer = agents.find(({ whatsapp_contact_phone }) => whatsapp_contact_phone)
  const owner = agency === 'centaline' ? agents.find(({ web_url }) => webAddress(web_url)) : undefined
  // Past this line at least one of the two is set, which the `owner!` in `open` relies on.
  if (!writer && !owner) return null

  const open = () => {
    // WhatsApp wins even when another agent earlier in the list has a web page.
    if (writer) {
      AgentContactTracking.track_click(relationshipIds([writer]), 'whatsapp (learn more)')
      void openLink(whatsAppLink(writer.whatsapp_contact_phone!, readyMessage('whatsapp', writer, section)))
      return
    }
    AgentContactTracking.track_click(relationshipIds([owner!]), 'website url')
    const page = webAddress(owner!.web_url)!
    // Pages on https open in the app's own viewer, and other addresses go to `openLink`.
    if (page.startsWith('https')) NavigationHelpers.navigate('WebPageViewer', { external_url: page })
    else void openLink(page)
  }
  return <Button icon="logo-whatsapp" title={t('individual_agency_section.contact_handy')} onPress={open} />
}
