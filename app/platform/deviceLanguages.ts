import { getLocales } from 'expo-localization'

/** Language tags the user prefers, the dearest first: ["zh-Hant-HK", "en-HK"]. */
export const deviceLanguages = (): string[] => getLocales().map(({ languageTag }) => languageTag)
