const refused = [
  ['<!--', '不允許 XML 註釋（<!--）'],
  ['<![CDATA[', '不允許 CDATA 區段'],
  ['<!', '不允許 DOCTYPE/宣告（<!）'],
  ['<?', '不允許處理指令（<?）'],
] as const

const badAttribute = '標籤內出現無效的屬性語法'
const fullWidthQuotes = '「『“‘」』”’'

const name = /[a-z_][\w:-]*/iy
const blanks = /\s*/y

/** The length of what the pattern finds right there. */
function lengthAt(pattern: RegExp, source: string, at: number): number {
  pattern.lastIndex = at
  return pattern.exec(source)?.[0].length ?? 0
}

const skipBlanks = (source: string, at: number) => at + lengthAt(blanks, source, at)

/** Where the attribute ends, or why it is refused. */
function scanAttribute(source: string, start: number): number | string {
  const nameEnd = start + lengthAt(name, source, start)
  if (nameEnd === start) return badAttribute
  const attribute = source.slice(start, nameEnd)
  const equals = skipBlanks(source, nameEnd)
  if (equals === source.length) return equals
  if (source[equals] !== '=') return `屬性「${attribute}」缺少值，模板屬性必須寫成 name="value"`
  const quoteAt = skipBlanks(source, equals + 1)
  const quote = source[quoteAt]
  if (quote === undefined) return quoteAt
  if (fullWidthQuotes.includes(quote))
    return `屬性「${attribute}」使用全形引號定界，僅允許半形雙引號或單引號`
  if (quote !== '"' && quote !== "'")
    return `屬性「${attribute}」的值未加引號，僅允許半形雙引號或單引號定界`
  const end = source.indexOf(quote, quoteAt + 1)
  return end < 0 ? source.length : end + 1
}

/** Where the opening tag ends, or why it is refused. */
function scanTag(source: string, start: number): number | string {
  let at = skipBlanks(source, start + 1 + lengthAt(name, source, start + 1))
  while (at < source.length && source[at] !== '>') {
    if (source[at] === '/') {
      const end = skipBlanks(source, at + 1)
      return end === source.length || source[end] === '>' ? end : badAttribute
    }
    const end = scanAttribute(source, at)
    if (typeof end === 'string') return end
    at = skipBlanks(source, end)
  }
  return at
}

/**
 * Why a template isn't plain markup that every reader of cards understands alike. What is merely
 * unfinished is left for the parser to find.
 */
export function scanTemplatePortableSyntax(source: string): string | undefined {
  let at = source.indexOf('<')
  while (at >= 0) {
    const [, reason] = refused.find(([opening]) => source.startsWith(opening, at)) ?? []
    if (reason) return reason
    const end = /[a-z_]/i.test(source[at + 1] ?? '') ? scanTag(source, at) : at + 1
    if (typeof end === 'string') return end
    at = source.indexOf('<', end)
  }
  return undefined
}
