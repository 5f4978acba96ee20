import { setTimeout as pause } from 'node:timers/promises'
import { endsOf } from './endsOf'
import type { LanguageModel, Question } from './languageModel'
import { learnedOf } from './learned'
import { listModels } from './modelServer'
import { newestOf } from './newestOf'
import { sizeOfLine, tokensOfFrame } from './tokens'

/** The part of what a model holds that its answer may take. */
const partOfAnswer = 1 / 5

/** How many tokens the model holds, as far as anybody has told. */
export function capacityOf(model: LanguageModel | undefined): number | undefined {
  if (!model) return undefined
  const { listed, refused } = learnedOf(model)
  const told = [model.context, listed, refused].filter((one) => one !== undefined)
  return told.length ? Math.min(...told) : undefined
}

/** The models of the model’s server. The list is read once, but again where there was none. */
export async function lookUpModels(model: LanguageModel) {
  const learned = learnedOf(model)
  learned.models ??= listModels(model)
  try {
    const models = await learned.models
    if (!models.size) learned.models = undefined
    learned.listed = models.get(nameIn(models, model) ?? '') ?? learned.listed
    if (learned.listed) learned.listsLoaded ??= false
    return models
  } catch (error) {
    learned.models = undefined
    throw error
  }
}

/** In milliseconds. A reply can do without the list of models, so it waits no longer for it. */
const longestWait = 500

/** The model as a question names it. Without a name in the settings, a server’s only one answers. */
export async function namedModel(model: LanguageModel): Promise<LanguageModel> {
  if (model.name && capacityOf(model)) return model
  const models = await Promise.race([
    lookUpModels(model).catch(() => undefined),
    pause(longestWait, undefined, { ref: false }),
  ])
  return models ? { ...model, name: model.name ?? nameIn(models, model) } : model
}

/** How many tokens a prompt may take, so that there is room for its answer. */
export const roomForPrompt = (context: number) => context * (1 - partOfAnswer)

/**
 * The room for talk is a multiple of this part. Else each new word in the rules would move the
 * beginning of the talk, and the model would have to read all of it again.
 */
const partOfUnit = 1 / 16

/** How many tokens of talk fit beside what else a prompt takes. */
export function roomForTalk(context: number, taken: number): number {
  const unit = context * partOfUnit
  return Math.max(0, Math.floor((roomForPrompt(context) - taken) / unit) * unit)
}

/** What the list calls the model. Without a name in the settings, a server takes its only one. */
export function nameIn(models: ReadonlyMap<string, unknown>, { name }: LanguageModel) {
  const names = [...models.keys()]
  if (!name) return names.length === 1 ? names[0] : undefined
  return names.find((one) => one === name || one === `${name}:latest`)
}

const sizeOf = ({ system, messages }: Question) =>
  messages.reduce((sum, { content }) => sum + sizeOfLine(content), sizeOfLine(system))

/** What a talk may take at least beside what else a prompt takes. */
export const leastTalk = 1 / 8

/**
 * Longer rules are cut to the first part of the context. The talk gets at least the second one, and
 * the answer has to do with the rest.
 */
const mostRules = 5 / 8
const talkBesideRules = 1 / 4

/**
 * Leaves out the oldest messages until the question fits, and never the last one. What is too long
 * by itself is asked by its beginning and end.
 */
export function fitted(question: Question, context: number | undefined): Question {
  if (!context || sizeOf(question) <= roomForPrompt(context)) return question
  const system = endsOf(question.system, context * mostRules)
  const tokens = Math.max(roomForTalk(context, sizeOfLine(system)), context * talkBesideRules)
  const messages = question.messages.map(({ role, content }) => ({
    role,
    text: endsOf(content, tokens - tokensOfFrame),
  }))
  const newest = newestOf(messages, { isReply: ({ role }) => role === 'assistant', tokens })
  return {
    ...question,
    system,
    messages: newest.map(({ role, text }) => ({ role, content: text })),
  }
}

const tellsTooLong = /context.{0,40}(length|size|window)|too (long|many tokens)/is
const smallestContext = 512

/**
 * Whether the question was refused as too long, and less of it can be asked. What that tells of the
 * model is remembered.
 */
export function learnFromRefusal(model: LanguageModel, question: Question, refusal: string) {
  if (!tellsTooLong.test(refusal)) return false
  const sent = sizeOf(fitted(question, capacityOf(model)))
  // Most servers name what was asked for and what there is, in either order.
  const numbers = (refusal.match(/\d+/g) ?? []).map(Number).filter((one) => one >= smallestContext)
  const [asked, held] = [...new Set(numbers)].sort((one, other) => other - one)
  const part = asked && held ? held / asked : 0.75
  const refused = Math.floor(sent * part * 0.95)
  if (refused < smallestContext) return false
  learnedOf(model).refused = refused
  return sizeOf(fitted(question, refused)) < sent
}
