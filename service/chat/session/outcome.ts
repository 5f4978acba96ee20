/*
 * Decides whether a simulated conversation ended well, by comparing what the page shows, what the
 * service has stored and what the device still keeps. Settle the device first, or a reply still
 * under way is reported as a problem.
 */
import { messages } from '../conversation'
import { turns } from '../turn'
import type { Device } from './device'
import { rowsOf } from './room'

/** What is wrong once all has settled, for the messages that were typed. Nothing: all is well. */
export function problemsOf(device: Device, typed: string[]): string[] {
  const { service, conversationId, page, storage } = device
  const stored = rowsOf(service.store.list(messages, { owner: conversationId }))
  const shown = page.room.talkList.filter((row) => !row.systemOnly)
  const wordsOf = (rows: typeof shown) => rows.map((row) => `${row.type} ${row.content}`).join()
  const said = stored.filter((row) => row.type === 1).map((row) => row.content)
  // A typed text must stand in the history or in the composer, once in all. A composer that holds
  // it once splits into two parts, hence the one taken off.
  const placesOf = (text: string) =>
    said.filter((content) => content === text).length + page.room.composer.split(text).length - 1
  const counted = service.store.list(turns, { owner: conversationId }).length
  const problems = {
    'the timeline differs from the history': wordsOf(shown) !== wordsOf(stored),
    'the composer is blocked': isBusy(device),
    'a message is lost or stands twice': typed.some((text) => placesOf(text) !== 1),
    [`${counted} turns were counted for ${said.length} messages`]: counted !== said.length,
    'something is still waiting in the storage': storage.keys().length > 0,
  }
  return Object.entries(problems).flatMap(([problem, isThere]) => (isThere ? problem : []))
}

export const isBusy = ({ page: { session } }: Device) =>
  session.isTimelineMutationBlocked || !!session.socket

const longestTurn = 400_000

/** Lets everything come to its end. */
export async function settle(device: Device) {
  // After 400 waits of a second this gives up, and a session that stays busy is then reported as a
  // blocked composer.
  for (let waited = 0; isBusy(device) && waited < longestTurn; waited += 1000)
    await device.wait(1000, 1000)
  await device.wait(40_000, 1000)
}
