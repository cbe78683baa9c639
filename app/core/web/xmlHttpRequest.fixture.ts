/** What phones and browsers have and Node lacks, over the `fetch` of the moment. A test moves the upload by itself. */
export class RequestOverFetch {
  static latest: RequestOverFetch
  upload: { onprogress?: (event: { loaded: number; total: number }) => void } = {}
  onload?: () => void
  onerror?: () => void
  onabort?: () => void
  status = 0
  responseText = ''
  private readonly ending = new AbortController()
  private readonly headers: Record<string, string> = {}
  private call: [method: string, url: string] = ['', '']

  constructor() {
    RequestOverFetch.latest = this
  }
  open(...call: [method: string, url: string]) {
    this.call = call
  }
  setRequestHeader(name: string, value: string) {
    this.headers[name] = value
  }
  abort() {
    this.ending.abort()
    this.onabort?.()
  }
  send(body: string) {
    const [method, url] = this.call
    fetch(url, { method, headers: this.headers, body, signal: this.ending.signal })
      .then(async (reply) => {
        this.status = reply.status
        this.responseText = await reply.text()
        this.onload?.()
      })
      .catch(() => this.onerror?.())
  }
}
