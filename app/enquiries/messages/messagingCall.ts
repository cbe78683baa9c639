import { inSession } from '../../core/session/inSession'
import { CustomError } from '../../core/web/CustomError'

interface FailureStatus {
  name?: string
  errorData?: { message?: string }
  operation?: string
  category?: string
}

/** Makes a call to the messaging service for the present session; its failure reaches the caller as the app's own error. */
export function messagingCall<Result>(call: () => Promise<Result>): Promise<Result> {
  return inSession(() =>
    call().catch((failure: unknown) => {
      throw toCustomError(failure)
    }),
  )
}

function toCustomError(failure: unknown): CustomError {
  const error = (typeof failure === 'object' ? failure : null) as { name?: string; status?: unknown } | null
  const status = error && 'status' in error ? error.status : failure
  const details = (typeof status === 'object' ? status : null) as FailureStatus | null
  const name = details?.name ?? error?.name ?? 'PubNub call failed with CustomError'
  if (!details) return new CustomError(name, `PubNub Error: ${String(status)}`)
  const { errorData, operation, category } = details
  return new CustomError(
    name,
    `PubNub Error: ${errorData?.message ?? 'Unknown error'}, operation: ${operation}, category: ${category}`,
  )
}
