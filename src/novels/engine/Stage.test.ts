/*
 * Checks who stands where on the stage, and which background shows, after a series of spoken
 * lines. Each test builds a Stage with invented pictures and a quick clock, sends lines through
 * prepare or moveTo, and reads the view that the stage changes in place. No test shares a stage
 * with another.
 */
import { expect, test } from 'vitest'
import type { Clock } from '@/platform/clock'
import { newGameState } from './gameState'
import type { Pictures } from './Pictures'
import { newStageView, Stage } from './Stage'

/** Time that passes ten times as fast. */
const clock: Clock = {
  now: () => 0,
  after(milliseconds, work) {
    // The 300 milliseconds that a character takes to leave pass in 30.
    setTimeout(work, milliseconds / 10)
    return () => {}
  },
}

function setUp(pictures: Partial<Pictures> = {}) {
  const view = newStageView()
  const stage = new Stage({
    view,
    gameState: newGameState(),
    clock,
    isUnseen: (id) => id === 'me',
    pictures: {
      sprite: async (id: string, emotion: string) =>
        id === 'voice' ? undefined : `${id} ${emotion}`,
      preload: async () => {},
      ...pictures,
    } as Pictures,
  })
  const say = (characterId?: string, more = {}) => stage.prepare({ characterId, text: '', ...more })
  const places = () =>
    Object.fromEntries(view.sprites.map(({ characterId, position }) => [characterId, position]))
  return { view, stage, say, places }
}

test('people keep their order, and the longest silent makes room for a fifth', async () => {
  const { say, places } = setUp()
  await say('a')
  expect(places()).toEqual({ a: 'center' })
  await say('b')
  await say('c')
  expect(places()).toEqual({ a: 'left', b: 'center', c: 'right' })
  await say('d')
  // Speaking again makes "a" the latest, so "b" has been silent longest and has to go when "e"
  // comes.
  await say('a')
  await say('e')
  expect(places()).toEqual({ a: 'left', c: 'center-left', d: 'center-right', e: 'right' })
  await say(undefined, { exitCharacters: ['a', 'c'] })
  expect(places()).toEqual({ d: 'center-left', e: 'center-right' })
})

test('whoever has no picture leaves no gap, and nobody stands in the dark', async () => {
  const { view, say, places } = setUp()
  await say('a')
  await say('voice')
  expect([places(), view.speaker]).toEqual([{ a: 'center' }, 'voice'])
  await say('me')
  expect([places(), view.speaker]).toEqual([{ a: 'center' }, ''])
  await say('a', { emotion: 'smile' })
  expect(view.sprites).toMatchObject([{ imageUrl: 'a smile', position: 'center' }])
})

test('another scene empties the stage', async () => {
  const { say, places } = setUp()
  await say('a', { backgroundUrl: 'day' })
  await say('b', { backgroundUrl: 'day' })
  // The scene differs from the one the cast stood in, so everybody is cleared and "b" enters
  // alone, in the center.
  await say('b', { backgroundUrl: 'night' })
  expect(places()).toEqual({ b: 'center' })
})

test('of two backgrounds the one asked for last wins, however late the other comes', async () => {
  const answers = new Map<string, (url: string) => void>()
  const { view, stage } = setUp({
    background: (id) => new Promise((found) => answers.set(id!, found)),
  })
  const both = [stage.moveTo('first'), stage.moveTo('second')]
  answers.get('second')!('second.jpg')
  // The first request is number 1, and the counter has moved on by now, so its answer is dropped.
  answers.get('first')!('first.jpg')
  await Promise.all(both)
  // moveTo doesn't wait for the fade, so the preload needs this moment to finish before the view
  // is read.
  await new Promise((done) => setTimeout(done))
  expect(view.backgrounds[view.shown]).toBe('second.jpg')
})
