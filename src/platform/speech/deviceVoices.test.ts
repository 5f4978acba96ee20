/*
 * Puts made-up speech systems in place of the browser's and checks which voice is chosen. The
 * module keeps one promise for the arrival of voices, so the first test settles it and the later
 * ones go straight to the list. Each case there pairs a device's voices with a language and a
 * gender.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { fetchVoices, findVoice } from './deviceVoices'

// First, since a page asks for voices once.
test('the first tap says something unheard, so that phones let replies be said later', () => {
  // One voice is enough for the list to count as loaded, so no timer is started.
  const speech = { getVoices: () => [{}], speak: vi.fn() }
  vi.stubGlobal('speechSynthesis', speech)
  // Object can stand in for the utterance, since it can be called with new and takes the volume.
  vi.stubGlobal('SpeechSynthesisUtterance', Object)
  let tap = () => {}
  vi.stubGlobal('addEventListener', (_: 'click', listener: () => void) => (tap = listener))
  onTestFinished(() => void vi.unstubAllGlobals())
  void fetchVoices()
  expect(speech.speak).not.toHaveBeenCalled()
  tap()
  expect(speech.speak).toHaveBeenCalledWith(expect.objectContaining({ volume: 0 }))
})

const mac = [
  ['Albert', 'en-US'],
  ['Bad News', 'en-US'],
  ['Daniel', 'en-GB'],
  ['Kyoko', 'ja-JP'],
  ['Samantha', 'en-US'],
  ['Sinji', 'zh-HK'],
  ['Tingting', 'zh-CN'],
  ['Meijia', 'zh-TW'],
]
const android = [
  ['English United Kingdom', 'en_GB'],
  ['English United States', 'en_US'],
  ['Chinese China', 'zh_CN'],
  ['Cantonese', 'yue_HK'],
]
const linux = [
  ['Afrikaans espeak-ng', 'af'],
  ['Chinese (Cantonese) espeak-ng', 'yue'],
  ['Chinese (Mandarin) espeak-ng', 'cmn'],
  ['English (America)+Demonic espeak-ng', 'en-US'],
]
const firefoxOnLinux = ['+Robosoft8', '+whisper', '+male2', '+female3'].map((variant) => [
  `English (America)${variant}`,
  'en-US',
])

// On the Mac, a male en-US voice is Daniel with 8 + 4 = 12, though his region is British; Samantha
// gets 4 + 2 = 6. For neutral the 8 falls away, and her 6 beats his 4.
test.each([
  [mac, 'en-US', 'female', 'Samantha'],
  [mac, 'en-US', 'male', 'Daniel'],
  [mac, 'en-US', 'neutral', 'Samantha'],
  [mac, 'zh-CN', 'female', 'Tingting'],
  [mac, 'zh-TW', 'female', 'Meijia'],
  [mac, 'ko-KR', 'female', undefined],
  [android, 'en-US', 'male', 'English United States'],
  [android, 'zh-TW', 'female', 'Chinese China'],
  [linux, 'zh-CN', 'male', 'Chinese (Mandarin) espeak-ng'],
  [linux, 'ja-JP', 'male', undefined],
  [firefoxOnLinux, 'en-US', 'female', 'English (America)+female3'],
  [firefoxOnLinux, 'en-US', 'male', 'English (America)+male2'],
])('of %j, %s by a %s voice is read by %s', async (device, lang, gender, name) => {
  // Firefox's voices pass as local by their voiceURI alone.
  const voices = device.map(([name, lang]) => ({
    name,
    lang,
    localService: device !== firefoxOnLinux,
    voiceURI: `urn:moz-tts:speechd:${name}`,
  }))
  // It stands first and has the wanted language and a known name, so it would win many cases if
  // voices from the network weren't dropped before the sorting.
  const ofStrangers = { name: 'Samantha', lang, localService: false, voiceURI: 'Samantha' }
  vi.stubGlobal('speechSynthesis', { getVoices: () => [ofStrangers, ...voices] })
  onTestFinished(() => void vi.unstubAllGlobals())
  const voice = await findVoice({ text: '', lang, gender, pitch: 1, speed: 1 })
  expect(voice?.name).toBe(name)
})
