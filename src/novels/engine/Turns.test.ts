/*
 * Plays a whole game against an invented service, to see what becomes of a player's answer when
 * its turn fails. The setup starts a game with one stored turn and returns switches for the line
 * and the player, along with helpers that read and choose. Time is faked, so the waits between
 * attempts pass only when a helper advances the clock.
 */
import { beforeAll, expect, test, vi } from 'vitest'
import { loadTexts } from '@/i18n'
import { realClock } from '@/platform/clock'
import { memoryStorage } from '@/platform/storage'
import { createNovelClient } from '../client'
import type { HistoryRow } from '../records'
import { Game } from './Game'
import type { Surroundings } from './surroundings'

const choices = [{ text: 'Curse' }, { text: 'Wave' }]
const rowOf = (turnNumber: number, text: string): HistoryRow => ({
  role: 'assistant',
  turnNumber,
  aiDialogues: [{ text }],
  aiChoices: choices,
})

beforeAll(() => loadTexts(['novels']))

/** A game whose player says "Later" to every question, and whose model doesn't take curses. */
async function setUp() {
  vi.useFakeTimers()
  vi.spyOn(console, 'warn').mockReturnValue()
  // The service's memory, which both kinds of request share: an accepted answer adds a row, and
  // the history returns the newest first.
  const rows = [rowOf(1, 'Hello')]
  const line = { isDown: false }
  const player = { isAway: false }
  const client = createNovelClient({
    async call() {
      if (line.isDown) throw new Error('The line is down')
      const session = { sessionId: 's', currentTurn: rows.length }
      return { statusCode: 200, data: { data: { session, chatHistory: rows.toReversed() } } }
    },
    async stream(_, wish) {
      if (line.isDown) throw new Error('The line is down')
      const { userChoice } = wish as { userChoice: string }
      const isRefused = userChoice === 'Curse' || player.isAway
      const turnNumber = rows.length + 1
      if (!isRefused) rows.push(rowOf(turnNumber, userChoice))
      const turn = { turnNumber, dialogues: [{ text: userChoice }], choices }
      // The ending is announced before the error, so a refused turn has already touched the
      // playback when it fails.
      const ending = ['event: metadata', 'data: {"isEnding":true}']
      const refusal = [...ending, 'event: error', 'data: {"error":"No"}']
      async function* lines() {
        yield* isRefused ? refusal : [`data: ${JSON.stringify(turn)}`]
      }
      return { statusCode: 200, header: {}, text: async () => '', lines }
    },
  })
  const surroundings = {
    client,
    clock: realClock,
    random: () => 0.5,
    storage: memoryStorage(),
    watched: (state) => state,
    showPlay() {},
    isSignedIn: () => true,
    // False is a deliberate "Later", which gives the answer up. Undefined means that nobody
    // replied, and the answer stays for the next tap.
    ask: async () => (player.isAway ? undefined : false),
    begun() {},
  } as Partial<Surroundings> as Surroundings
  const game = new Game('novel', {}, surroundings)
  void game.begin()
  /** Reads on to the next choice, and answers what was told last. */
  async function read() {
    // Twenty taps are the limit, so a game that gets stuck yields false instead of looping
    // forever.
    for (let taps = 0; taps < 20 && game.play.view.wait.for !== 'choice'; taps++) {
      game.play.tap()
      await vi.advanceTimersByTimeAsync(1000)
    }
    return game.play.view.wait.for === 'choice' && game.play.view.line?.text
  }
  async function choose(text: string) {
    game.play.choose({ text })
    // Long enough for both waits between failed attempts, 1000 and 5000, and the question after
    // them.
    await vi.advanceTimersByTimeAsync(10_000)
  }
  return { line, player, read, choose }
}

test('an answer that the model refuses can be taken back, and ends no story', async () => {
  const { read, choose } = await setUp()
  expect(await read()).toBe('Hello')
  await choose('Curse')
  // Giving up enters the session again, which replays the last stored turn with its choices.
  expect(await read()).toBe('Hello')
  await choose('Wave')
  expect(await read()).toBe('Wave')
})

test('an answer that the service may never have got is kept', async () => {
  const { line, read, choose } = await setUp()
  await read()
  // With the line down the history can't be asked either, so it stays unknown whether the turn
  // exists, and the answer is not thrown away.
  line.isDown = true
  await choose('Wave')
  line.isDown = false
  expect(await read()).toBe('Wave')
})

test('an answer that fails while its player is elsewhere is kept', async () => {
  const { player, read, choose } = await setUp()
  await read()
  player.isAway = true
  await choose('Wave')
  player.isAway = false
  expect(await read()).toBe('Wave')
})
