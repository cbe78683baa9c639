/**
 * Copies the browser's preferred languages into a new array, empty without a window.
 */
export const deviceLanguages = (): string[] => (typeof window === 'undefined' ? [] : [...navigator.languages])
