/*
 * Plays real sound files through playSound, and puts a scripted speech device in place of the
 * browser's own, to check which way of being heard is taken and what the listener is told. Across
 * all fallbacks a sound must report one outcome only.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { playSound } from './audio'
import { withWords } from './speech/words'

/** A sound file of silence. */
function silence(seconds: number): string {
  // Eight-bit mono at 8000 samples a second takes one byte a sample, so 0.2 seconds are 1600 bytes
  // after the 44 of the header.
  const samples = 8000 * seconds
  const header = new DataView(new ArrayBuffer(44))
  const write = (at: number, text: string) =>
    [...text].forEach((letter, index) => header.setUint8(at + index, letter.charCodeAt(0)))
  write(0, 'RIFF')
  // The size leaves out the first eight bytes, hence 36 of the header's 44. WAV numbers are
  // little-endian, which is what true asks for.
  header.setUint32(4, 36 + samples, true)
  write(8, 'WAVEfmt ')
  header.setUint32(16, 16, true)
  header.setUint16(20, 1, true)
  header.setUint16(22, 1, true)
  header.setUint32(24, 8000, true)
  header.setUint32(28, 8000, true)
  header.setUint16(32, 1, true)
  header.setUint16(34, 8, true)
  write(36, 'data')
  header.setUint32(40, samples, true)
  // Eight-bit samples are unsigned, so silence is the middle value, 128, and not zero.
  const file = new Blob([header, new Uint8Array(samples).fill(128)], { type: 'audio/wav' })
  return URL.createObjectURL(file)
}

const listen = () => ({ playing: vi.fn(), ended: vi.fn(), failed: vi.fn() })

test('one sound plays at a time, and each ends once', async () => {
  // Browsers may refuse to play sound before the user has touched the page.
  await userEvent.click(document.body)
  const [long, short, broken] = [listen(), listen(), listen()]
  const stopLong = playSound(silence(60), long)
  await expect.poll(() => long.playing).toHaveBeenCalled()
  playSound(silence(0.2), short)
  // No polling here: playSound stops the sound before it in the same call.
  expect(long.ended).toHaveBeenCalledTimes(1)
  // A stop that comes late must neither report a second end nor silence the sound that plays now.
  stopLong()
  await expect.poll(() => short.ended).toHaveBeenCalled()
  playSound('data:audio/wav;base64,AAAA', broken)
  await expect.poll(() => broken.failed).toHaveBeenCalled()
  expect(long.ended).toHaveBeenCalledTimes(1)
  expect(short.ended).toHaveBeenCalledTimes(1)
  expect(short.failed).not.toHaveBeenCalled()
  expect(broken.ended).not.toHaveBeenCalled()
})

type Heard = 'start' | 'end' | 'error'

/** A device with one voice, which does this with whatever it is to say. */
function deviceThat(answers: Heard[], voice = {}) {
  const said: string[] = []
  const speak = (words: SpeechSynthesisUtterance) => {
    said.push(words.text)
    // Answers come from timers, after speak has returned, as a device's would. With an empty list
    // the device stays silent for good.
    for (const answer of answers)
      setTimeout(() => words[`on${answer}`]?.({ error: 'synthesis-failed' } as never))
  }
  const voices = [{ name: 'Anna', lang: 'en-US', localService: true, voiceURI: 'Anna', ...voice }]
  const cancel = vi.fn()
  vi.stubGlobal('speechSynthesis', { speak, cancel, getVoices: () => voices })
  vi.stubGlobal('SpeechSynthesisUtterance', function (this: object, text: string) {
    Object.assign(this, { text })
  })
  onTestFinished(() => void vi.unstubAllGlobals())
  return { said, cancel }
}

const words = { text: 'Good evening.', lang: 'en-US', gender: 'female', pitch: 1, speed: 1 }

test('the device says what an address tells, and is silent when it is stopped', async () => {
  const { said, cancel } = deviceThat(['start'])
  const events = listen()
  const stop = playSound(withWords(silence(60), words), events)
  await expect.poll(() => events.playing).toHaveBeenCalled()
  expect(said).toEqual(['Good evening.'])
  stop()
  expect(cancel).toHaveBeenCalled()
  expect(events.ended).toHaveBeenCalledTimes(1)
})

// Without a hum among the words, the file at the address is what plays once speech has failed.
test.each([
  ['has no voice for the language', { lang: 'af' }, []],
  ['would send the text to strangers', { localService: false }, []],
  ['refuses', {}, ['error']],
  ['says nothing', {}, []],
] satisfies [string, object, Heard[]][])('a device that %s hums', async (_, voice, answers) => {
  await userEvent.click(document.body)
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  onTestFinished(() => void vi.useRealTimers())
  deviceThat(answers, voice)
  const events = listen()
  playSound(withWords(silence(0.2), words), events)
  // Moves the faked timers past any wait for the device. The file still plays in real time, so its
  // end has to be waited for.
  await vi.advanceTimersByTimeAsync(5000)
  await vi.waitFor(() => expect(events.ended).toHaveBeenCalled())
  expect(events.playing).toHaveBeenCalledTimes(1)
  expect(events.failed).not.toHaveBeenCalled()
})

test('where the sound of a server is gone, the device speaks', async () => {
  await userEvent.click(document.body)
  const { said } = deviceThat(['start', 'end'])
  const events = { ...listen(), gone: vi.fn() }
  // The hum lasts a minute, so an end that comes soon must be that of the speech. Nothing of the
  // file was heard, so the text is said from its start.
  playSound(withWords('data:audio/mpeg;base64,AAAA', { ...words, hum: silence(60) }), events)
  await expect.poll(() => events.ended).toHaveBeenCalled()
  expect(said).toEqual(['Good evening.'])
  // A broken file can fail twice, by its error event and by the rejected play. Only the first may
  // count.
  expect(events.gone).toHaveBeenCalledTimes(1)
  expect(events.failed).not.toHaveBeenCalled()
})
