import { CustomError } from '../web/CustomError'
import { ErrorCodes } from '../web/ErrorCodes'

/** Hands on the record that a reply must hold; a reply without it counts as a failure. */
export function requireRecord<T extends object>(
  member: T | null | undefined,
  errorName: string,
  extras: object = {},
): T {
  if (typeof member !== 'object' || member === null) throw schemaError(errorName, extras)
  return member
}

/** Hands on the list that a reply must hold; a reply without it counts as a failure. */
export function requireList<T>(member: T[] | null | undefined, errorName: string, extras: object = {}): T[] {
  if (!Array.isArray(member)) throw schemaError(errorName, extras)
  return member
}

function schemaError(errorName: string, extras: object) {
  return new CustomError(errorName, ErrorCodes.UNKNOWN_SERVER_SCHEMA_ERROR, extras)
}
