import { CustomConverter } from 'opencc-js/core'
import dictionary from 'virtual:taiwan-dictionary'

const entries = dictionary.split('|').map((entry) => entry.split(' ') as [string, string])
const convert = CustomConverter(entries)

const simplified = new Map(entries.filter(([text]) => [...text].length === 1))
const traditional = new Set(simplified.values())

/** Characters whose Traditional form depends on the word they stand in, such as 发 and 后. */
const ambiguous = new Set(
  entries.flatMap(([text, converted]) => {
    const forms = [...converted]
    return [...text].filter((character, at) => simplified.get(character) !== forms[at])
  }),
)

/** Counts which script has more characters of its own. What could be either is Simplified. */
function isSimplified(text: string): boolean {
  let lead = 0
  for (const character of text)
    if (simplified.has(character)) lead++
    else if (traditional.has(character)) lead--
  return lead > 0
}

/** The text in Traditional Chinese as written in Taiwan; unchanged when it isn't Simplified. */
export const toTraditional = (text: string): string =>
  !ambiguous.has(text) && isSimplified(text) ? convert(text) : text
