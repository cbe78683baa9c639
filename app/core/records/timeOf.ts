/** Of a time as the service gives it, in milliseconds; 0 for none. */
export const timeOf = (text: string | null | undefined): number => Date.parse(text ?? '') || 0
