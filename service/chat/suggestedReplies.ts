import type { LocaleCode } from '@/i18n'
import type { Account } from '../frame/account'
import { wholeAnswer } from '../model/answer'
import type { LanguageModel } from '../model/languageModel'
import { textsInAnswer } from '../model/texts'
import { anyRole } from '../roles/access'
import type { Conversation } from '../roles/conversation'
import type { Store } from '../store/store'
import { messages } from './message'
import { promptOf, questionOf } from './writer/prompt'
import { taskFor } from './writer/taskFor'

const mostSuggested = 3

const wish = `(Leave the story for a moment. What could the user say or do next? Answer with JSON only: a list of ${mostSuggested} short texts that differ in what they lead to, each as the user would write it, in the language of the conversation.)`

interface Reader {
  store: Store
  account: Account
  language: LocaleCode
}

/** What a model thinks that the user could say next. */
export async function suggestReplies(
  model: LanguageModel,
  { conversationId, roleId }: Conversation,
  { store, account, language }: Reader,
): Promise<string[]> {
  const role = anyRole(store, roleId)
  const source = store.list(messages, { owner: conversationId }).find(({ isSummary }) => !isSummary)
  if (!role || !source) return []
  const task = taskFor(store, { account, role, language, source })
  const prompt = promptOf({ ...task, variation: '', multiPass: false }, wish)
  const answer = await wholeAnswer(model, questionOf(prompt))
  return textsInAnswer(answer).slice(0, mostSuggested)
}
