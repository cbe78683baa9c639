/*
 * Composes mails and hands them to the device's mail app through a mailto address. Feedback takes
 * its prompt from the translations, adds facts on device, user and place, and goes out through the
 * same sendEmail that other callers use.
 */
import { AppConfig } from '../../core/config/AppConfig'
import { getLocale, getSystemLocale, t } from '../../core/i18n'
import { CityModel } from '../../core/models/CityModel'
import type { UserProfile } from '../../core/records'
import { device } from '../../platform/device'
import { keyValueStore } from '../../platform/keyValueStore'
import { openURL } from '../../platform/links'

/**
 * Each list of recipients may be left out; subject and body are required.
 */
interface Email {
  subject: string
  messageBody: string
  toRecipients?: readonly string[]
  ccRecipients?: readonly string[]
  bccRecipients?: readonly string[]
}

function sendEmail({ subject, messageBody, toRecipients = [], ccRecipients = [], bccRecipients = [] }: Email) {
  // Carries its own trailing ampersand, as the subject always follows: two addresses a and b give
  // "cc=a,b&", none gives nothing.
  const copies = ccRecipients.length > 0 ? `cc=${ccRecipients.join(',')}&` : ''
  const blindCopies = bccRecipients.length > 0 ? `bcc=${bccRecipients.join(',')}&` : ''
  // Encoded so that "Flat 8 & 9" doesn't end at its ampersand and line breaks survive.
  const texts = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(messageBody)}`
  // Without a mail app the user stays where he is.
  openURL(`mailto:${toRecipients.join(',')}?${copies}${blindCopies}${texts}`).catch(() => undefined)
}

/** For the people who read it, so in English whatever the user's language. */
function generateDebuggingInfo() {
  const { deviceLocationCity, deviceLocationCountryCode, userISP, networkType } = AppConfig.vars
  // The order of the keys is the order of the lines in the mail.
  const facts = {
    'android Version': device.apiLevel,
    'App Version': device.version,
    'Device Brand': device.brand,
    'Device Model': device.model,
    'Build Number': device.buildNumber,
    'App Language': getLocale(),
    'Phone Locale': getSystemLocale(),
    'User Location': deviceLocationCountryCode && `${deviceLocationCity}, ${deviceLocationCountryCode}`,
    'User ISP': userISP,
    'User ID': keyValueStore.getObject<UserProfile>('UserProfile')?.id,
    'Network Type': networkType,
    'Selected City': CityModel.current?.name,
  }
  // Empty strings and 0 turn into N/A as well, not just missing values.
  return Object.entries(facts)
    .map(([label, value]) => `${label}: ${value || 'N/A'}`)
    .join('\n')
}

/**
 * Only an undefined rating is left out; a 0 would still be written.
 */
function sendFeedbackEmail({ rating }: { rating?: number } = {}) {
  // Twelve line breaks leave the user space to write between the prompt and the facts.
  const room = '\n'.repeat(12)
  const message = `${t('more.feedback_email_body')}${room}${t('commons.do_not_edit')}\n\n${generateDebuggingInfo()}`
  sendEmail({
    subject: `Domivera栩寓 - ${t('more.feedback_email_subject')}`,
    messageBody: rating === undefined ? message : `${message}\nRating: ${rating}`,
    toRecipients: [AppConfig.CUSTOMER_SERVICE_EMAIL],
    ccRecipients: [AppConfig.TECHNICAL_SUPPORT_EMAIL],
  })
}

export const FeedbackEmail = { sendEmail, generateDebuggingInfo, sendFeedbackEmail }
