import type { LanguageModel } from './languageModel'

/** What only a model's server can tell. */
interface Learned {
  /** The names of its models, with the tokens that they hold where it says so. */
  models?: Promise<Map<string, number | undefined>>
  /** How many tokens the model holds by that list. */
  listed?: number
  /** How many it held when it refused more. */
  refused?: number
  /** Whether it marks only the end of its thoughts, once an answer has shown it. */
  marksOnlyEnds?: boolean
}

const known = new Map<string, Learned>()

export function learnedOf({ url, name }: LanguageModel): Learned {
  const key = `${url} ${name}`
  const learned = known.get(key) ?? {}
  known.set(key, learned)
  return learned
}
