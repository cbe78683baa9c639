/** Sent where a reply mustn't come from the HTTP cache: the phone's `fetch` doesn't know the option `cache`. */
export const freshHeaders: Record<string, string> = { 'Cache-Control': 'no-cache' }
