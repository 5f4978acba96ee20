import { jsonrepair } from 'jsonrepair'
import { wholeAnswer } from './answer'
import { ModelFailure, type LanguageModel, type Question } from './languageModel'

/** Stands below the rules of a question: callers that measure those have to count it. */
export const jsonOnly = '\nAnswer with JSON only.'

/** The whole answer as a value. Its form is up to the model, so the caller has to check it. */
export async function answerAsJson(
  model: LanguageModel,
  question: Question,
  begins?: () => void,
): Promise<unknown> {
  const system = question.system + jsonOnly
  return jsonIn(await wholeAnswer(model, { ...question, system, mustEnd: true }, begins))
}

export function jsonIn(answer: string): unknown {
  return findJson(answer) ?? refuse(answer)
}

export function refuse(answer: string): never {
  console.error('The model answered in another form', answer)
  throw new ModelFailure('server_error')
}

/** Where JSON may begin. Of words in brackets, such as "[smiles]", mending would make a list. */
const beginning = /[[{](?=\s*["'“‘[\]{}])/g
/** A model that repeats itself opens brackets without end. */
const mostTries = 10

/** The longest list or record in a text: models put words and fences around it. */
export function findJson(text: string): object | undefined {
  let found: { value?: object; length: number } = { length: 0 }
  let end = 0
  let tries = 0
  for (const { index } of text.matchAll(beginning)) {
    if (index < end) continue
    if (++tries > mostTries) break
    // Where the last bracket never came, a fence may still end it.
    const piece = enclosed(text, index) || text.slice(index).split('\n```', 1)[0]!
    const value = parseLoosely(piece)
    if (!value) continue
    end = index + piece.length
    if (piece.length > found.length) found = { value, length: piece.length }
  }
  return found.value
}

/**
 * From an opening bracket to the one that closes it. Those within texts don't count, and no text
 * goes on in the next line.
 */
export function enclosed(text: string, start: number): string {
  const signs = /(?<!\\)"(?:[^"\\\n]|\\.)*"|[[\]{}]/g
  signs.lastIndex = start
  let depth = 0
  for (let match; (match = signs.exec(text));) {
    if ('[{'.includes(match[0])) depth += 1
    else if (']}'.includes(match[0]) && --depth === 0) return text.slice(start, signs.lastIndex)
  }
  return ''
}

/** Undefined for what is no list or record, even after the usual slips of a model are mended. */
export const parseLoosely = (text: string): object | undefined =>
  parseJson(text) ?? mended(text) ?? mended(withPlainNumbers(text))

function mended(text: string): object | undefined {
  try {
    return parseJson(jsonrepair(text))
  } catch {
    return undefined
  }
}

/**
 * Models write `"by": +5` and `"value": 45/100`. What stands within texts stays, unless their quotes or
 * lines are broken, too: so this comes last.
 */
const withPlainNumbers = (text: string) =>
  text.replace(
    /("(?:[^"\\\n]|\\.)*")|([:,[]\s*)\+?(\d+\s*\/\s*\d+|\d)/g,
    (_, words?: string, before?: string, number?: string) =>
      words ?? `${before}${number!.length > 1 ? `"${number}"` : number}`,
  )

function parseJson(text: string): object | undefined {
  try {
    return JSON.parse(text) as object
  } catch {
    return undefined
  }
}
