import type { Choice, GameState, Line, PlayerProfile } from '@/novels/records'
import { inSteps } from '../store/inSteps'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

/** An account's way through a visual novel. */
export interface NovelSession {
  sessionId: string
  accountId: string
  projectId: string
  /** The line that was read last. */
  lastChat: string
  lastChatTime: string
  /** Another game of the same novel has taken its place. Saves may still lead back to it. */
  isOver?: true
  playerProfile?: PlayerProfile
}

export const novelSessions = defineKind<NovelSession>({
  name: 'novelSession',
  id: (session) => session.sessionId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (session) => Date.parse(session.lastChatTime),
  countsFor: ({ projectId }) => [projectId],
})

/** What a turn consists of, before it has a place in a game. */
export interface Draft {
  /** The scene of the author's script that was told, when there is one. */
  scene?: string
  locationId: string
  /** Pictures are named by their ids only. */
  lines: Line[]
  choices: Choice[]
  /** After the turn. */
  gameState: GameState
  ending?: string
}

export interface NovelTurn extends Draft {
  sessionId: string
  turnNumber: number
  /** What the player said or chose before it. */
  answer: string
}

export const novelTurns = defineKind<NovelTurn>({
  name: 'novelTurn',
  id: ({ sessionId, turnNumber }) => `${sessionId}/${turnNumber}`,
  owner: { kind: 'novelSession', id: ({ sessionId }) => sessionId },
  time: (turn) => turn.turnNumber,
})

/** Newest first. */
export const turnsOf = (store: Store, sessionId: string, limit?: number, offset?: number) =>
  store.list(novelTurns, { owner: sessionId, limit, offset })

/** What an account has found in a novel, in all its games. */
export interface NovelProgress {
  accountId: string
  projectId: string
  cgs: string[]
  endings: string[]
}

export const novelProgress = defineKind<NovelProgress>({
  name: 'novelProgress',
  id: ({ accountId, projectId }) => `${accountId}/${projectId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

export const progressOf = (store: Store, accountId: string, projectId: string): NovelProgress =>
  store.get(novelProgress, `${accountId}/${projectId}`) ?? {
    accountId,
    projectId,
    cgs: [],
    endings: [],
  }

/** A turn becomes part of its game, and what it shows is found. */
export function addTurn(store: Store, turn: NovelTurn, now: number) {
  store.transaction(() => {
    const session = store.get(novelSessions, turn.sessionId)
    if (!session) return
    store.put(novelTurns, turn)
    const lastChat = turn.lines.at(-1)?.text ?? ''
    store.put(novelSessions, { ...session, lastChat, lastChatTime: new Date(now).toISOString() })
    const found = progressOf(store, session.accountId, session.projectId)
    const cgs = turn.lines.flatMap(({ cgId }) => cgId ?? [])
    const endings = turn.ending ? [turn.ending] : []
    store.put(novelProgress, {
      ...found,
      cgs: [...new Set([...found.cgs, ...cgs])],
      endings: [...new Set([...found.endings, ...endings])],
    })
  })
}

/** The game that a novel goes on with. */
export const activeSession = (store: Store, accountId: string, projectId: string) =>
  store
    .list(novelSessions, { owner: accountId })
    .find((session) => session.projectId === projectId && !session.isOver)

/** A new game takes the place of the running one. */
export function openSession(store: Store, session: NovelSession): NovelSession {
  return store.transaction(() => {
    const former = activeSession(store, session.accountId, session.projectId)
    if (former) store.put(novelSessions, { ...former, isOver: true })
    return store.put(novelSessions, session)
  })
}

/** A place in a game that the player can come back to. */
export interface NovelSave {
  saveId: string
  accountId: string
  projectId: string
  sessionId: string
  /** The last turn of the game when it was saved. */
  turnNumber: number
  /** The line of that turn. */
  dialogueIndex: number
  saveSlot: number
  saveName: string
  screenshot: string
  savedAt: number
}

export const novelSaves = defineKind<NovelSave>({
  name: 'novelSave',
  id: (save) => save.saveId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (save) => save.savedAt,
})

export const savesOf = (store: Store, accountId: string, projectId: string) =>
  store.list(novelSaves, { owner: accountId }).filter((save) => save.projectId === projectId)

/** Each save that was loaded has left the game of before, with all its turns. */
export function removeOldGames(store: Store, { accountId, projectId }: NovelSession) {
  const left = store
    .list(novelSessions, { owner: accountId })
    .filter((session) => session.projectId === projectId && session.isOver)
  return inSteps(store, () => {
    const one = left.at(-1)
    if (one && !store.forgetOne(novelSessions, one.sessionId)) left.pop()
    return left.length
  })
}

/** Removes all games of a novel, with their saves. What was found in it stays found. */
export function removeGames(store: Store, { accountId, projectId }: NovelSession) {
  store.transaction(() => {
    for (const save of savesOf(store, accountId, projectId)) store.delete(novelSaves, save.saveId)
    for (const session of store.list(novelSessions, { owner: accountId }))
      if (session.projectId === projectId) store.forget(novelSessions, session.sessionId)
  })
}
