import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { Hourly } from '../frame/Hourly'
import { memory } from '../store/memory'
import { codeToSend } from './emailCodes'
import { tooManyLetters } from './texts'

interface ShownCode {
  email: string
  code: string
  sentAt: string
}

const mostCodes = 1000

/** What would have been sent, newest first. */
export const outbox = memory<ShownCode[]>(() => [])

/** Each is remembered for a while, also that of an address which nobody has. */
const shown = memory(() => new Hourly(1000))

/** Without a letter, the console tells the code of an address. */
export function showCode({ store, network }: Asker, email: string) {
  if (shown(store).isFull(network)) fail(429, tooManyLetters)
  shown(store).add(network)
  const code = codeToSend(store, email)
  const codes = outbox(store)
  codes.unshift({ email, code, sentAt: new Date().toISOString() })
  codes.splice(mostCodes)
  console.info(`Sign-in code for ${email}: ${code}`)
}
