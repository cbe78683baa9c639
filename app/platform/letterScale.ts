/** How wide letters are against a phone's usual font. */
export const letterScale = 1
