/*
 * Offers two ways to ask for the next turn of a story: as a stream of events, or as one answer
 * when all is written. Both go through ask, which hands the call to the StoryTurns of the call's
 * store; there a turn is begun, joined while it is written, or told again.
 */
import type { Account } from '../../frame/account'
import { endpoint, type Call } from '../../frame/endpoint'
import { EventStream } from '../../frame/eventStream'
import { Failure, fail } from '../../frame/failure'
import { optional, place, text, type Values } from '../../frame/fields'
import { findStory } from '../access'
import { playThroughs } from '../playThrough'
import { notWritten } from '../texts'
import { messagesOf } from './messages'
import { storyTurnsOf } from './storyTurnsOf'
import { storyTurns } from '../turn'

const fields = {
  conversationId: text,
  premiseId: text,
  userInput: text,
  model: text,
  lastTurn: optional(place),
}

type TurnCall = Call<Values<typeof fields>, Account>

function ask({ store, account, language, request, fields }: TurnCall) {
  // A repeated key finds the turn that it already caused. Without the header each call has a new
  // key, so a repeat with some input is another turn and is paid for again.
  const key = request.headers.get('idempotency-key') ?? crypto.randomUUID()
  return storyTurnsOf(store).ask(account, language, { ...fields, key })
}

/** A refusal is an event, too: at another status the app would ask a second time. */
const stream = endpoint(
  'POST',
  '/story/generate/stream',
  { account: 'required', code: 0, fields },
  async (call) => {
    const { stream } = await ask(call).catch((error: unknown) => {
      // Only refusals become events; any other error goes on as it was thrown.
      if (!(error instanceof Failure)) throw error
      const refused = new EventStream()
      refused.tell('error', { message: error.text[call.language], statusCode: error.status })
      refused.end()
      return { stream: refused }
    })
    return stream.answer()
  },
)

/** The same turn as a whole. */
const whole = endpoint(
  'POST',
  '/story/generate',
  { account: 'required', code: 0, fields },
  async (call) => {
    const { store, language } = call
    const { turnId, stream } = await ask(call)
    await stream.ended
    // Read afresh, as the stream also ends for a turn that failed. That one is deleted, or still
    // 'writing' if undoing it failed, and both lead to 503.
    const turn = store.get(storyTurns, turnId)
    const premiseId = store.get(playThroughs, turn?.conversationId ?? '')?.premiseId
    const story = findStory(call, premiseId ?? '')
    if (turn?.state !== 'told' || !story) return fail(503, notWritten)
    return {
      id: turn.turnId,
      messageId: turn.turnId,
      turnNumber: turn.number,
      messages: messagesOf(turn, story, language),
      suggestions: turn.suggestions,
      goalAchieved: turn.isGoalReached,
    }
  },
)

export const generateEndpoints = [stream, whole]
