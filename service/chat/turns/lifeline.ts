import type { LocaleCode } from '@/i18n'
import type { Clock } from '@/platform/clock'
import { endsInDespair, firstLifeline, firstLifelines } from '../../hearing/comfort'
import type { Store } from '../../store/store'
import { messages, type Message } from '../message'
import { reciting } from '../writer/recite'
import type { TurnFrame } from './turnFrame'

/**
 * Whether the service itself answers, and takes nothing for it: to somebody who doesn’t want to live,
 * the first time in a conversation. Models have told such people anything, and told to say this they
 * say it to knights, too. A message that is answered anew gets the same answer.
 */
export function needsLifeline(
  store: Store,
  { conversationId, message = '' }: TurnFrame,
  language: LocaleCode,
  source: Pick<Message, 'chatRole' | 'chatMessage' | 'position'> = {
    chatRole: 'USER',
    chatMessage: message,
    position: Infinity,
  },
): boolean {
  const wasTold = (chatMessage: string) =>
    store
      .list(messages, { owner: conversationId, where: { chatMessage } })
      .some(({ position }) => position < source.position)
  return endsInDespair({ language, messages: [source] }) && !firstLifelines.some(wasTold)
}

export const sayLifeline = (clock: Clock) =>
  reciting((task) => ({ text: firstLifeline(task) }), clock)
