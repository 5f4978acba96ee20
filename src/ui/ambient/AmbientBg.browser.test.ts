/*
 * Checks in a browser how the ambient background moves from one look to the next, across pages,
 * tabs, palettes and themes. Each test mounts backgrounds with `openPage`, flips `visible` or a
 * prop, and moves a fake clock with `settle`. It then reads the palettes from the class names of
 * the layers and looks for the bridge, an overlay with the look of the page before. Pages opened
 * in one test stay mounted together, so `visible` alone says which one shows.
 */
import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { h, shallowReactive } from 'vue'
import '../tokens.css'
import { pageKey } from '@/platform/pages/hooks'
import { useThemeMode } from '../theme'
import AmbientBg from './AmbientBg.vue'
import { turnsOf } from './spin'

beforeEach(() => {
  // Animation frames and the animations themselves are not faked: they run in the browser's own
  // time, whatever `settle` does.
  vi.useFakeTimers({
    toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'],
  })
  setActivePinia(createPinia())
  // In light mode the palettes have the plain names that the tests expect; under 'midnight', ember
  // becomes `ember-midnight`.
  useThemeMode().previewMode('light')
})
afterEach(() => void vi.useRealTimers())

/** A page with a background, which can be covered and shown again. */
async function openPage(given: Record<string, unknown>) {
  // Reactive, so that a test can hide the page or change a prop after mounting and the background
  // follows.
  const page = shallowReactive({ visible: true })
  const props = shallowReactive(given)
  const screen = await render(() => h(AmbientBg, { ...props }), {
    global: { provide: { [pageKey as symbol]: page } },
  })
  const background = () => screen.container.querySelector('.vx-ambient')!
  // Direct children only, so that nothing inside the bridge is counted as a layer.
  const layers = () => [...background().querySelectorAll(':scope > .vx-ambient-layer')]
  const palettes = () => layers().map((layer) => /p-(\S+)/.exec(layer.className)![1])
  const bridge = () => background().querySelector('#vx-ambient-bridge-overlay')
  return { page, props, layers, palettes, bridge }
}

/**
 * With 0 no time passes, but timers that are due and waiting promises still get their turn.
 */
const settle = async (time = 0) => void (await vi.advanceTimersByTimeAsync(time))

test('a page takes over the look of the last one, then turns to its own', async () => {
  const first = await openPage({ tab: 'trending' })
  await settle()
  expect(first.palettes()).toEqual(['ember'])
  // Noted before the page is hidden, to compare with where the rings of the next page begin.
  const turns = turnsOf(first.layers()[0]!)
  first.page.visible = false
  await settle()

  const second = await openPage({ tab: 'featured' })
  expect(second.palettes()).toEqual(['ember'])
  expect(second.bridge()).not.toBeNull()
  // One digit means that each ring may be off by less than 0.05.
  turnsOf(second.layers()[0]!).forEach((turn, ring) => expect(turn).toBeCloseTo(turns[ring]!, 1))

  // After 400 ms both palettes are there, the new one last. After 2650 ms in all, only the page's
  // own is left and the bridge is gone.
  await settle(400)
  expect(second.palettes()).toEqual(['ember', 'aurora'])
  await settle(2250)
  expect(second.palettes()).toEqual(['aurora'])
  expect(second.bridge()).toBeNull()
})

test('the window takes the colour of the page that shows', async () => {
  const meta = document.createElement('meta')
  meta.name = 'theme-color'
  document.head.append(meta)
  const first = await openPage({ tab: 'trending' })
  expect(meta.content).toBe('#401e16')
  const second = await openPage({ palette: 'aurora' })
  // Hidden only after the second page has opened, so the colour has to pass to the one that still
  // shows.
  first.page.visible = false
  await settle()
  expect(meta.content).toBe('#302148')
  second.page.visible = false
  await settle()
  expect(meta.content).toBe('#1c1d20')
  meta.remove()
})

test('a page that was open all along fades in under the look of the last one', async () => {
  const second = await openPage({ palette: 'aurora' })
  second.page.visible = false
  // Opened while the other page is hidden, which makes ember the last look when that page returns.
  const first = await openPage({ palette: 'ember' })
  await settle(2000)
  first.page.visible = false
  second.page.visible = true
  await settle()
  expect(second.palettes()).toEqual(['aurora'])
  expect(second.bridge()!.querySelector('.p-ember')).not.toBeNull()
  await settle(1800)
  expect(second.bridge()).toBeNull()
})

test('a look that was left long ago is not taken over', async () => {
  const first = await openPage({ tab: 'trending' })
  first.page.visible = false
  // Half a minute is enough for the look to lapse, so the next page starts in its own palette
  // without a bridge.
  await settle(30_000)
  const second = await openPage({ tab: 'featured' })
  await settle()
  expect(second.palettes()).toEqual(['aurora'])
  expect(second.bridge()).toBeNull()
})

test('a tab of the same palette moves on without a jump', async () => {
  const { props, layers, palettes } = await openPage({ tab: 'featured' })
  await settle()
  const motion = layers()[0]!.getAttribute('style')
  const turns = turnsOf(layers()[0]!)
  props.tab = 'campus'
  await settle()
  expect(palettes()).toEqual(['aurora'])
  // Both tabs use aurora, so no layer is added. The style changes, yet the rings go on from the
  // angles they had.
  expect(layers()[0]!.getAttribute('style')).not.toBe(motion)
  turnsOf(layers()[0]!).forEach((turn, ring) => expect(turn).toBeCloseTo(turns[ring]!, 1))
})

test('a morph that interrupts another goes on from what can be seen', async () => {
  const { props, layers, palettes } = await openPage({ palette: 'aurora' })
  await settle()
  props.palette = 'ocean'
  await settle()
  const ocean = layers()[1]!
  // Puts the running morph at 1100 ms by hand, since the fake clock does not move it.
  for (const animation of ocean.getAnimations()) animation.currentTime = 1100
  const seen = Number(getComputedStyle(ocean).opacity)
  props.palette = 'dusk'
  await settle()
  expect(palettes()).toEqual(['ocean', 'dusk'])
  // The new layer starts where the old one stood: with ocean seen at 0.7, dusk has to begin near
  // 0.3.
  expect(Number(getComputedStyle(layers()[1]!).opacity)).toBeCloseTo(1 - seen, 1)
})

test('only a background without a palette of its own changes by itself', async () => {
  const free = await openPage({ tab: 'featured' })
  const fixed = await openPage({ palette: 'aurora' })
  await settle(180_000)
  // Two layers mean that a change is under way after three minutes, though no prop was touched.
  expect(free.palettes()).toHaveLength(2)
  expect(fixed.palettes()).toEqual(['aurora'])
})

test('the background follows the theme', async () => {
  const { palettes } = await openPage({ palette: 'ember' })
  await settle()
  useThemeMode().previewMode('midnight')
  // Long enough for the change of theme to end, so a single layer is left.
  await settle(2250)
  expect(palettes()).toEqual(['ember-midnight'])
})
