/*
 * Starts a novel's game, finds the running one, changes its player profile and pages through its
 * turns. Start and active answer with the same picture of the game, which answerFor builds from
 * the newest stored turn, or from the novel's opening when there is none. Sessions and turns live
 * in the store, while the desk looks after the turn being written: start abandons that work for
 * the former game, and history waits for it before it reads.
 */
import { randomUUID } from 'node:crypto'
import { newGameState } from '@/novels/engine/gameState'
import type { PlayerProfile, SessionAnswer } from '@/novels/records'
import { isCounted } from '../frame/account'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { optional, place, record, rowCount, text } from '../frame/fields'
import { wordsIn } from '../frame/words'
import { coverOf, putRole } from '../roles/role'
import type { Store } from '../store/store'
import { deskOf } from './desk'
import { isBegun } from './NovelDesk'
import { checkCredits, requireNovelToGoOn } from './prices'
import { novelOf, openingId, openingOf, requireNovel } from './projectEndpoints'
import { activeSession, novelSessions, openSession, turnsOf, type NovelSession } from './session'
import { noGame } from './texts'
import { rowFor, type Reader } from './wire'

/**
 * Spread into the options of each endpoint here; "as const" keeps the literal types, which would
 * otherwise widen to string and number.
 */
const rules = { account: 'evenBanned', code: 200 } as const

/**
 * A game of another account gets the same 404 as one that doesn't exist, so the answer doesn't
 * give away that the id is taken. isOver isn't looked at: a game that was replaced passes too.
 */
export const ownSession = (store: Store, sessionId: string, accountId: string): NovelSession => {
  const session = store.get(novelSessions, sessionId)
  return session?.accountId === accountId ? session : fail(404, noGame)
}

/** A game as it stands. */
export function answerFor(store: Store, session: NovelSession, to: Reader): SessionAnswer {
  const novel = novelOf(session.projectId)
  // Turns come newest first, so a limit of 1 gives the latest, or undefined before the first turn.
  // Then the answer falls back to turn 0, the opening's place and a new game state in the opening
  // chapter.
  const [latest] = turnsOf(store, session.sessionId, 1)
  return {
    session: {
      sessionId: session.sessionId,
      currentTurn: latest?.turnNumber ?? 0,
      isBegun: isBegun(store, session.sessionId),
      currentBackgroundId: latest?.locationId ?? novel.opening.at,
    },
    gameState: latest?.gameState ?? { ...newGameState(), currentChapterID: openingId },
    ...profileOf(session, latest && wordsIn(to.language, novel.protagonist.name)),
    openingDialogues: openingOf(novel, to),
  }
}

/** Whoever began without a profile plays the author's protagonist, and isn't asked again. */
function profileOf({ playerProfile }: NovelSession, usualName?: string) {
  if (playerProfile) return { playerProfile }
  // The name is passed in only once a turn exists. Before that, a game without a profile is
  // answered without the playerProfile key. The profile made here goes into the answer and isn't
  // stored.
  return usualName ? { playerProfile: readProfile({ name: usualName }) } : {}
}

/** Only the fields that a profile has, and no longer than the app lets them be. */
function readProfile(sent: Record<string, unknown>): PlayerProfile {
  // Anything but a string becomes an empty one, and a name of 250 characters keeps its first 200.
  const line = (value: unknown) => (typeof value === 'string' ? value.slice(0, 200) : '')
  const { name, gender, appearance, personality } = sent
  return {
    name: line(name),
    gender: line(gender),
    appearance: line(appearance),
    personality: line(personality),
    customData: {},
  }
}

/** Whoever begins a game has played the novel. */
function countPlay(store: Store, projectId: string, accountId: string) {
  // A novel without a cover is not counted. Otherwise isCounted decides from the player and the
  // owner of the cover, and a talkNum of 41 becomes 42.
  const cover = coverOf(store, projectId)
  if (cover && isCounted(accountId, cover.accountId))
    putRole(store, { ...cover, talkNum: cover.talkNum + 1 })
}

const start = endpoint(
  'POST',
  '/galgame/ai/session/start',
  { ...rules, fields: { projectId: text, playerProfile: optional(record) } },
  ({ fields, store, account, ...to }) => {
    const { projectId, playerProfile } = fields
    const { accountId } = account
    const opening = openingOf(requireNovel({ fields, store, account }).novel, to)
    // These checks stand before the first change to desk or store, so that a refusal thrown by one
    // leaves the running game as it was.
    requireNovelToGoOn(store, projectId)
    checkCredits(store, accountId, projectId)
    const former = activeSession(store, accountId, projectId)
    if (former) deskOf(store).abandon(former.sessionId)
    // A running game that was never begun hands its id to the new one. openSession first marks it
    // as over, then writes the new record under the same id, which has no isOver. Starting three
    // times without playing thus leaves one game, not three.
    const unused = former && !isBegun(store, former.sessionId) ? former : undefined
    // The opening needs at least one line, since its first becomes lastChat.
    const session = openSession(store, {
      sessionId: unused?.sessionId ?? randomUUID(),
      accountId,
      projectId,
      lastChat: opening[0]!.text,
      lastChatTime: new Date().toISOString(),
      ...(playerProfile && { playerProfile: readProfile(playerProfile) }),
    })
    // A reused game was counted when it was first started.
    if (!unused) countPlay(store, projectId, accountId)
    return answerFor(store, session, to)
  },
)

const active = endpoint(
  'GET',
  '/galgame/ai/session/active',
  { ...rules, fields: { projectId: text } },
  ({ fields: { projectId }, store, account, ...to }) => {
    const session = activeSession(store, account.accountId, projectId) ?? fail(404, noGame)
    return answerFor(store, session, to)
  },
)

const profile = endpoint(
  'POST',
  '/galgame/ai/session/profile',
  { ...rules, fields: { sessionId: text, playerProfile: record } },
  ({ fields: { sessionId, playerProfile }, store, account }) => {
    const session = ownSession(store, sessionId, account.accountId)
    // The profile is replaced as a whole: if only a name is sent, a gender stored earlier becomes
    // empty.
    store.put(novelSessions, { ...session, playerProfile: readProfile(playerProfile) })
  },
)

/** Waits for the turn that is being written, and tells it with the others. */
const history = endpoint(
  'GET',
  '/galgame/ai/chat/history',
  { ...rules, fields: { sessionId: text, limit: rowCount, offset: place } },
  async ({ fields: { sessionId, limit, offset }, store, account, ...to }) => {
    const session = ownSession(store, sessionId, account.accountId)
    // Ownership is checked before this, so nobody waits on a game of another account. Nothing is
    // awaited afterwards, so the page and the total are read from the same state.
    await deskOf(store).settled(sessionId)
    const novel = novelOf(session.projectId)
    const page = turnsOf(store, sessionId, limit, offset)
    // The newest turn number serves as the total, which takes turns to be numbered from 1 without
    // gaps. With 25 turns, a limit of 10 and an offset of 20, the page has 5 rows, and 20 + 5 < 25
    // is false, so hasMore ends the paging.
    const total = turnsOf(store, sessionId, 1)[0]?.turnNumber ?? 0
    return {
      chatHistory: page.map((turn) => rowFor(novel, turn, to)),
      total,
      hasMore: offset + page.length < total,
      ...(!offset && { openingDialogues: openingOf(novel, to) }),
    }
  },
)

export const sessionEndpoints = [start, active, profile, history]
