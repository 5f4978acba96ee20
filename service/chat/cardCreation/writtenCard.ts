import { isRecord } from '../../frame/fields'
import type { Figure } from '../../roles/replyExample'
import { characterIn, plain, readCharacter } from '../../studio/roles/writtenCharacter'
import { fonts, usualLook, type CardLook } from './cardLook'

const mostChoices = 4
const mostFigures = 4
const longestChoice = 80
const longestLabel = 40
const longestPicture = 1000

interface Lists {
  choices: string[]
  figures: string[]
}

/**
 * What a model has made of a talk. Only the texts of the character are sure to be there. What its
 * author has put into the card before may be more, and longer.
 */
export function readCard(answer: unknown, before: Lists = { choices: [], figures: [] }) {
  const written = characterIn(answer) ?? {}
  return {
    ...readCharacter(answer),
    choices: linesOf(written.choices)
      .filter((line) => line.length <= longestChoice || before.choices.includes(line))
      .slice(0, Math.max(mostChoices, before.choices.length)),
    figures: linesOf(written.figures)
      .flatMap(readFigure)
      .slice(0, Math.max(mostFigures, before.figures.length)),
    look: readLook(written),
    /** What a painter is told of the character. */
    picture: plain(written.picture).slice(0, longestPicture),
  }
}

export type WrittenCard = ReturnType<typeof readCard>

const linesOf = (value: unknown) =>
  (Array.isArray(value) ? value.map(lineOf) : plain(value).split('\n'))
    .map((line) => line.replace(/^[-*•]\s+/, '').trim())
    .filter(Boolean)

/** Some models write a record in place of a line: {"name": "Lanterns", "value": 3, "max": 3}. */
function lineOf(value: unknown): string {
  if (!isRecord(value)) return plain(value)
  const parts = Object.values(value)
  const words = parts.filter((part) => typeof part === 'string')
  const numbers = parts.filter((part) => typeof part === 'number')
  return numbers.length ? `${words.join(' ')}: ${numbers.join('/')}` : (words[0] ?? '')
}

/** "🏮 Lanterns: 3/3" */
function readFigure(line: string): Figure[] {
  const [name = '', numbers = ''] = line.split(/[:：]/)
  const [current, max] = numbers.match(/\d+/g)?.map(Number) ?? []
  // These signs would break the markup around the words.
  const words = name.replace(/["<>]/g, '').trim()
  const [icon] = /^\p{Extended_Pictographic}\S*/u.exec(words) ?? []
  const label = words.slice(icon?.length).trim().slice(0, longestLabel)
  return label && current !== undefined ? [{ icon, label, current, max }] : []
}

function readLook({ colours, letters }: Record<string, unknown>): CardLook {
  const [ground = usualLook.ground, key = usualLook.key] =
    plain(colours).match(/#[\da-f]{6}(?![\da-f])/gi) ?? []
  const font = Object.keys(fonts).find((name) => name === letters) as
    CardLook['letters'] | undefined
  return { ground, key, letters: font ?? usualLook.letters }
}
