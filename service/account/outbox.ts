import { memory } from '../store/memory'
import type { Store } from '../store/store'

interface Letter {
  email: string
  code: string
  sentAt: string
}

/** Letters in place of sent mail, newest first. */
export const outbox = memory<Letter[]>(() => [])

export function sendCode(store: Store, email: string, code: string) {
  outbox(store).unshift({ email, code, sentAt: new Date().toISOString() })
  console.info(`Sign-in code for ${email}: ${code}`)
}
