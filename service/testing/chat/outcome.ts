import type { UndecidedMessage } from '@/chat/session/turn/undecidedMessage'
import { messages } from '../../chat/message'
import { turns } from '../../chat/turns/turn'
import type { Device } from './device'
import { rowsOf } from './room'

/** What is wrong once all has settled. Nothing: all is well. */
export function problemsOf(device: Device): string[] {
  const { page, storage } = device
  const shown = page.room.talkList.filter((row) => !row.systemOnly)
  const wordsOf = (rows: typeof shown) => rows.map((row) => `${row.type} ${row.content}`).join()
  return namesOf({
    'the timeline differs from the history': wordsOf(shown) !== wordsOf(storedRows(device)),
    'the composer is blocked': isBusy(device),
    'something is still waiting in the storage': storage.keys().some((key) => !isReturned(key)),
  })

  /** What went back to the composer is still known there, should it have arrived all the same. */
  function isReturned(key: string) {
    const { messages = [] } = storage.get(key) as { messages?: UndecidedMessage[] }
    return messages.some(({ place }) => place === 'composer')
  }
}

/** The same for messages that were typed and never taken back: each stands once, and counts once. */
export function lossesOf(device: Device, typed: string[]): string[] {
  const { service, conversationId, page } = device
  const said = storedRows(device).flatMap((row) => (row.type === 1 ? row.content : []))
  const all = [...said, page.room.composer].join('\n')
  const placesOf = (text: string) => all.split(text).length - 1
  const counted = service.store.list(turns, { owner: conversationId }).length
  return namesOf({
    'a message is lost or stands twice': typed.some((text) => placesOf(text) !== 1),
    [`${counted} turns were counted for ${said.length} messages`]: counted !== said.length,
  })
}

const storedRows = ({ service, conversationId }: Device) =>
  rowsOf(service.store.list(messages, { owner: conversationId }))

const namesOf = (problems: Record<string, boolean>) =>
  Object.keys(problems).filter((problem) => problems[problem])

export const isBusy = ({ page: { session } }: Device) =>
  session.isTimelineMutationBlocked || !!session.socket

const longestTurn = 400_000

/** Lets everything come to its end. */
export async function settle(device: Device) {
  for (let waited = 0; isBusy(device) && waited < longestTurn; waited += 1000)
    await device.wait(1000, 1000)
  await device.wait(40_000, 1000)
}
