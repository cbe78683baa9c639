/*
 * Builds the opening of a chat from the thread's own record: up to four messages by the searcher,
 * then the lister's answer. All pass through messageToDisplayFormat, so they have the same shape
 * as messages from the channel. Their tokens are made from the record's times, which gives them
 * the same ids on each call.
 */
import dayjs from 'dayjs'
import { compact } from 'es-toolkit'

import { TextHelpers } from '../../common/format/TextHelpers'
import { AppConfig } from '../../core/config/AppConfig'
import { getLocale, t, type TranslationKey } from '../../core/i18n'
import type { ChatMessage, InterfaceLocale, ListingContactRequest } from '../../core/records'
import { messageToDisplayFormat } from './messageToDisplayFormat'
import { tokenOfTime } from './timeTokens'

const RESPONSES: Record<string, TranslationKey> = {
  property_available: 'chat.property_available',
  property_available_but_not_open_to_agent: 'chat.property_not_open_to_agent',
  property_unavailable_but_welcome_enquiry: 'chat.property_unavailable_but_welcome_enquiry',
}

/**
 * Only the table's own keys count: a type such as 'toString' would otherwise find a method of
 * Object. Unknown types read as unavailable.
 */
export const responseText = (response_type: string, locale?: InterfaceLocale): string =>
  t(Object.hasOwn(RESPONSES, response_type) ? RESPONSES[response_type]! : 'chat.property_unavailable', { locale })

/** The messages every chat begins with, written on the phone from the enquiry and its answer, where these have a time. */
export function getEnquiryAndResponseMessages(
  thread: ListingContactRequest,
  locale: InterfaceLocale = getLocale(),
): ChatMessage[] {
  const { created_at, message, anticipated_checkin_date, response } = thread
  const viewingTimes = thread.preferred_viewing_time_intervals ?? []
  // Without a profile this is undefined, and the author's id becomes 'searcher'.
  const user_id = AppConfig.userProfile?.id

  // The places after the first keep the order, and give each message an id that stays the same; 2 is reserved.
  const texts: [place: number, text: string | false | null | undefined][] = [
    [0, t('chat.interested', { locale })],
    [
      1,
      viewingTimes.length > 0 &&
        t('chat.ideal_viewing_date', { locale }) +
          viewingTimes.map((times) => viewingTimeLine(times, locale)).join('\n'),
    ],
    [
      3,
      anticipated_checkin_date &&
        t('chat.target_move_in_date', { locale }) + TextHelpers.standard_date_format(anticipated_checkin_date, locale),
    ],
    [4, message],
  ]
  // All four share the time of the enquiry, and the place added to the token sets them apart. A
  // missing time or text leaves a falsy entry.
  const enquiry = texts.map(
    ([place, text]) =>
      created_at &&
      text &&
      messageToDisplayFormat({
        message: { text, sender_type: 'searcher', user_id },
        timetoken: tokenOfTime(created_at, place),
      }),
  )
  const answer =
    response?.created_at &&
    messageToDisplayFormat({
      message: { text: responseText(response.response_type, locale), sender_type: 'lister', user_id: 'lister' },
      timetoken: tokenOfTime(response.created_at),
    })
  // Drops the falsy entries; the rest stay as listed, without sorting by time.
  return compact([...enquiry, answer])
}

function viewingTimeLine(
  { start_time, end_time }: { start_time: string; end_time: string },
  locale: InterfaceLocale,
): string {
  const start = dayjs(start_time)
  // A start within the hour after midnight, in local time, stands for the whole day, whatever the
  // end. A viewing from 15:00 to 17:00 gives '3:00 PM - 5:00 PM'.
  const hours =
    start.hour() === 0
      ? t('my_enquiries.anytime', { locale })
      : `${start.format('h:mm A')} - ${dayjs(end_time).format('h:mm A')}`
  return `${TextHelpers.standard_date_format(start_time, locale, 'day_of_week')} - ${hours}`
}
