import { randomInt } from 'node:crypto'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import { Recent } from '../frame/Recent'

interface EmailCode {
  digits: string
  sentAt: number
  wrongGuesses: number
}

const minute = 60_000
const hour = 60 * minute
const day = 24 * hour

const codes = memory(() => new Recent<EmailCode>(10 * minute))

const shortCode = 6
/** Nobody finds one by guessing, so that a stranger's guesses needn't end it. */
const longCode = 12
const mostGuesses = 5

/**
 * When the latest wrong guesses at the codes of an address came. A new code ends none of them, and neither
 * does a right one: whoever stops before the last guess would go on with the next code.
 */
const guessesAt = memory(() => new Recent<number[]>(day))

/** The same for all addresses together: a few at each of a million find some, too. */
const allGuesses = memory<number[]>(() => [])
const mostInAnHour = 1000

/** As many are remembered as it takes to be too many. */
function addGuess(guesses: number[], most: number) {
  guesses.push(Date.now())
  if (guesses.length > most) guesses.shift()
}

const areMany = (guesses: number[], most: number, time: number) =>
  guesses.length === most && guesses[0]! > Date.now() - time

function goodCode(store: Store, email: string): EmailCode | undefined {
  const code = codes(store).get(email)
  return code?.digits.length === shortCode && code.wrongGuesses >= mostGuesses ? undefined : code
}

/** How many letters each address was sent of late. */
const sentLetters = memory(() => new Recent<number>(hour))
/** Shorter than a code lasts: whoever asks for codes of others never leaves them without a good one. */
const longestPause = 9 * minute

/** Seconds until this address may be sent another letter, since that of a good code is there. */
export function secondsToNextCode(store: Store, email: string): number {
  const sentAt = goodCode(store, email)?.sentAt ?? 0
  const pause = Math.min(longestPause, minute * (sentLetters(store).get(email) ?? 1))
  return Math.max(0, Math.ceil((sentAt + pause - Date.now()) / 1000))
}

/** For each letter that has left, the address waits a minute longer: nobody fills it with them. */
export function prolongPause(store: Store, email: string) {
  sentLetters(store).set(email, (sentLetters(store).get(email) ?? 0) + 1)
}

/** The letter has not left, and the next one can be asked for at once. */
export function endPause(store: Store, email: string) {
  const code = codes(store).get(email)
  if (code) code.sentAt = 0
}

/** For the next letter. A good code stays, or whoever asks for one would end what its owner is typing. */
export function codeToSend(store: Store, email: string): string {
  const code = goodCode(store, email) ?? { digits: newDigits(store, email), wrongGuesses: 0 }
  codes(store).set(email, { ...code, sentAt: Date.now() })
  return code.digits
}

function newDigits(store: Store, email: string): string {
  const isGuessedAt =
    areMany(guessesAt(store).get(email) ?? [], mostGuesses, day) ||
    areMany(allGuesses(store), mostInAnHour, hour)
  const length = isGuessedAt ? longCode : shortCode
  return String(randomInt(10 ** length)).padStart(length, '0')
}

/** Whether this is the code of the address. A right one is gone then, and the next needs no pause. */
export function useCode(store: Store, email: string, digits: string): boolean {
  const code = goodCode(store, email)
  // Long ones are copied in groups, and keyboards for Japanese write wide digits.
  const isRight = code?.digits === digits.normalize('NFKC').replace(/\s/g, '')
  if (isRight) {
    codes(store).delete(email)
    sentLetters(store).delete(email)
  } else countWrongGuess(store, email, code)
  return isRight
}

function countWrongGuess(store: Store, email: string, code?: EmailCode) {
  addGuess(allGuesses(store), mostInAnHour)
  if (!code) return
  code.wrongGuesses++
  const guesses = guessesAt(store).get(email) ?? []
  addGuess(guesses, mostGuesses)
  guessesAt(store).set(email, guesses)
}
