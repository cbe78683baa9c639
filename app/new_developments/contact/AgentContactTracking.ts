/*
 * Reports to the web service which agents were shown or contacted. Both public methods build an
 * event and pass it to `report`, which sends it in the background.
 */
import type { Id } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { serviceAddress } from '../../core/web/serviceAddress'

/**
 * Two of the values belong to the button for a whole agency, which keeps its presses apart from
 * those in an agent's row.
 */
export type ContactType = 'phone' | 'whatsapp' | 'sms' | 'whatsapp (learn more)' | 'website url'

interface Event {
  agent_building_relationship_ids: readonly Id[]
  event_type: 'click' | 'impression'
  contact_type?: ContactType
}

/**
 * Returns nothing, not the promise, so an effect may return the result of a tracking call
 * directly.
 */
function report(event: Event) {
  // Without ids there is nothing to report, so no request is made.
  if (event.agent_building_relationship_ids.length === 0) return
  // The empty `catch` keeps a failed request from becoming an unhandled rejection; the event is
  // not sent again.
  ajax_with_promise({
    url: serviceAddress(['new_property_developments', 'tracking', 'building_relationship_event']),
    method: 'POST',
    data: event,
  }).catch(() => undefined)
}

/** Tells the web service which agents were shown and contacted; nobody waits for it. */
export const AgentContactTracking = {
  track_click: (agent_building_relationship_ids: readonly Id[], contact_type: ContactType) =>
    report({ agent_building_relationship_ids, event_type: 'click', contact_type }),
  track_impression: (agent_building_relationship_ids: readonly Id[]) =>
    report({ agent_building_relationship_ids, event_type: 'impression' }),
}
