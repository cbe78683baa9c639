/** Where a link in somebody else's text may lead: a web page, a mail or a call. */
export function markdownLink(address: string): string | undefined {
  const trimmed = address.trim()
  return /^(https?:\/\/|mailto:|tel:)/i.test(trimmed) ? trimmed : undefined
}
