/**
 * Lists the error codes once and derives from that list both their union type and an object in
 * which each key equals its value.
 */
const names = [
  'UNKNOWN_SERVER_ERROR',
  'CANNOT_BE_AUTHENTICATED',
  'FORBIDDEN',
  'NOT_FOUND',
  'CONFLICT',
  'UNPROCESSABLE_ENTITY',
  'UNKNOWN_SERVER_SCHEMA_ERROR',
  'INPUT_INVALID',
  'UNKNOWN_CLIENT_ERROR',
  'ARGUMENT_ERROR',
  'NOT_AUTHENTICATED',
  'CONFLICTING_RESOURCE_ALREADY_EXISTS',
] as const

export type ErrorCode = (typeof names)[number]

export const ErrorCodes = Object.fromEntries(names.map((name) => [name, name])) as {
  readonly [Name in ErrorCode]: Name
}
