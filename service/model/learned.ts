import type { LanguageModel } from './languageModel'

/** What only a model's server can tell. */
interface Learned {
  /** The names of its models, with the tokens that they hold where it says so. */
  models?: Promise<Map<string, number | undefined>>
  /** How many tokens the model holds by that list, or by Ollama's list of what is loaded. */
  listed?: number
  /** Whether the server lists how much each loaded model holds. Only Ollama does, from 0.10 on. */
  listsLoaded?: boolean
  /** How many tokens the model held when it refused more. */
  refused?: number
  habits?: Habits
}

/** What a model's answers have shown. */
interface Habits {
  /** As the server calls the model. It may have loaded another one by the next answer. */
  writer?: string
  /** Whether the model marks only the end of its thoughts. */
  marksOnlyEnd?: boolean
}

const known = new Map<string, Learned>()

export function learnedOf({ url, name }: LanguageModel): Learned {
  const key = `${url} ${name}`
  const learned = known.get(key) ?? {}
  known.set(key, learned)
  return learned
}

/** Habits are forgotten when the server names another model. */
export function habitsOf(model: LanguageModel, writer?: string): Habits {
  const learned = learnedOf(model)
  if (!learned.habits || (writer && learned.habits.writer !== writer)) learned.habits = { writer }
  return learned.habits
}
