import { CustomError } from '../../core/web/CustomError'

interface Refusal {
  message: string
  errors: { type?: string; path?: string }[]
}

/** What the web service says was wrong with a request; empty when it said nothing. */
export function refusalOf(error: unknown): Refusal {
  const { message, errors } = bodyOf(error)?.data ?? {}
  return {
    message: typeof message === 'string' ? message : '',
    errors: Array.isArray(errors) ? errors.filter((each) => typeof each === 'object' && each !== null) : [],
  }
}

function bodyOf(error: unknown): { data?: { message?: unknown; errors?: unknown } | null } | null {
  if (!(error instanceof CustomError) || typeof error.data !== 'string') return null
  try {
    return JSON.parse(error.data)
  } catch {
    return null
  }
}
