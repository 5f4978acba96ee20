/*
 * Keeps places in a game and lets a player go back to them. A save holds no turns, only its
 * session and the number of the latest turn, so loading reads the old session's turns up to that
 * number and copies them into a new one. The turns of the old session must therefore stay in the
 * store for as long as a save points to them. Before the copy is opened, the desk abandons the
 * game that is running.
 */
import { randomUUID } from 'node:crypto'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { optional, place, placeUpTo, recordUpTo, text, textUpTo } from '../frame/fields'
import { addressOf, storedPicture } from '../frame/pictures'
import type { Store } from '../store/store'
import { deskOf } from './desk'
import { novelOf } from './projectEndpoints'
import {
  activeSession,
  novelSaves,
  novelSessions,
  novelTurns,
  openSession,
  savesOf,
  turnsOf,
  type NovelSave,
} from './session'
import { answerFor, ownSession } from './sessionEndpoints'
import { noSave } from './texts'
import { rowFor } from './wire'

const rules = { account: 'evenBanned', code: 200 } as const

/** The first one is for quick saves. */
const lastSlot = 10

/** The log of a long game. */
const longState = recordUpTo(4 * 2 ** 20)
// The same figure as the limit of the field, 4 × 1,048,576 = 4,194,304. Whoever changes one should
// look at the other.
longState.largestCall = 4 * 2 ** 20

/**
 * Somebody else's save ends in the same 404 as one that doesn't exist.
 */
const ownSave = (store: Store, saveId: string, accountId: string): NovelSave => {
  const save = store.get(novelSaves, saveId)
  return save?.accountId === accountId ? save : fail(404, noSave)
}

/** What the game holds is known here; only the place in it comes from the player. */
const save = endpoint(
  'POST',
  '/galgame/ai/save',
  {
    ...rules,
    fields: {
      sessionId: text,
      saveSlot: placeUpTo(lastSlot),
      saveName: text,
      gameState: longState,
      dialogueIndex: optional(place),
      screenshot: textUpTo(2000),
    },
  },
  ({ fields, store, account: { accountId }, origin }) => {
    const { sessionId, saveSlot, saveName, dialogueIndex = 0, screenshot } = fields
    // The novel is taken from the player's stored session, not from the call.
    const { projectId } = ownSession(store, sessionId, accountId)
    const saveId = randomUUID()
    store.transaction(() => {
      // A slot holds one save for each account and novel. The former one goes in the same
      // transaction that stores the new one, so the two change places together.
      for (const former of savesOf(store, accountId, projectId))
        if (former.saveSlot === saveSlot) store.delete(novelSaves, former.saveId)
      // turnNumber is 0 while only the opening has been read. A name of more than 100 characters
      // is cut, not refused.
      store.put(novelSaves, {
        saveId,
        accountId,
        projectId,
        sessionId,
        turnNumber: turnsOf(store, sessionId, 1)[0]?.turnNumber ?? 0,
        dialogueIndex,
        saveSlot,
        saveName: saveName.slice(0, 100),
        screenshot: storedPicture(screenshot, origin),
        savedAt: Date.now(),
      })
    })
    return { saveId }
  },
)

const list = endpoint(
  'GET',
  '/galgame/ai/saves',
  { ...rules, fields: { projectId: text } },
  ({ fields: { projectId }, store, account: { accountId }, origin }) =>
    savesOf(store, accountId, projectId).map((save) => ({
      saveId: save.saveId,
      saveSlot: save.saveSlot,
      saveName: save.saveName,
      screenshot: addressOf(save.screenshot, origin),
      saveTime: save.savedAt,
    })),
)

/** The game goes on from the save as a game of its own, so that the save can be loaded again. */
const load = endpoint(
  'POST',
  '/galgame/ai/load',
  { ...rules, fields: { saveId: text } },
  ({ fields: { saveId }, store, account: { accountId }, ...to }) => {
    const { projectId, sessionId, turnNumber, dialogueIndex } = ownSave(store, saveId, accountId)
    const novel = novelOf(projectId)
    const running = activeSession(store, accountId, projectId)
    // Gives up a turn that is being written and drops one written ahead, so nothing of the former
    // game is still under way when the copy opens.
    if (running) deskOf(store).abandon(running.sessionId)
    // Turns told after the save stay out: from a game of five turns saved at turn 3, turns 1 to 3
    // are copied.
    const told = turnsOf(store, sessionId).filter((turn) => turn.turnNumber <= turnNumber)
    // Turns come newest first, so these are 3 and 2 in that example. For a save at 0 both are
    // undefined, and the answer falls back to the opening's place.
    const [latest, before] = told
    // Session and turns are stored together, so that no game is left with half its turns.
    const session = store.transaction(() => {
      const copy = openSession(store, {
        sessionId: randomUUID(),
        accountId,
        projectId,
        lastChat: latest?.lines.at(-1)?.text ?? '',
        lastChatTime: new Date().toISOString(),
        playerProfile: store.get(novelSessions, sessionId)?.playerProfile,
      })
      // Each copy differs from its original only in the session it belongs to.
      for (const turn of told) store.put(novelTurns, { ...turn, sessionId: copy.sessionId })
      return copy
    })
    return {
      ...answerFor(store, session, to),
      ...(latest && { lastChat: rowFor(novel, latest, to) }),
      dialogueIndex,
      prevBackgroundId: before?.locationId ?? novel.opening.at,
    }
  },
)

const rename = endpoint(
  'POST',
  '/galgame/ai/save/rename',
  { ...rules, fields: { saveId: text, saveName: text } },
  ({ fields: { saveId, saveName }, store, account }) => {
    // Checked before the write, so a player can rename only a save of their own. The rest of the
    // save stays as it was.
    const save = ownSave(store, saveId, account.accountId)
    store.put(novelSaves, { ...save, saveName: saveName.slice(0, 100) })
  },
)

/**
 * ownSave runs first and throws for a missing save, so deleting the same one twice gives 404 the
 * second time.
 */
const remove = endpoint(
  'POST',
  '/galgame/ai/save/delete',
  { ...rules, fields: { saveId: text } },
  ({ fields: { saveId }, store, account }) =>
    store.delete(novelSaves, ownSave(store, saveId, account.accountId).saveId),
)

export const saveEndpoints = [save, list, load, rename, remove]
