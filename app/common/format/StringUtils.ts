/**
 * Helpers for text: ordering flat labels, telling scripts apart, checking the form of e-mail
 * addresses and writing query strings. The patterns carry no global flag, so repeated tests keep
 * no position between calls. Nested records are written by recursion, with the path so far as
 * prefix.
 */
const FLAT_LABEL = /^(\d*)([A-Za-z]*)$/
const IDEOGRAPH = /[\u3400-\u9fbf]/
const LOCAL_PART = /^(?:[^<>()[\]\\.,;:\s"@]+(?:\.[^<>()[\]\\.,;:\s"@]+)*|"[^\n\r\u2028\u2029]+")$/
const DOMAIN = /^(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[A-Za-z\d-]+\.)+[A-Za-z]{2,})$/

// Shared, because making the platform's comparer anew for each pair is what costs time in a sort.
const byText = new Intl.Collator().compare

/** Orders flat labels: 1, 1A, 2, 2B, 10, A, B. */
function customAlphanumericSort(a: string, b: string): number {
  const [inA, inB] = [FLAT_LABEL.exec(a), FLAT_LABEL.exec(b)]
  // One label outside the pattern, such as "G/F", is enough to compare both as plain text.
  if (!inA || !inB) return byText(a, b)
  const [, digitsA = '', lettersA = ''] = inA
  const [, digitsB = '', lettersB = ''] = inB
  // Labels with a number come before those without; two without are ordered by their letters.
  if (!digitsA || !digitsB) return digitsA ? -1 : digitsB ? 1 : byText(lettersA, lettersB)
  // Compared as numbers, so 2 comes before 10. Equal numbers give 0 and leave it to the letters,
  // where none comes before "A".
  return Number(digitsA) - Number(digitsB) || byText(lettersA, lettersB)
}

const isChineseInput = (value: unknown) => IDEOGRAPH.test(String(value))

const isASCII = (value: unknown) => typeof value === 'string' && !/[\u0080-\uffff]/.test(value)

function validateEmail(text: string) {
  // The last "@" splits the address, since a quoted local part may hold one itself.
  const at = text.lastIndexOf('@')
  return at > 0 && LOCAL_PART.test(text.slice(0, at)) && DOMAIN.test(text.slice(at + 1))
}

type QueryRecord = { readonly [key: string]: unknown }

const isRecord = (value: unknown): value is QueryRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * Each piece ends in its own "&", also those from nested records, so they are joined with nothing
 * between.
 */
const jsonArrayToUrl = (record: QueryRecord, prefix: string): string =>
  Object.entries(record)
    .map(([key, value]) => {
      const name = `${prefix}[${key}]`
      if (isRecord(value)) return jsonArrayToUrl(value, name)
      return value === null || value === undefined || value === false
        ? ''
        : `${name}=${encodeURIComponent(String(value))}&`
    })
    .join('')

const simpleArrayToQueryParam = (name: string, values: readonly unknown[]) =>
  values.map((value) => `${name}[]=${encodeURIComponent(String(value))}`).join('&')

const containsAsString = (list: readonly unknown[], value: unknown) =>
  list.some((element) => String(element) === String(value))

export const StringUtils = {
  customAlphanumericSort,
  isChineseInput,
  isASCII,
  validateEmail,
  jsonArrayToUrl,
  simpleArrayToQueryParam,
  containsAsString,
}
