/**
 * Holds site-specific values, read from the environment with defaults for unset or empty
 * variables, and puts them into texts.
 */
const siteName = process.env.EXPO_PUBLIC_SITE_NAME || 'domivera.example'

/** Addresses that texts carry; a text names one as [[name]]. */
export const textSettings = {
  customer_service_email: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_EMAIL || 'cs@domivera.example',
  site_name: siteName,
  site_name_capitalised: siteName.charAt(0).toUpperCase() + siteName.slice(1),
  regulator_host: process.env.EXPO_PUBLIC_REGULATOR_HOST || 'www.first-hand-sales.example',
}

/**
 * A name without a setting keeps its marker, and %{...} is untouched. By default,
 * [[site_name_capitalised]] gives Domivera.example.
 */
export const fillSettings = (text: string) =>
  text.includes('[[')
    ? text.replace(
        /\[\[(\w+)\]\]/g,
        (marker, name: string) => textSettings[name as keyof typeof textSettings] ?? marker,
      )
    : text
