import { memory } from '../store/memory'
import type { Store } from '../store/store'

interface ShownCode {
  email: string
  code: string
  sentAt: string
}

const mostCodes = 1000

/** What would have been sent, newest first. */
export const outbox = memory<ShownCode[]>(() => [])

export function showCode(store: Store, email: string, code: string) {
  const codes = outbox(store)
  codes.unshift({ email, code, sentAt: new Date().toISOString() })
  codes.splice(mostCodes)
  console.info(`Sign-in code for ${email}: ${code}`)
}
