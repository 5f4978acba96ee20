import { randomInt } from 'node:crypto'
import { memory } from '../store/memory'
import type { Store } from '../store/store'

interface EmailCode {
  digits: string
  sentAt: number
  /** 0 once too many wrong ones were tried. */
  triesLeft: number
}

const lifetime = 10 * 60_000
const pause = 60_000

const codes = memory(() => new Map<string, EmailCode>())

/** Seconds until this address may be sent another code. */
export function secondsToNextCode(store: Store, email: string): number {
  const sentAt = codes(store).get(email)?.sentAt ?? 0
  return Math.max(0, Math.ceil((sentAt + pause - Date.now()) / 1000))
}

export function createCode(store: Store, email: string): string {
  const digits = String(randomInt(1_000_000)).padStart(6, '0')
  codes(store).set(email, { digits, sentAt: Date.now(), triesLeft: 5 })
  return digits
}

/** Whether this is the code of the address. A right one is gone then, and the next needs no pause. */
export function useCode(store: Store, email: string, digits: string): boolean {
  const code = codes(store).get(email)
  if (!code || code.triesLeft === 0 || Date.now() > code.sentAt + lifetime) return false
  const isRight = code.digits === digits.trim()
  if (isRight) codes(store).delete(email)
  else code.triesLeft--
  return isRight
}
