/** Crockford's Base32: no I, L, O and U, which are misread. */
export const ALPHABET = '0123456789ABCDEFGHJKMNPQRSTVWXYZ'
const CHECK_ALPHABET = `${ALPHABET}*~$=U`

export const SHARE_CODE_PREFIX = 'VX'
/** A notebook template. */
export const SHARE_CODE_TYPE_NOTEPAD = 'NB'

export type ShareCode =
  | { status: 'empty' | 'malformed' | 'checksum'; canonical: '' }
  | { status: 'ok'; canonical: string; codeType: string }

/** What people write in place of a symbol; -1 for what is none. */
function valueOf(symbol: string): number {
  const upper = symbol.toUpperCase()
  const meant = { O: '0', I: '1', L: '1' }[upper] ?? upper
  return ALPHABET.indexOf(meant)
}

/** The symbol that follows the eight of a code and finds a mistyped one. */
export function checkSymbolOf(body: string): string {
  const number = [...body].reduce((sum, symbol) => sum * 32 + valueOf(symbol), 0)
  return CHECK_ALPHABET[number % CHECK_ALPHABET.length]!
}

/** The code as it is written properly; empty when the input can't be one. Takes share links too. */
export function normalizeShareCodeInput(input: unknown): string {
  const text = String(input ?? '').trim()
  const link = text.lastIndexOf('/s/')
  const code = link < 0 ? text : SHARE_CODE_PREFIX + text.slice(link + 3)
  const [, type, body, check] = /^VX([A-Z]{2})(.{8})(.)$/i.exec(code.replace(/[-\s]/g, '')) ?? []
  if (!type || !body || !check) return ''
  const values = [...body].map(valueOf)
  if (values.includes(-1)) return ''
  const symbols = values.map((value) => ALPHABET[value]).join('')
  return `${SHARE_CODE_PREFIX}-${type.toUpperCase()}-${symbols}${check.toUpperCase()}`
}

export function validateShareCodeInput(input: unknown): ShareCode {
  if (!String(input ?? '').trim()) return { status: 'empty', canonical: '' }
  const code = normalizeShareCodeInput(input)
  if (!code) return { status: 'malformed', canonical: '' }
  const [, codeType = '', symbols = ''] = code.split('-')
  const [body, check] = [symbols.slice(0, -1), symbols.slice(-1)]
  const expected = checkSymbolOf(body)
  const isRight =
    check === expected || (valueOf(check) >= 0 && valueOf(check) === valueOf(expected))
  if (!isRight) return { status: 'checksum', canonical: '' }
  return { status: 'ok', canonical: code.slice(0, -1) + expected, codeType }
}

export function shareCodeStatusMessageKey(status: ShareCode['status']) {
  if (status === 'malformed') return 'shareCode.errMalformed'
  return status === 'checksum' ? 'shareCode.errChecksum' : ''
}
