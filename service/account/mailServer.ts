/** A compose file passes on an empty text for what nobody has set. */
const mailUrl = () => process.env.MAIL_URL?.trim() ?? ''

/** Without one the console shows what letters would say. */
export const hasMailServer = () => mailUrl() !== ''

/** An address in which the password may hold any sign. */
const form = /^(smtps?):\/\/(?:(.*)@)?([^@:/?#\s]+)(?::(\d+))?\/?$/

/** The server that takes letters, and who writes them. Throws what is wrong with the settings. */
export function mailServer() {
  const [, scheme, login = '', host, port] = form.exec(mailUrl()) ?? []
  if (!host) throw new Error('MAIL_URL has to look like smtps://user:password@host')
  const [user = '', ...password] = login.split(':').map(decoded)
  const from = process.env.MAIL_FROM?.trim() || `Velmora <${user}>`
  if (!/[^\s<]@[^\s>]/.test(from)) throw new Error('MAIL_FROM has to name the address that writes')
  // On 587 a talk begins in the open, whatever the address says.
  const secure = port === '465' || (scheme === 'smtps' && port !== '587')
  // Nobody in between may read a password. Without one, any encryption is better than none.
  const isStrict = secure || scheme === 'smtps' || user !== ''
  return {
    from,
    host,
    port: port ? Number(port) : undefined,
    auth: user ? { user, pass: password.join(':') } : undefined,
    secure,
    requireTLS: isStrict,
    tls: { rejectUnauthorized: isStrict },
  }
}

/** People copy a password as it stands, or write it as an address wants it. */
function decoded(text: string): string {
  try {
    return decodeURIComponent(text.replace(/%(?![\da-f]{2})/gi, '%25'))
  } catch {
    return text
  }
}

/** Says in one line where letters go, or what is wrong. */
export function describeMailServer(): string {
  try {
    const { host, from } = mailServer()
    return `Codes to sign in with go out by email through ${host}, from ${from}.`
  } catch (error) {
    return `Codes to sign in with can’t go out by email: ${(error as Error).message}.`
  }
}
