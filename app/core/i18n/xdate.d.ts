/**
 * Declares just the default locale and the locale table of `xdate`.
 */
declare module 'xdate' {
  const XDate: { defaultLocale: string; readonly locales: Record<string, object> }
  export default XDate
}
