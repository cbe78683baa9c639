import { CustomError } from './CustomError'
import { ErrorCodes } from './ErrorCodes'

/** An id or slug as one segment of a request's path, so that it can't change which endpoint is called. */
export function pathSegment(value: string | number): string {
  const text = String(value)
  if (text === '' || text === '.' || text === '..') {
    throw new CustomError('pathSegment error', ErrorCodes.INPUT_INVALID, { value: text })
  }
  return encodeURIComponent(text)
}
