/*
 * Has a model propose what the user could say next. It builds the task for a reply to what was
 * said last, adds a wish for a list to its prompt, waits for the whole answer and picks the listed
 * lines out of it.
 */
import type { LocaleCode } from '@/i18n'
import type { Account } from '../frame/account'
import { wordsIn } from '../frame/words'
import { wholeAnswer } from '../model/answer'
import type { LanguageModel } from '../model/languageModel'
import { listedLines } from '../model/listedLines'
import { talkingRole } from '../roles/access'
import type { Conversation } from '../roles/conversation'
import type { Store } from '../store/store'
import { lastSaid } from './message'
import { promptOf, questionOf } from './writer/prompt/prompt'
import { taskFor } from './writer/taskFor'

const mostSuggested = 3

/**
 * The form asked for at the end has to fit what listedLines picks out of the answer.
 */
const wishFor = (name: string) =>
  `(Leave the story for a moment. What could the user say to ${name} next? Write ${mostSuggested} short replies that differ in what they lead to, in the language of the conversation, as the user would write them. Each stands in a line of its own that begins with "- ".)`

interface Reader {
  store: Store
  account: Account
  language: LocaleCode
  request: Request
}

/** What a model thinks that the user could say next. */
export async function suggestReplies(
  model: LanguageModel,
  { conversationId, roleId }: Conversation,
  { store, account, language, request }: Reader,
): Promise<string[]> {
  const role = talkingRole({ store, account }, roleId)
  const source = lastSaid(store, conversationId)
  // Without a role or anything said there is nothing to go on, and no model is asked.
  if (!role || !source) return []
  const task = taskFor(store, { account, role, language, source })
  const known = { ...task, variation: '', multiPass: false }
  const prompt = promptOf(known, wishFor(wordsIn(language, role.roleName)))
  const answer = await wholeAnswer(model, { ...questionOf(prompt), signal: request.signal })
  // A model may list more than it was asked for, or nothing, so the result holds between none and
  // three.
  return listedLines(answer).slice(0, mostSuggested)
}
