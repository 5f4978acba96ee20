import { randomUUID } from 'node:crypto'
import type {} from '@/stories/answers'
import type { StoryRow } from '@/stories/session/timeline'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { count, flag, optional, rowCount, text } from '../frame/fields'
import { addressOf } from '../frame/pictures'
import { wordsIn } from '../frame/words'
import { playedOpening } from './openingLines'
import { requireReadable } from './access'
import { playThroughs, playThroughsOf, type PlayThrough } from './playThrough'
import { listedStories, mayPlay, premises, type Premise } from './premise'
import { statSystemsFor } from './premiseAnswer'
import { statsFor } from './stats'
import { noPlayThrough, noStory, removedStory } from './texts'
import { messagesOf } from './turns/messages'
import { ownPlayThrough } from './turns/StoryTurns'
import { storyTurnsOf } from './turns/storyTurnsOf'
import { storyTurns, type StoryTurn } from './turn'

const start = endpoint(
  'POST',
  '/story/conversation/start',
  { account: 'evenBanned', fields: { premiseId: text, forceNew: optional(flag) } },
  ({ fields: { premiseId, forceNew = false }, store, account, language, origin }) => {
    const { accountId } = account
    const premise = requireReadable({ store, account }, premiseId)
    const playThrough = store.transaction(() => {
      const known = playThroughsOf(store, accountId, premiseId)
      const current = known.find(({ isArchived }) => !isArchived)
      if (current && !forceNew) return current
      if (!mayPlay(premise, account)) return (!forceNew && known[0]) || fail(410, removedStory)
      if (current) store.put(playThroughs, { ...current, isArchived: true })
      if (accountId !== premise.accountId)
        store.put(premises, { ...premise, playCount: premise.playCount + 1 })
      const createTime = new Date().toISOString()
      const conversationId = randomUUID()
      const begun = { conversationId, accountId, premiseId, createTime, lastActiveTime: createTime }
      return store.put<PlayThrough>(playThroughs, begun)
    })
    return {
      code: 0,
      ...conversationFor({ store, language, origin }, playThrough, premise),
      openingMessages: JSON.stringify(playedOpening(language, premise)),
      statSystems: statSystemsFor(language, premise),
      statName: '',
      writing: storyTurnsOf(store).writing(playThrough.conversationId),
    }
  },
)

type Reader = Pick<Asker, 'store' | 'language' | 'origin'>

/** With the stats of its cast, when the story is there to tell them. */
function conversationFor(
  { store, language, origin }: Reader,
  playThrough: PlayThrough,
  premise?: Premise,
) {
  const { conversationId, premiseId, lastActiveTime, createTime = lastActiveTime } = playThrough
  const story = listedStories.of(store, premiseId)
  return {
    conversationId,
    premiseId,
    premiseTitle: wordsIn(language, story?.title),
    coverImage: addressOf(story?.coverImage ?? '', origin),
    currentTurn: playThrough.currentTurn ?? 0,
    conversationTag: playThrough.isArchived ? 'ARCHIVED' : 'CURRENT',
    lastActiveTime: Date.parse(lastActiveTime),
    createTime: Date.parse(createTime),
    characterStats: premise && statsFor(language, premise, playThrough.stats, playThrough.memories),
  }
}

const list = endpoint(
  'GET',
  '/story/conversation/list',
  { account: 'required', code: 0, fields: { premiseId: optional(text) } },
  ({ fields: { premiseId }, account, ...reader }) => {
    const found = reader.store.list(playThroughs, { owner: account.accountId })
    if (!premiseId) return found.map((playThrough) => conversationFor(reader, playThrough))
    const premise = reader.store.get(premises, premiseId)
    return found
      .filter((playThrough) => playThrough.premiseId === premiseId)
      .map((playThrough) => conversationFor(reader, playThrough, premise))
  },
)

/** The first page holds the newest rows. Whoever wants to take a message back waits for its turn. */
const history = endpoint(
  'GET',
  '/story/chat/history',
  {
    account: 'required',
    code: 0,
    fields: { conversationId: text, page: count, pageSize: rowCount, settled: optional(flag) },
  },
  async ({ fields: { conversationId, page, pageSize, settled }, store, account, language }) => {
    const { premiseId } = ownPlayThrough(store, account, conversationId)
    const stories = storyTurnsOf(store)
    if (settled) await stories.settled(conversationId)
    const premise = store.get(premises, premiseId) ?? fail(404, noStory)
    const opening = playedOpening(language, premise)
    const told = store
      .list(storyTurns, { owner: conversationId })
      .filter(({ state }) => state === 'told')
      .reverse()
    const rows = [
      ...(opening.length ? [rowOf(`${conversationId}-opening`, 0, { messageItems: opening })] : []),
      ...told.flatMap((turn) => rowsOf(turn, messagesOf(turn, premise, language))),
    ]
    const end = rows.length - (page - 1) * pageSize
    const list = rows.slice(Math.max(0, end - pageSize), Math.max(0, end))
    return { list, writing: stories.writing(conversationId) }
  },
)

const rowOf = (
  id: string,
  turnNumber: number,
  row: StoryRow,
): StoryRow & { turnNumber: number } => ({
  id,
  role: 'assistant',
  content: '',
  suggestions: [],
  ...row,
  turnNumber,
})

function rowsOf(
  { turnId, number, input, suggestions }: StoryTurn,
  messageItems: StoryRow['items'],
) {
  const said = input || '[Start the story]'
  return [
    rowOf(`${turnId}-reader`, number, { role: 'user', content: said, userInput: said }),
    rowOf(turnId, number, { messageItems, suggestions }),
  ]
}

const remove = endpoint(
  'POST',
  '/story/conversation/delete',
  { account: 'evenBanned', code: 0, fields: { conversationId: text } },
  ({ fields: { conversationId }, store, account }) => {
    const owner = store.get(playThroughs, conversationId)?.accountId
    if (owner !== account.accountId) fail(404, noPlayThrough)
    store.forget(playThroughs, conversationId)
  },
)

export const playThroughEndpoints = [start, list, history, remove]
