/** A browser knows the option, and would first have to ask other hosts whether they take the header. */
export const freshHeaders: Record<string, string> = {}
