import { memory } from '../store/memory'
import type { Store } from '../store/store'

interface Letter {
  email: string
  code: string
  sentAt: string
}

const mostLetters = 1000

/** Letters in place of sent mail, newest first. */
export const outbox = memory<Letter[]>(() => [])

export function showCode(store: Store, email: string, code: string) {
  const letters = outbox(store)
  letters.unshift({ email, code, sentAt: new Date().toISOString() })
  letters.splice(mostLetters)
  console.info(`Sign-in code for ${email}: ${code}`)
}
