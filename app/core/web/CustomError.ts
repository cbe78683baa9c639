import { withoutSecrets } from './withoutSecrets'

/** The app's error. Extra members are held under their own names, records as JSON text, and never with a secret in them. */
export class CustomError extends Error {
  readonly ajax_options?: string
  readonly data?: string
  readonly response_status?: number;
  [extra: string]: unknown

  constructor(name: string, message: string, extras: object = {}) {
    super(message)
    for (const [key, value] of Object.entries(extras)) {
      const shown = withoutSecrets(value)
      this[key] = typeof shown === 'object' ? JSON.stringify(shown) : shown
    }
    this.name = name
  }
}
