import { CustomError } from './CustomError'

/** Whether the service may have done what it was asked, though its answer never came. */
export const isReplyLost = (error: unknown): boolean =>
  !(error instanceof CustomError) || [408, 502, 504].includes(error.response_status ?? 0)
