import type { LocaleCode } from '@/i18n'
import { accounts } from '../../frame/account'
import { shortened, wordsIn } from '../../frame/words'
import { wholeAnswer } from '../../model/answer'
import { languageNames } from '../../model/languageNames'
import { configuredModel } from '../../model/languageModel'
import { findRole } from '../../roles/access'
import type { Role } from '../../roles/role'
import type { Store } from '../../store/store'
import type { DrawingTask } from '../drawing/drawingTask'
import { within } from './within'

/** Other people's pictures wait meanwhile. */
const longestThought = 60_000

/**
 * The moment in which a reply was said, as a prompt. The reply alone names no face and no place, so
 * its reader's knowledge of the role comes along.
 */
export async function momentOf(store: Store, { accountId, roleId = '', prompt }: DrawingTask) {
  const reader = { store, account: store.get(accounts, accountId) }
  const { roleName, roleDesc, roleWelcome }: Partial<Role> = findRole(reader, roleId) ?? {}
  const known = [roleName, roleDesc].map((words) => wordsIn('en', words))
  const speaker = known.filter(Boolean).join('. ')
  const talk = `${speaker}\n\nHow it began: ${wordsIn('en', roleWelcome)}\n\nNow: ${prompt}`
  const seen = await within(longestThought, (signal) => whatIsSeen(talk, 'en', signal))
  return seen ?? `${speaker}\n${prompt}`
}

const mostLetters = 1000

const task = (language: LocaleCode) =>
  `You tell a painter what to paint. Below is who the picture shows, perhaps with what was said. Describe the picture in about 60 words of ${languageNames[language]}: face, hair and clothes, what they do, the place and the light. Make up what you aren’t told. Write only what can be seen: no names, no thoughts, nothing that is said, and nothing besides the description.`

/** How a model begins that won't describe something. A description speaks of nobody as "I". */
const excuse =
  /^(?:i(?:[’']m| am| can| won[’']t| apologi[sz]e)|sorry|as an ai|unfortunately|抱歉|很抱歉|对不起|對不起|申し訳|すみません|ごめん|죄송|미안)/i

/** What a picture of this shows, in the words of the language model. Nothing where that has none. */
export async function whatIsSeen(
  content: string,
  language: LocaleCode,
  signal: AbortSignal,
): Promise<string | undefined> {
  const model = configuredModel()
  if (!model) return undefined
  const question = { system: task(language), messages: [{ role: 'user' as const, content }] }
  // What went wrong stands in the log by now.
  const answer = await wholeAnswer(model, { ...question, signal, mustEnd: true }).catch(() => '')
  const seen = shortened(answer.trim(), mostLetters)
  return seen && !excuse.test(seen) ? seen : undefined
}
