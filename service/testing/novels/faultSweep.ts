import { TestClock } from '../TestService'
import { activeSession, turnsOf, type NovelTurn } from '../../novels/session'
import type { Network, Trouble } from '../Network'
import { Reader } from './Reader'
import { TestNovels } from './TestNovels'

export const faults = ['cut', 'lost', 'unanswered', 'failed', 'busy', 'reload'] as const
/** A reader who is faster than the service, and one whose next turn is ready in time. */
export const paces = [60, 900]
/** Opening, metadata, two or three batches and the result. */
export const eventsOfTurn = 6
export const callsOfStory = 30

export interface NovelFault {
  fault: (typeof faults)[number]
  /** Which call of the story it strikes. */
  call: number
  /** For a stream: after so many events. */
  event: number
  pace: number
}

const mostTaps = 600

/** Plays a story to its ending through one fault. Returns what is wrong in the end. */
export async function playNovel({ fault, call, event, pace }: NovelFault): Promise<string[]> {
  const clock = new TestClock()
  const service = new TestNovels(clock)
  const reader = new Reader(service, clock, pace)
  let calls = 0
  const strike = (network: Network) => {
    network.trouble = () => {
      if (calls++ !== call) return undefined
      if (fault !== 'reload') return troubles[fault](event)
      let events = 0
      network.onEvent = () => {
        if (events++ === event) reader.reload()
      }
      return undefined
    }
  }
  strike(reader.network)
  await readToTheEnd(reader)
  return problemsOf(reader)
}

const troubles: Record<Exclude<NovelFault['fault'], 'reload'>, (event: number) => Trouble> = {
  cut: (after) => ({ kind: 'cut', after }),
  lost: () => ({ kind: 'lost' }),
  unanswered: () => ({ kind: 'unanswered' }),
  failed: () => ({ kind: 'refused', status: 500 }),
  busy: () => ({ kind: 'refused', status: 409 }),
}

export async function readToTheEnd(reader: Reader) {
  for (let taps = 0; taps < mostTaps && !reader.hasEnded; taps++) await reader.tap()
  // Whatever was on its way arrives.
  await reader.wait(15_000, 200)
}

/** Compares what the player saw, chose and paid with what the service keeps. */
export function problemsOf(reader: Reader): string[] {
  const { store, account, paid } = reader.service
  const session = activeSession(store, account.accountId, 'summer-platform')
  const turns = session ? turnsOf(store, session.sessionId).reverse() : []
  const problems: string[] = []
  if (!reader.hasEnded) problems.push(`the story stands still: ${reader.play.view.wait.for}`)
  if (!turns.at(-1)?.ending) problems.push('the service knows no ending')
  const price = 2
  if (paid !== turns.length * price) problems.push(`${paid} paid for ${turns.length} turns`)
  return [...problems, ...orderOf(reader, turns), ...answersOf(reader, turns), ...logOf(reader)]
}

/** Every page goes on where the one before it was, and nothing comes twice or never. */
function orderOf({ shown }: Reader, turns: NovelTurn[]) {
  let last = 0
  for (const [page, numbers] of shown.entries())
    for (const [index, number] of numbers.entries()) {
      const isAgain = page > 0 && index === 0 && number === last
      // A turn that was shown ahead counts only once the service has heard of it.
      const isUncounted = page > 0 && index === 0 && number === last - 1
      if (number !== last + 1 && !isAgain && !isUncounted)
        return [`turn ${number} was shown after ${last}: ${JSON.stringify(shown)}`]
      last = number
    }
  return last === turns.length ? [] : [`${last} of ${turns.length} turns were shown`]
}

function answersOf({ answers }: Reader, turns: NovelTurn[]) {
  return turns.flatMap(({ turnNumber, answer }) => {
    const given = answers.get(turnNumber - 1) ?? ['']
    return given.includes(answer) ? [] : [`turn ${turnNumber} answers "${answer}", not "${given}"`]
  })
}

function logOf({ play }: Reader) {
  const turns = play.view.log.chapters.flatMap(({ turn }) => turn ?? [])
  const isTwice = turns.some((turn, index) => turns.indexOf(turn) !== index)
  return isTwice ? [`the log has turns twice: ${turns}`] : []
}
