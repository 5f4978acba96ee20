/*
 * Answers the requests to begin or resume a play-through, to list an account's own, to page
 * through the rows of one and to delete one. Beginning settles in one transaction whether the
 * current play-through goes on, one without turns is used again or a new one is stored. History
 * and deletion start from ownPlayThrough, whose record names the story to work with. Stored turns
 * become pairs of rows, one for the reader and one for the answer, with the opening before the
 * first pair.
 */
import { randomUUID } from 'node:crypto'
import type {} from '@/stories/answers'
import type { StoryRow } from '@/stories/session/timeline'
import { isCounted } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { count, flag, optional, rowCount, text } from '../frame/fields'
import { addressOf } from '../frame/pictures'
import { requireRoom } from '../frame/room'
import type { Store } from '../store/store'
import { wordsIn } from '../frame/words'
import { playedOpening } from './openingLines'
import { faceOfPlayed, findStory, isLiving, requirePremise, requireStory } from './access'
import { forgetUnreadStory, type DeletedStory } from './deletedStory'
import { makeCurrent, playThroughs, playThroughsOf, type PlayThrough } from './playThrough'
import { putPremise } from './premise'
import { statSystemsFor } from './premiseAnswer'
import { statsFor } from './stats'
import { removedStory } from './texts'
import { messagesOf } from './turns/messages'
import { ownPlayThrough } from './turns/StoryTurns'
import { storyTurnsOf } from './turns/storyTurnsOf'
import { storyTurns, type StoryTurn } from './turn'

/** The Chat tab has all of them at once. */
const mostPlayThroughs = 20_000

const start = endpoint(
  'POST',
  '/story/conversation/start',
  { account: 'evenBanned', fields: { premiseId: text, forceNew: optional(flag) } },
  ({ fields: { premiseId, forceNew = false }, store, account, language, origin }) => {
    const { accountId } = account
    const story = requireStory({ store, account }, premiseId)
    // The choice depends on what is stored, so reading, counting and writing share one
    // transaction. Archiving the former play-through and storing the next one belong together:
    // between the two, the story has no current one.
    const playThrough = store.transaction(() => {
      const known = playThroughsOf(store, accountId, premiseId)
      const current = known.find(({ isArchived }) => !isArchived)
      if (current && !forceNew) return current
      // A story that is no longer living can't be begun. Without forceNew there is no current one
      // at this point, so known[0] is the latest archived one and can still be read. With
      // forceNew, or with nothing to go back to, the request fails with 410.
      if (!isLiving(story)) return (!forceNew && known[0]) || fail(410, removedStory)
      // One without turns is used again: else each tap on “begin anew” would add another.
      const unused = known.find((one) => !isBegun(store, one))
      // Only a play-through that adds a record needs room and counts as a play. Using an empty one
      // again does neither, so repeated taps don't raise the count.
      if (!unused) requireRoom(store, playThroughs, accountId, mostPlayThroughs)
      if (!unused && isCounted(accountId, story.accountId)) countPlay(store, premiseId)
      const now = new Date().toISOString()
      // The new id and time are defaults: in the spread below, an unused play-through puts its own
      // id and createTime over them, while lastActiveTime is renewed in both cases. If the unused
      // one is also the current one, makeCurrent archives it and then stores it as current under
      // the same id.
      const begun = { conversationId: randomUUID(), accountId, premiseId, createTime: now }
      return makeCurrent(store, { ...begun, ...unused, lastActiveTime: now })
    })
    return {
      code: 0,
      ...conversationIn({ language, origin }, playThrough, story),
      openingMessages: JSON.stringify(playedOpening(language, story)),
      statSystems: statSystemsFor(language, story),
      statName: '',
      writing: storyTurnsOf(store).writing(playThrough.conversationId),
    }
  },
)

/**
 * One turn is enough to know, hence the limit. A turn in any state counts, not just one that was
 * told.
 */
const isBegun = (store: Store, { conversationId }: PlayThrough) =>
  store.list(storyTurns, { owner: conversationId, limit: 1 }).length > 0

/** Reads the story anew: the player may see an older version, which must not be stored. */
function countPlay(store: Store, premiseId: string) {
  // The count is raised on the record just read, inside the transaction of the caller.
  const premise = requirePremise(store, premiseId)
  putPremise(store, { ...premise, playCount: premise.playCount + 1 })
}

type Reader = Pick<Asker, 'language' | 'origin'>

function conversationFor(
  { language, origin }: Reader,
  playThrough: PlayThrough,
  face?: Pick<DeletedStory, 'title' | 'coverImage'>,
) {
  // Records without a createTime show the time of the last activity in its place.
  const { conversationId, premiseId, lastActiveTime, createTime = lastActiveTime } = playThrough
  return {
    conversationId,
    premiseId,
    premiseTitle: wordsIn(language, face?.title),
    coverImage: addressOf(face?.coverImage ?? '', origin),
    currentTurn: playThrough.currentTurn ?? 0,
    conversationTag: playThrough.isArchived ? 'ARCHIVED' : 'CURRENT',
    lastActiveTime: Date.parse(lastActiveTime),
    createTime: Date.parse(createTime),
  }
}

/** With the stats of its cast. */
const conversationIn = (reader: Reader, playThrough: PlayThrough, story: DeletedStory) => ({
  ...conversationFor(reader, playThrough, story),
  characterStats: statsFor(reader.language, story, playThrough.stats, playThrough.memories),
})

const list = endpoint(
  'GET',
  '/story/conversation/list',
  { account: 'required', code: 0, fields: { premiseId: optional(text) } },
  ({ fields: { premiseId }, ...reader }) => {
    const found = reader.store.list(playThroughs, { owner: reader.account.accountId })
    // Without a premiseId the rows cover all stories and carry no stats; each looks up the title
    // and cover of its own story.
    if (!premiseId)
      return found.map((one) => conversationFor(reader, one, faceOfPlayed(reader, one.premiseId)))
    // With a premiseId the story is looked up once for all rows. If it isn't found, flatMap turns
    // each row into nothing and the list is empty.
    const story = findStory(reader, premiseId)
    return found
      .filter((playThrough) => playThrough.premiseId === premiseId)
      .flatMap((playThrough) => (story ? conversationIn(reader, playThrough, story) : []))
  },
)

/** The first page holds the newest rows. `settled` has it wait for the turn that is being written. */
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
    // The wait has to come before the turns are read below, or the turn that was just finished
    // would be missing from the page.
    if (settled) await stories.settled(conversationId)
    const story = requireStory({ store, account }, premiseId)
    const opening = playedOpening(language, story)
    // Each has two rows. The opening comes before the first.
    const limit = Math.ceil((page * pageSize) / 2)
    // A turn that is still being written is left out of the rows; the reply reports it through
    // `writing`.
    const where = { state: 'told' }
    const told = store.list(storyTurns, { owner: conversationId, where, limit }).reverse()
    // Fewer turns than asked for means that the list reaches back to the first one, so the opening
    // belongs before it. With a full `limit` of turns, their rows already fill every page up to
    // this one.
    const begins = opening.length > 0 && told.length < limit
    const rows = [
      ...(begins ? [rowOf(`${conversationId}-opening`, 0, { messageItems: opening })] : []),
      ...told.flatMap((turn) => rowsOf(turn, messagesOf(turn, story, language))),
    ]
    // Pages are cut from the end. With an opening, 2 turns and a pageSize of 3, there are 5 rows:
    // page 1 takes rows 2 to 4, page 2 has end = 2 and takes rows 0 and 1, and page 3 has end =
    // -1, which the Math.max calls turn into an empty page.
    const end = rows.length - (page - 1) * pageSize
    const list = rows.slice(Math.max(0, end - pageSize), Math.max(0, end))
    return { list, writing: stories.writing(conversationId) }
  },
)

/**
 * Fills in what a row leaves out. The row is spread after the defaults so that its own values win,
 * and turnNumber comes last so that nothing replaces it.
 */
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
  // An empty input gets a fixed text, so that the reader's row has content.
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
  async ({ fields: { conversationId }, store, account }) => {
    // The record has to be read before it is forgotten below: it tells which story was played.
    const { premiseId } = ownPlayThrough(store, account, conversationId)
    storyTurnsOf(store).drop(conversationId)
    store.forget(playThroughs, conversationId)
    // Comes last, when this play-through no longer stands in the store as one that counts for the
    // story.
    await forgetUnreadStory(store, premiseId)
  },
)

export const playThroughEndpoints = [start, list, history, remove]
