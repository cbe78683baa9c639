import type { Call } from './router'

interface Rule {
  method?: string
  /** The beginning of a path, with or without "/api", or else a regular expression. */
  path: string
  /** Status of the reply; 0 cuts the connection. Left out, the call is only delayed. */
  status?: number
  body?: unknown
  delay_ms?: number
  /** How many calls the rule is for; all when left out. */
  times?: number
}

interface LoggedRequest {
  method: string
  path: string
  query: unknown
  body: unknown
  has_session_header: boolean
  at: string
}

/** Lets a test delay or fail chosen calls and see what was asked. */
export class TestControl {
  private rules: Rule[] = []
  private log: LoggedRequest[] = []

  record(call: Call, hasSessionHeader: boolean): void {
    const { method, path, query, body } = call
    this.log.push({ method, path, query, body, has_session_header: hasSessionHeader, at: new Date().toISOString() })
    if (this.log.length > 1000) this.log.shift()
  }

  ruleFor(method: string, path: string): Rule | undefined {
    const rule = this.rules.find(
      (each) => (!each.method || each.method.toUpperCase() === method) && this.matches(each.path, path),
    )
    if (rule?.times !== undefined && (rule.times -= 1) <= 0) this.rules = this.rules.filter((each) => each !== rule)
    return rule
  }

  private matches(wanted: string, path: string): boolean {
    if (wanted.startsWith('/')) return path.startsWith(wanted) || path.startsWith(`/api${wanted}`)
    return new RegExp(wanted).test(path)
  }

  answer({ method, path, body }: Call, resetAccounts: () => void): unknown {
    switch (`${method} ${path}`) {
      case 'POST /__test/rules':
        if (typeof body.path !== 'string') return undefined
        this.rules.push(body as Rule)
        return { rules: this.rules }
      case 'DELETE /__test/rules':
        this.rules = []
        return { rules: [] }
      case 'GET /__test/requests':
        return { requests: this.log }
      case 'DELETE /__test/requests':
        this.log = []
        return { requests: [] }
      case 'POST /__test/reset':
        this.rules = []
        this.log = []
        resetAccounts()
        return {}
      default:
        return undefined
    }
  }
}
