const blockTags = [
  'div section article header footer nav main aside h[1-6] p ul ol li dl dt dd',
  'table thead tbody tr td th form fieldset figure hr body html pre blockquote details summary',
  'audio video canvas iframe',
]
  .join(' ')
  .replaceAll(' ', '|')

const blockStart = new RegExp(`<\\s*(?:(?:${blockTags}|code)[\\s>/]|hc-[a-z])`, 'i')
/** The opening or closing tag of something that stands on lines of its own. */
export const blockTag = new RegExp(`^</?(?:(?:${blockTags})\\b|hc-[a-z])`, 'i')
const singleFence = /^(`{3,}|~{3,})[ \t]*([\w-]*)[ \t]*\r?\n([\s\S]*?)\r?\n[ \t]*\1[ \t]*$/

const startsWithBlock = (text: string) =>
  text.trimStart().startsWith('<') && blockStart.test(text.trimStart().slice(0, 200))

/** Some models put a whole HTML card into one code fence. */
export function unwrapSingleHtmlFence(text: string): string {
  const [, , language = '', body = ''] = singleFence.exec(text.trim()) ?? []
  return /^(?:html|xml)?$/i.test(language) && startsWithBlock(body) ? body : text
}

/** The text is an HTML document rather than Markdown. */
export const isHeavyHtml = (text: string) => startsWithBlock(unwrapSingleHtmlFence(text))

/** Elements of cards that draw nothing of what they hold. Attributes may hold a ">". */
const emptyElement =
  /<(hc-(?:bar|checkbox|input|meter|radio|stat))\b(?:[^"'<>]|"[^"]*"|'[^']*')*>(?![^<]*<\/\1\s*>)/gi

/** Models leave these open, and all that follows would stand within. */
export const withClosedElements = (html: string) => html.replace(emptyElement, '$&</$1>')

export const hasCardElement = (text: string) => /<hc-[a-z]/i.test(text)

/** Half a tag would be a line of text until its other half comes. */
export function withoutHalfTag(text: string): string {
  const start = text.lastIndexOf('<')
  return start > text.lastIndexOf('>') ? text.slice(0, start) : text
}

/** A card in a code fence is drawn as a card from its beginning on. */
export function closeFence(text: string): string {
  const [fence] = /^(?:`{3,}|~{3,})/.exec(text) ?? []
  return fence && !text.includes(`\n${fence}`) ? `${text}\n${fence}` : text
}
