import type { LocaleCode } from '@/i18n'
import type { Clock } from '@/platform/clock'
import {
  firstLifelineFor,
  firstLifelines,
  lifelineFor,
  messagesForCare,
} from '../../hearing/comfort'
import { configuredModel } from '../../model/languageModel'
import { conversations } from '../../roles/conversation'
import type { Store } from '../../store/store'
import { lastMessage, messages, type Message } from '../message'
import { isCardWriter } from '../writer/prompt/cardWriting'
import { reciting } from '../writer/builtIn/recite'
import type { TurnFrame } from './turnFrame'

/**
 * What the service itself answers, free of charge, to somebody who may not want to live. This is
 * not left to models: some have told such people anything, and when they are asked to name help,
 * they name it to knights in a story, too. With a model, it is said only where the words are clear,
 * and once in a conversation. A message that is answered anew gets the same answer.
 */
export function neededLifeline(
  store: Store,
  { conversationId, message = '' }: TurnFrame,
  language: LocaleCode,
  source?: Message,
): string | undefined {
  const position = source?.position ?? (lastMessage(store, conversationId)?.position ?? 0) + 1
  const after = position - 1 - messagesForCare
  const before = store
    .list(messages, { owner: conversationId, after, limit: messagesForCare })
    .filter((one) => one.position < position && !one.isSummary)
  const last = source ?? { chatRole: 'USER' as const, chatMessage: message }
  const talk = { language, messages: [...before, last] }
  if (!configuredModel())
    return lifelineFor(talk, isCardWriter(store.get(conversations, conversationId)!.roleId))
  const lifeline = firstLifelineFor(talk)
  const wasTold = (chatMessage: string) =>
    store
      .list(messages, { owner: conversationId, where: { chatMessage } })
      .some((one) => one.position < position)
  return lifeline && !firstLifelines.some(wasTold) ? lifeline : undefined
}

export const sayLifeline = (text: string, clock: Clock) => reciting(() => ({ text }), clock)
