import type { Gender, VoiceItem } from '@/chat/settings'

/** As far apart as devices let them be that have one voice for a language. 1 is that voice’s own. */
export const pitches = {
  'preset-onyx': 0.5,
  'preset-cedar': 0.6,
  'preset-marlow': 0.75,
  'preset-vesper': 0.85,
  'preset-quill': 0.95,
  'preset-amber': 1.05,
  'preset-sol': 1.15,
  'preset-iris': 1.3,
  'preset-wren': 1.4,
}
export type PresetId = keyof typeof pitches

const preset = <Name extends string>(voiceName: Name, gender: Gender, isMemberOnly = false) => ({
  voiceId: `preset-${voiceName.toLowerCase() as Lowercase<Name>}` as const,
  voiceName,
  gender,
  isMemberOnly,
})

/** The voices of the service itself. */
export const presetVoices = [
  preset('Amber', 'female'),
  preset('Cedar', 'male'),
  preset('Iris', 'female'),
  preset('Marlow', 'male'),
  preset('Sol', 'neutral'),
  preset('Wren', 'female'),
  preset('Onyx', 'male', true),
  preset('Vesper', 'female', true),
  preset('Quill', 'neutral', true),
] satisfies (VoiceItem & { voiceId: PresetId })[]

/** Everybody may use it. */
export const usualVoice = (gender: Gender = 'female'): PresetId =>
  presetVoices.find((voice) => voice.gender === gender && !voice.isMemberOnly)!.voiceId

/** Who speaks for a voice. No voice is made after a recording: a preset of its gender stands in. */
export function speakerOf(voiceId: string, gender: Gender = 'female') {
  const alike = presetVoices.filter((voice) => voice.gender === gender)
  const standIn = alike[sumOf(voiceId) % alike.length]!
  return presetVoices.find((voice) => voice.voiceId === voiceId) ?? standIn
}

/** A number that stays with a voice. */
export const sumOf = (voiceId: string) =>
  [...voiceId].reduce((sum, sign) => sum + sign.codePointAt(0)!, 0)
