import type { Context } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { fail } from './failure'
import type { Field } from './fields'
import { tooLarge } from './texts'

/** More than people write into any form, and little enough to be read at once. */
const largestCall = 2 ** 20

/** Refuses a body that is too large before it is read. */
export function limitCall(context: Context, fields: Record<string, Field<unknown>>) {
  const sizes = Object.values(fields).map((field) => field.largestCall ?? largestCall)
  const limit = bodyLimit({
    maxSize: Math.max(largestCall, ...sizes),
    onError: () => fail(413, tooLarge),
  })
  return limit(context, async () => {})
}
