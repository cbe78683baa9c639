/** What was written and hasn't been sent, by what it is about: the form may be gone when its sending fails. */
export const unsentMessages = new Map<string, string>()
