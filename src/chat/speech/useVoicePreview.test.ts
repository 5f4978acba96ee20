/*
 * Runs the preview with a fake player and a fake page, so the tests decide when a sound starts,
 * when a sample is ready and when the page is hidden. The player keeps the event handlers of each
 * call in sounds, and hide holds the hook of the preview made last.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { SoundEvents } from '@/platform/audio'
import { useVoicePreview } from './useVoicePreview'

const sounds: (SoundEvents & { url: string })[] = []
vi.mock('@/platform/audio', () => ({
  playSound(url: string, events: SoundEvents) {
    sounds.push({ ...events, url })
    // Stopping this sound reports its end at once. The preview is set to idle before that, so the
    // handler finds itself outdated and doesn't stop a second time.
    return events.ended
  },
}))
let hide = () => {}
vi.mock('@/platform/pages', () => ({ onHide: (hook: () => void) => (hide = hook) }))

vi.spyOn(console, 'warn').mockReturnValue()
beforeEach(() => void (sounds.length = 0))

/** A sample that is made when the test says so. */
function slowSample() {
  let finish = (_url?: string) => {}
  const sample = new Promise<string | undefined>((resolve) => (finish = resolve))
  return { find: () => sample, finish }
}

test('a sample plays, and a tap ends it', async () => {
  const preview = useVoicePreview()
  await preview.toggle(() => '/a', 'a')
  sounds[0]!.playing()
  expect([preview.stateOf('a'), preview.stateOf('b')]).toEqual(['playing', 'idle'])
  await preview.toggle(() => '/a', 'a')
  expect(preview.state.value).toBe('idle')
})

test.each([
  ['taken back', (preview: ReturnType<typeof useVoicePreview>) => preview.toggle(() => '', 'a')],
  ['left behind with its page', () => hide()],
  [
    'overtaken by another',
    (preview: ReturnType<typeof useVoicePreview>) => preview.toggle(() => '/b', 'b'),
  ],
])('a sample that was %s is never heard', async (_, leave) => {
  const preview = useVoicePreview()
  const { find, finish } = slowSample()
  const playing = preview.toggle(find, 'a')
  await leave(preview)
  // By now leave has replaced the preview object, so play sees that its own is outdated and
  // returns before playSound.
  finish('/a')
  await playing
  expect(sounds.map(({ url }) => url)).not.toContain('/a')
  expect(preview.stateOf('a')).toBe('idle')
})

test('a sample that could not be made leaves the button as it was', async () => {
  const preview = useVoicePreview()
  await preview.toggle(() => Promise.reject(new Error('offline')))
  expect(preview.state.value).toBe('idle')
})
