import type { Gender, VoiceItem } from '@/chat/settings'
import type { Account } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { rolesOf } from '../../roles/groups'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { presetVoices } from './presets'
import { noVoice, notYourVoice } from './texts'

/** A voice that somebody made of a recording. */
export interface Voice {
  /** A UUID: by that the app tells it from the voices of old. */
  voiceId: string
  accountId: string
  voiceName: string
  gender: Gender
  description: string
  visibility: 'private' | 'waitReview' | 'public' | 'rejected'
  /** Address of the recording; those of this service start with "/". */
  sample?: string
  /** How often something was spoken in it. */
  useCount: number
  createTime: string
  /** When its owner last shared it to the library. */
  handedInAt?: string
}

export const voices = defineKind<Voice>({
  name: 'voice',
  id: ({ voiceId }) => voiceId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createTime }) => Date.parse(createTime),
})

/** Whether it is in the library. An older version had those wait that somebody shared. */
export const isPublic = ({ visibility }: Voice) =>
  visibility === 'public' || visibility === 'waitReview'

interface VoiceLike {
  voiceId: string
  accountId: string
}

export const likeId = ({ accountId, voiceId }: VoiceLike) => `${accountId}/${voiceId}`

export const voiceLikes = defineKind<VoiceLike>({
  name: 'voiceLike',
  id: likeId,
  owner: { kind: 'voice', id: ({ voiceId }) => voiceId },
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  countsFor: ({ voiceId }) => [voiceId],
})

/** What a reader of the library is told of a voice. */
export function voiceFor({ store, account }: Asker, voice: Voice): VoiceItem {
  const { voiceId, voiceName, gender, description, useCount } = voice
  const visibility = isPublic(voice) ? 'public' : voice.visibility
  const likeCount = store.count(voiceLikes, voiceId)
  const isLiked = !!account && !!store.get(voiceLikes, likeId({ ...account, voiceId }))
  return { voiceId, voiceName, gender, description, visibility, useCount, likeCount, isLiked }
}

export function requireOwnVoice({ store, account }: Asker<Account>, voiceId: string): Voice {
  const voice = store.get(voices, voiceId) ?? fail(404, noVoice)
  return voice.accountId === account.accountId ? voice : fail(403, notYourVoice)
}

/** The roles of its owner that speak with it. */
export const speakersOf = (store: Store, { accountId, voiceId }: Voice) =>
  rolesOf(store, accountId).filter(({ shown }) => shown.roleSpeech === voiceId)

type Reader = Pick<Asker, 'store' | 'account'>

/** A voice that isn't public is heard by its owner, and by all who talk with a role of theirs. */
const isOpenTo = (voice: Voice, { store, account }: Reader) =>
  isPublic(voice) || voice.accountId === account?.accountId || speakersOf(store, voice).length > 0

export function requireAudibleVoice(reader: Asker, voiceId: string): Voice {
  const voice = reader.store.get(voices, voiceId) ?? fail(404, noVoice)
  return isOpenTo(voice, reader) ? voice : fail(403, notYourVoice)
}

/** Made by somebody; all others are the service's own. */
export const isFromLibrary = (voice: string) =>
  /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(voice)

/** Whether this reader can have something spoken in the voice. */
export function isAudible(reader: Reader, voiceId: string): boolean {
  if (!isFromLibrary(voiceId)) return true
  const voice = reader.store.get(voices, voiceId.toLowerCase())
  return !!voice && isOpenTo(voice, reader)
}

/** What its readers call a voice; empty for one that they may not hear, or that nobody knows. */
export function voiceNameOf(reader: Reader, voiceId = ''): string {
  const preset = presetVoices.find((voice) => voice.voiceId === voiceId)
  if (preset || !isFromLibrary(voiceId)) return preset?.voiceName ?? ''
  const voice = reader.store.get(voices, voiceId.toLowerCase())
  return voice && isOpenTo(voice, reader) ? voice.voiceName : ''
}
