/*
 * Offers two open endpoints that bring about rare states of a chat on demand. One queues trouble
 * on the running chat of the store, the other stores a notice that a mod has run out for a
 * conversation.
 */
import { endpoint } from '../frame/endpoint'
import { number, optional, text } from '../frame/fields'
import { chatOf } from './chatOf'
import { expiryNotices } from './turns/expiredMods'
import type { Trouble } from './turns/trouble'

/** Lets tests and developers see how the app takes trouble in a chat. */
export const chatDevEndpoints = [
  endpoint(
    'POST',
    '/dev/chat/trouble',
    {
      open: true,
      fields: {
        side: text,
        kind: text,
        after: optional(number),
        milliseconds: optional(number),
        errorType: optional(text),
      },
    },
    ({ fields, store }) => {
      // A given `after` takes the place of the 0.
      chatOf(store).troubles.push({ after: 0, ...fields } as Trouble)
    },
  ),

  endpoint(
    'POST',
    '/dev/chat/expiredMods',
    { open: true, fields: { conversationId: text, name: text } },
    ({ fields: { conversationId, name }, store }) => {
      const { clock, newId } = chatOf(store).surroundings
      const names = { name, nameEn: name, nameJa: name, nameKo: name }
      // Uses the chat's own clock, so the mod runs out at this very moment.
      const expiresAt = new Date(clock.now()).toISOString()
      const mods = [{ ...names, expiresAt, canRenew: true }]
      store.put(expiryNotices, { conversationId, ackToken: newId(), mods })
    },
  ),
]
