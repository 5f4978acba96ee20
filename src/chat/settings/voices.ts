import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'

export type Gender = 'female' | 'male' | 'neutral'

/** A voice that reads aloud what a role says. */
export interface VoiceItem {
  voiceId: string
  voiceName: string
  gender?: Gender
  description?: string
  /** Of the service's own voices: only members may choose it. */
  isMemberOnly?: boolean
  /** Of the user's own voices: who else may use it. */
  visibility?: 'private' | 'waitReview' | 'public' | 'rejected'
  useCount?: number
  likeCount?: number
  /** Of the user's own voices: how many of their characters speak with it. */
  roleCount?: number
  isLiked?: boolean
}

interface Voices {
  presetVoices: VoiceItem[]
  /** Those that the user made. Absent where only the older voices are known. */
  customVoices?: VoiceItem[]
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/voice/list': Partial<Voices>
    'GET /ai/character/role/speechList': {
      speechList?: { value: string | number; text: string; isMember?: boolean }[]
    }
  }
}

/** What the choice of a voice tells the page that asked for one; older ones go by `value`. */
interface VoiceAnswer {
  roleSpeech?: string
  value?: string
  text?: string
  voiceName?: string
  speechSpeed?: number
}

declare module '@/platform/events' {
  interface PageEvents {
    roleAudio: VoiceAnswer
  }
}

interface RoleVoice {
  roleSpeech: string
  /** Its name. */
  roleSpeechDesc?: string
  speechSpeed: number
}

/** What a form takes of an answer. A name that only the form knows stays. */
export function takeVoice(form: RoleVoice, answer: VoiceAnswer): RoleVoice {
  const roleSpeech = answer.roleSpeech || answer.value || ''
  const known = roleSpeech === form.roleSpeech ? form.roleSpeechDesc : ''
  return {
    roleSpeech,
    roleSpeechDesc: answer.text || answer.voiceName || known,
    speechSpeed: answer.speechSpeed || form.speechSpeed,
  }
}

/** The voices to choose from. Where there are no presets, those serve that were there before. */
export async function loadVoices(): Promise<Voices> {
  const { presetVoices = [], customVoices = [] } = await load(requestUrl.voiceList).catch(
    (): Partial<Voices> => ({}),
  )
  return presetVoices.length ? { presetVoices, customVoices } : loadOlderVoices()
}

async function loadOlderVoices(): Promise<Voices> {
  const { speechList = [] } = await load(requestUrl.speechList)
  return {
    presetVoices: speechList.map(({ value, text, isMember }) => ({
      voiceId: String(value),
      voiceName: text,
      isMemberOnly: isMember,
      gender: 'neutral',
    })),
  }
}

/** The name of a voice; undefined when nobody knows it. */
export async function findVoiceName(id: string): Promise<string | undefined> {
  const { presetVoices, customVoices = [] } = await loadVoices()
  return [...customVoices, ...presetVoices].find(({ voiceId }) => voiceId === id)?.voiceName
}
