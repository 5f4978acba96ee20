import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { afterLostAnswer } from '@/api/afterLostAnswer'
import { createOnce } from '@/api/createOnce'
import { load } from '@/api/load'
import { outcomeOf, post } from '@/api/post'
import { uploadFile } from '@/api/upload'
import type { Gender, VoiceItem } from '@/chat/settings'
import { isSame } from '@/ui/drafts/draftContent'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/voice/square': { voices?: VoiceItem[] }
    'POST /ai/character/voice/preview': { url?: string }
  }
}

declare module '@/platform/events' {
  interface PageEvents {
    /** A voice from the library, for whoever chooses one. */
    selectVoice: VoiceItem
    /** The user's own voices are others now. */
    refreshVoiceList: undefined
  }
}

export interface VoiceForm {
  voiceName: string
  gender: Gender
  description: string
}

const pageSize = 20

/** What the library can be narrowed to or sorted by, one at a time. */
export const filters = {
  all: { gender: '', sortBy: 'popular' },
  female: { gender: 'female', sortBy: 'popular' },
  male: { gender: 'male', sortBy: 'popular' },
  popular: { gender: '', sortBy: 'popular' },
  newest: { gender: '', sortBy: 'newest' },
}
export type VoiceFilter = keyof typeof filters

export async function loadLibrary(filter: VoiceFilter, pageNum: number) {
  const { voices = [] } = await load(requestUrl.voiceSquare, {
    pageNum,
    pageSize,
    ...filters[filter],
  })
  return { rows: voices, more: voices.length >= pageSize }
}

/** The address of a sample, if the voice has one. */
export async function findSample(voiceId: string) {
  const answer = await http.post(requestUrl.voicePreview, { data: { voiceId }, background: true })
  return answer.statusCode === 200 ? answer.data.url : undefined
}

export const likeVoice = ({ voiceId, isLiked }: VoiceItem) =>
  post(isLiked ? requestUrl.voiceUnlike : requestUrl.voiceLike, { voiceId })

export const changeVoice = (voiceId: string, form: VoiceForm) =>
  change(requestUrl.voiceUpdate, { voiceId, ...form }, (voice) => {
    const { voiceName = '', gender, description = '' } = voice ?? {}
    return isSame({ voiceName, gender, description }, { ...form, voiceName: form.voiceName.trim() })
  })

export const requestPublish = (voiceId: string) =>
  change(requestUrl.voiceRequestPublish, { voiceId }, (voice) =>
    ['waitReview', 'public'].includes(voice?.visibility ?? ''),
  )

export const deleteVoice = (voiceId: string) =>
  change(requestUrl.voiceDelete, { voiceId }, (voice) => !voice)

/** Without an answer the change may have come through: `holds` tells it by the voice as it is now. */
async function change(
  url: string,
  data: { voiceId: string },
  holds: (voice: VoiceItem | undefined) => boolean,
) {
  return afterLostAnswer(await post(url, data), async () => {
    const voices = await loadOwnVoices()
    return holds(voices.find(({ voiceId }) => voiceId === data.voiceId))
  })
}

/** The voices that the user has made. */
export const loadOwnVoices = async () => (await load(requestUrl.voiceList)).customVoices ?? []

type NewVoice = VoiceForm & { audio: File; visibility: 'private' | 'public' }

export const sendVoice = createOnce(
  ({ audio, ...formData }: NewVoice) =>
    outcomeOf<{ voiceId?: string }>(
      uploadFile(requestUrl.voiceUpload, { file: audio, name: 'audio', formData }),
    ),
  async ({ voiceName }) => {
    const alike = (await loadOwnVoices()).filter((voice) => voice.voiceName === voiceName)
    return alike.map(({ voiceId }) => ({ voiceId }))
  },
)
