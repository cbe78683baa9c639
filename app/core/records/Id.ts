/**
 * A plain alias: the compiler accepts any number as one.
 */
export type Id = number
