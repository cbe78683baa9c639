/** Some browsers' fonts are that much wider than a phone's. */
export const letterScale = 1.18
