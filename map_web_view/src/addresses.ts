/** An address may lack its host: it then lies beside the page that shows this one. */
export const resolved = (address: string) => new URL(address, document.baseURI)

export function isUnder(base: URL, target: URL): boolean {
  const folder = base.pathname.replace(/\/*$/, '/')
  return /^https?:$/.test(target.protocol) && target.origin === base.origin && target.pathname.startsWith(folder)
}

/** From here on the browser itself refuses every other address. */
export function allowOnly({ service, pictures }: { service?: string; pictures?: string }): void {
  const policy = document.createElement('meta')
  policy.httpEquiv = 'Content-Security-Policy'
  const pictureOrigin = pictures ? resolved(pictures.replace(/[{}]/g, '')).origin : ''
  const serviceOrigin = service ? resolved(service).origin : "'none'"
  policy.content = `connect-src ${serviceOrigin}; img-src data: ${pictureOrigin}`
  document.head.append(policy)
}
