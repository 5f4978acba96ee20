/*
 * Turns the calls of a writer into items of the turn and events for the app, in the same order. An
 * item's place in the list is the index in its events, so items may only be added at the end.
 */
import type { TurnEvent } from '@/stories/session/events'
import type { EventStream } from '../../frame/eventStream'
import type { QueuedReply } from '../../model/ModelQueue'
import type { StoryPen } from '../writer/storyWriter'
import { itemOf } from './messages'
import type { StoryTurn } from '../turn'

/** What the app hears of a turn. */
export type TurnStream = EventStream<TurnEvent['name']>

/** Adds what is written to the turn, and tells the app at once. */
export function penOf(
  turn: StoryTurn,
  stream: TurnStream,
  reply: QueuedReply,
): Omit<StoryPen, 'finish' | 'fail'> {
  // The turn's own array: what is pushed here is stored with the turn when it finishes.
  const { items } = turn
  const endPassage = () => {
    const index = items.length - 1
    const last = items[index]
    if (last?.type === 'narration' || last?.type === 'dialogue')
      stream.tell('message-end', { index })
  }
  return {
    begin(passage) {
      reply.begins()
      endPassage()
      items.push({ ...passage, text: '' })
      stream.tell('message-start', { index: items.length - 1, ...itemOf(items.at(-1)!) })
    },
    write(text) {
      // Goes to the last item, so a passage must have begun since the last mark.
      items.at(-1)!.text += text
      stream.tell('message-text', { index: items.length - 1, text })
    },
    mark(mark) {
      reply.begins()
      endPassage()
      items.push(mark)
      stream.tell('message', itemOf(mark))
    },
  }
}
