/*
 * Drives the voice picker with the lists, the speech request and the sound player mocked, while
 * the preview logic and the event bus are the real ones. What the picker tells the asking page is
 * collected in `answers`, and the addresses that were played in `played`.
 */
import { createPinia, setActivePinia } from 'pinia'
import { effectScope } from 'vue'
import { beforeEach, expect, test, vi } from 'vitest'
import { loadVoices, type VoiceItem } from '@/chat/settings'
import { speak } from '@/chat/speech'
import { pageEventBus } from '@/platform/events'
import { useVoicePicker } from './useVoicePicker'

vi.mock('@/chat/settings', () => ({ loadVoices: vi.fn() }))
vi.mock('@/chat/speech', async () => ({
  ...(await import('@/chat/speech/roleVoice')),
  ...(await import('@/chat/speech/useVoicePreview')),
  speak: vi.fn(),
}))
vi.mock('@/account', async () => ({
  ...(await import('@/account/userInfo')),
  // A user without membership, for whom `onyx` is locked.
  useSession: () => ({ userInfo: {} }),
}))
vi.mock('@/platform/pages', () => ({ onHide() {} }))
const played: string[] = []
vi.mock('@/platform/audio', () => ({
  playSound(url: string, events: { playing(): void }) {
    played.push(url)
    // Playing is reported at once, so a preview is loading only while `speak` is pending.
    events.playing()
    return () => {}
  },
}))

const iris: VoiceItem = { voiceId: 'preset-iris', voiceName: 'Iris' }
const onyx: VoiceItem = { voiceId: 'preset-onyx', voiceName: 'Onyx', isMemberOnly: true }
const velvet: VoiceItem = { voiceId: '5eed0000-0000-4000-8000-000000000001', voiceName: 'Velvet' }

async function open(asked: Parameters<typeof useVoicePicker>[0]) {
  const picker = effectScope().run(() => useVoicePicker(asked))!
  await vi.waitFor(() => expect(picker.state.value).not.toBe('loading'))
  return picker
}

const answers: unknown[] = []
pageEventBus.on('roleAudio', (answer) => answers.push(answer))
beforeEach(() => {
  setActivePinia(createPinia())
  // Emptied in place, because the listener and the player mock hold on to these same arrays.
  answers.length = played.length = 0
  vi.mocked(loadVoices).mockResolvedValue({ presetVoices: [iris, onyx], customVoices: [] })
  // The reset also drops the pending promise and the calls that an earlier test left on `speak`.
  vi.mocked(speak).mockReset().mockResolvedValue('/sound')
})

// The lock concerns new choices only, so a role that already has a members' voice keeps it. An id
// that is in no list is answered with an empty text.
test.each([
  ['a preset', iris.voiceId, iris.voiceId, 'Iris'],
  ['one that only members may choose', onyx.voiceId, onyx.voiceId, 'Onyx'],
  ['one from the library, whose name nobody here knows', velvet.voiceId, velvet.voiceId, ''],
  ['none', '', '', 'roleAudio.noVoice'],
])('a mere Confirm keeps the voice of a role: %s', async (_, asked, roleSpeech, text) => {
  const picker = await open({ roleSpeech: asked, speechSpeed: '1.2' })
  picker.answer()
  expect(answers).toMatchObject([{ roleSpeech, value: roleSpeech, text, speechSpeed: 1.2 }])
})

test('a voice from the library is chosen, also when it comes before the lists', async () => {
  const opening = open({ roleSpeech: iris.voiceId })
  // `open` has run up to its first await, so the picker already listens, but its lists have not
  // arrived.
  pageEventBus.emit('selectVoice', velvet)
  const picker = await opening
  expect(picker.chosen.value).toEqual(velvet)
})

test('only members choose the voices for members', async () => {
  const picker = await open({ roleSpeech: iris.voiceId })
  picker.choosePreset(onyx)
  expect(picker.chosenId.value).toBe(iris.voiceId)
})

test('a sample is made anew only after a choice, and never plays for another voice', async () => {
  const picker = await open({ roleSpeech: iris.voiceId, roleWelcome: 'Hi' })
  // The three calls play, stop and play again. The second playing uses the kept sample, hence one
  // call of `speak` and two entries in `played`.
  await picker.listen()
  await picker.listen()
  await picker.listen()
  expect(speak).toHaveBeenCalledTimes(1)
  expect(played).toEqual(['/sound', '/sound'])
  // Stops the sound, so that the next `listen` starts a preview instead of ending one.
  await picker.listen()

  let finish = (_: string) => {}
  // Keeps the speech pending until `finish` is called, which leaves time to choose another voice
  // meanwhile.
  vi.mocked(speak).mockReturnValue(new Promise((resolve) => (finish = resolve)))
  picker.choose(velvet)
  const listening = picker.listen()
  // Choosing while the preview is loading stops it, so '/late' must not be heard as the voice of
  // `iris`.
  picker.choose(iris)
  finish('/late')
  await listening
  expect(played).not.toContain('/late')
})
