import type { Gender, VoiceItem } from '@/chat/settings'

const preset = (voiceName: string, gender: Gender, isMemberOnly = false): VoiceItem => ({
  voiceId: `preset-${voiceName.toLowerCase()}`,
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
]

/** Everybody may use it. */
export const usualVoice = (gender: Gender = 'female'): string =>
  presetVoices.find((voice) => voice.gender === gender && !voice.isMemberOnly)!.voiceId
