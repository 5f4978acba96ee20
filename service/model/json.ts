import { wholeAnswer } from './answer'
import { ModelFailure, type LanguageModel, type Question } from './languageModel'

/** The whole answer as a value. Its form is up to the model, so the caller has to check it. */
export async function answerAsJson(
  model: LanguageModel,
  question: Question,
  begins?: () => void,
): Promise<unknown> {
  const system = `${question.system}\nAnswer with JSON only.`
  return jsonIn(await wholeAnswer(model, { ...question, system }, begins))
}

export function jsonIn(answer: string): unknown {
  return findJson(answer) ?? refuse(answer)
}

export function refuse(answer: string): never {
  console.error('The model answered no JSON', answer)
  throw new ModelFailure('server_error')
}

/** The longest list or record in a text: models put words and fences around it, or commas too many. */
export function findJson(text: string): object | undefined {
  const [longest] = allJson(text).sort((one, other) => other.length - one.length)
  return longest?.value
}

/** A model that repeats itself opens brackets without end. */
const mostTries = 50

/** All lists and records that stand beside each other in a text. */
export function allJson(text: string) {
  const found: { value: object; length: number }[] = []
  let end = 0
  let tries = 0
  for (const { index } of text.matchAll(/[[{]/g)) {
    if (index < end) continue
    if (++tries > mostTries) break
    const piece = enclosed(text, index)
    const value = parseLoosely(piece)
    if (!value) continue
    found.push({ value, length: piece.length })
    end = index + piece.length
  }
  return found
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

/** Undefined for what is no list or record, whatever commas and line breaks it has too many. */
export function parseLoosely(text: string): object | undefined {
  for (const form of [text, mended(text)])
    try {
      return JSON.parse(form) as object
    } catch {
      // The next form may do.
    }
  return undefined
}

const mended = (text: string) =>
  text.replace(/(?<!\\)"(?:[^"\\]|\\.)*"|,(?=\s*[\]}])/gs, (part) =>
    part === ',' ? '' : part.replace(/[\n\r\t]/g, (sign) => JSON.stringify(sign).slice(1, -1)),
  )
