const face = "><^;:=\\-~'`°◕◡●○◎◇◆□■△▽＞＜＾；：＝－～｀・ω´дДт艸皿益╯╰┻━┬─┴ロ口゜ﾟノヽ丿乀乁乂乃"

/** Letters count as eyes only where they don't belong to a word. */
const leftEye = '(?:[><^@\\-=;:]|(?<![\\p{Script=Latin}\\d])[oOxX])'
const rightEye = '(?:[><^@\\-=;:]|[oOxX](?![\\p{Script=Latin}\\d]))'

const bracketed = ['()', '（）', '[]', '{}', '【】', '〔〕', '〈〉', '《》'].map(
  ([open, close]) => new RegExp(`\\${open}[^\\${close}]*\\${close}`, 'g'),
)

/** What is left out of speech or said in its place, in this order. */
const steps: readonly (readonly [RegExp, string])[] = [
  [/<[^<>]*>/g, ''],
  [/&(?:[a-z][a-z\d]*|#\d+|#x[\da-f]+);/gi, ' '],
  [/```[\s\S]*?```/g, ''],
  [/`[^`]+`/g, ''],
  [/^>\s*.*$/gm, ''],
  [/^#{1,6}\s+/gm, ''],
  [/^[-*_=~]{3,}\s*$/gm, ''],
  [/^\s*[-*+•]\s+/gm, ''],
  [/^\s*\d+[.)]\s+/gm, ''],
  [/!\[[^\]]*\]\([^)]*\)/g, ''],
  [/\[([^\]]*)\]\([^)]*\)/g, '$1'],
  // Stage directions.
  ...bracketed.map((pair) => [pair, ''] as const),
  [/\*{1,2}[^*]+\*{1,2}/g, ''],
  [/_{1,2}[^_]+_{1,2}/g, ''],
  [/~~[^~]+~~/g, ''],
  [/https?:\/\/\S+|www\.\S+/g, ''],
  [/[\w.%+-]+@[a-z\d.-]+\.[a-z]{2,}/gi, ''],
  [/:[\w+-]+:/g, ''],
  [/[\u{1F000}-\u{1F02F}\u{1F1E0}-\u{1F1FF}\u{1F300}-\u{1F9FF}\u{1FA00}-\u{1FAFF}]/gu, ''],
  [/[\u2300-\u23FF\u2600-\u27BF\u2B50\u203C\u2049]|\u20E3|[\uFE00-\uFE0F]/g, ''],
  [new RegExp(`[(（]\\s*(?:[${face}]|\\u309A)+\\s*[)）]`, 'g'), ''],
  [new RegExp(`${leftEye}['\`]?[_.-][\`']?${rightEye}`, 'gu'), ''],
  [/\b(?:orz|otl)\b/gi, ''],
  [/[★☆●○◆◇■□▲△▼▽◎◉⊙⊕⊗♪♫♬♩♭♮♯]/g, ''],
  [/[←→↑↓↔↕⇐⇒⇑⇓⇔⇕➜➤►▸◄◂▶◀⟵⟶⟷]/g, ''],
  [/[∞∑∏∫∂√∛∜±×÷≠≈≤≥∈∉⊂⊃∪∩∀∃∅∴∵∝∠∟⊥∥∆∇]/g, ''],
  [/[₿฿₹₽₺₴₸₼₾©®™℠※†‡§¶•◦‣⁂⁑⁕]/g, ''],
  [/[\u200B-\u200D\uFEFF\u2060\u00AD]/g, ''],
  [/([.。!！?？,，;；:：])\1+/g, '$1'],
  [/…{2,}/g, '…'],
  [/-{3,}|={3,}|_{3,}/g, ''],
  [/\s+/g, ' '],
]

const silent = /^[\s.,。，!！?？;；:：…\-—_~～·•]*$/

/** Letters of a reply that are read aloud. To clean many more may take seconds. */
const longest = 5000

/** What is said of a reply; empty when there is nothing to say. */
export function cleanTextForTts(text: string): string {
  const said = steps
    .reduce((rest, [found, instead]) => rest.replace(found, instead), text.slice(0, longest))
    .trim()
  return silent.test(said) ? '' : said
}

export const isTextSuitableForTts = (text: string) => cleanTextForTts(text).length >= 2
