/** From here on the browser itself refuses every other address. */
export function allowOnly({ service, pictures }: { service: string; pictures?: string }): void {
  const policy = document.createElement('meta')
  policy.httpEquiv = 'Content-Security-Policy'
  policy.content = `connect-src ${new URL(service).origin}; img-src data: ${pictures ? originOf(pictures) : ''}`
  document.head.append(policy)
}

const originOf = (template: string) => new URL(template.replace(/[{}]/g, '')).origin
