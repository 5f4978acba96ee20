import { endpoint } from '../../frame/endpoint'
import { number, optional, text } from '../../frame/fields'
import { chatOf } from './chatOf'
import type { Trouble } from './trouble'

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
      chatOf(store).troubles.push({ after: 0, ...fields } as Trouble)
    },
  ),
]
