import { firstRead } from './firstRead'
import type { LanguageModel, Question } from './languageModel'
import { learnedOf } from './learned'
import { listModels } from './modelServer'
import { tokensIn } from './tokens'

/** The part of what a model holds that its answer may take. */
const partOfAnswer = 1 / 5
/** What every message takes beside its words. */
const tokensOfFrame = 5

/** How many tokens the model holds, as far as anybody has told. */
export function capacityOf(model: LanguageModel | undefined): number | undefined {
  if (!model) return undefined
  const { listed, refused } = learnedOf(model)
  const told = model.context ?? listed
  return refused && told ? Math.min(refused, told) : (refused ?? told)
}

/** The models of its server. The list is read once, but again where there was none. */
export async function lookUpModels(model: LanguageModel) {
  const learned = learnedOf(model)
  learned.models ??= listModels(model)
  try {
    const models = await learned.models
    learned.listed = models.get(nameIn(models, model) ?? '')
    return models
  } catch (error) {
    learned.models = undefined
    throw error
  }
}

/** A word more in the rules must not change where the talk begins. */
const partOfUnit = 1 / 16

/** How many tokens of talk fit beside what else a prompt takes. */
export function roomForTalk(context: number, taken: number): number {
  const unit = context * partOfUnit
  const free = context * (1 - partOfAnswer) - taken
  return Math.max(0, Math.floor(free / unit) * unit)
}

export const sizeOfLine = (text: string) => tokensIn(text) + tokensOfFrame

/** What the list calls the model. Without a name in the settings, a server takes its only one. */
export function nameIn(models: ReadonlyMap<string, unknown>, { name }: LanguageModel) {
  const names = [...models.keys()]
  if (!name) return names.length === 1 ? names[0] : undefined
  return names.find((one) => one === name || one === `${name}:latest`)
}

/** Leaves out the oldest messages until the question fits, and never the last one. */
export function fitted(question: Question, context: number | undefined): Question {
  if (!context) return question
  const { system, messages } = question
  const sizes = messages.map(({ content }) => sizeOfLine(content))
  const taken = sizeOfLine(system)
  const all = sizes.reduce((sum, size) => sum + size, taken)
  if (all <= context * (1 - partOfAnswer)) return question
  const first = firstRead(sizes, { tokens: roomForTalk(context, taken) })
  const user = messages.findIndex(({ role }, index) => index >= first && role === 'user')
  return { ...question, messages: messages.slice(user < 0 ? first : user) }
}

const tellsTooLong = /context.{0,40}(length|size|window)|too (long|many tokens)/is
const smallestContext = 512

/**
 * Whether the question was refused as too long, and less of it can be asked. What that tells of the
 * model is remembered.
 */
export function learnFromRefusal(model: LanguageModel, question: Question, refusal: string) {
  const { system, messages } = fitted(question, capacityOf(model))
  if (!tellsTooLong.test(refusal) || messages.length < 2) return false
  const sizes = [system, ...messages.map(({ content }) => content)].map(sizeOfLine)
  const sent = sizes.reduce((sum, size) => sum + size, 0)
  // Most servers name what was asked for and what there is, in either order.
  const numbers = (refusal.match(/\d+/g) ?? []).map(Number).filter((one) => one >= smallestContext)
  const [asked, held] = [...new Set(numbers)].sort((one, other) => other - one)
  const part = asked && held ? held / asked : 0.75
  learnedOf(model).refused = Math.floor(sent * part * 0.95)
  return true
}
