/** The ages of a listing that a search can ask for, in seconds, by the name of their text. */
export const listingAges = [
  ['hour24', 86400],
  ['hour48', 172800],
  ['week', 604800],
  ['month', 2592000],
] as const
