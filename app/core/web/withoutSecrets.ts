const secretName = /password|token|secret|authori[sz]ation|keys?(?![a-z])/i
const codeInAddress = /^(?:auth_?)?code$/i
const namedValue = /([?&#])([^=&#\s]+)=([^&#\s]*)/g
/** Name and password before the host. */
const userPart = /([a-z][a-z\d+.-]*:\/\/)[^/?#\s"<>]*@/gi
/** Links from e-mails that confirm or reset something end in their code. */
const lastSegmentOfCodeLink =
  /(\/[^/?#\s"]*(?:confirm|reset|password|unlock|verif|activat|invit)[^/?#\s"]*(?:\/[^/?#\s"]+)*\/)[^/?#\s"]+/gi
const blank = '[hidden]'

const withoutSecretsInText = (text: string) =>
  text
    .replace(userPart, '$1')
    .replace(lastSegmentOfCodeLink, `$1${blank}`)
    .replace(namedValue, (pair, before: string, name: string) =>
      secretName.test(name) || codeInAddress.test(name) ? `${before}${name}=${blank}` : pair,
    )

/** A copy in which the values of passwords, tokens and keys are blanked, also inside web addresses, which lose their user part, too. */
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return withoutSecretsInText(value)
  if (Array.isArray(value)) return value.map(withoutSecrets)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      secretName.test(name) && member !== null && member !== undefined ? blank : withoutSecrets(member),
    ]),
  )
}
