/*
 * Lets readers list the presets beside their own voices, browse the public ones, hear a sample and
 * give or take back a like. Handlers that name a single voice go through `requireAudibleVoice`
 * first, which fails with 404 for an unknown voice and 403 for one closed to the reader. Browsing
 * filters and sorts short entries and fetches full voices only for the page asked for.
 */
import type {} from '@/studio/voices/client'
import { pageOf, paging } from '../../frame/paging'
import { endpoint } from '../../frame/endpoint'
import { oneOf, text } from '../../frame/fields'
import { outline } from '../../store/outline'
import { soundOf } from '../speech/soundOf'
import { presetVoices } from './presets'
import { greeting } from './texts'
import {
  isPublic,
  likeId,
  requireAudibleVoice,
  speakersOf,
  voiceFor,
  voiceLikes,
  voices,
} from './voice'

const list = endpoint('GET', '/ai/character/voice/list', {}, (reader) => {
  const { store, account } = reader
  const own = account ? store.list(voices, { owner: account.accountId }) : []
  const customVoices = own.map((voice) => ({
    ...voiceFor(reader, voice),
    roleCount: speakersOf(store, voice).length,
  }))
  return { presetVoices, customVoices }
})

/** Voices of roles that were made before there were presets. */
const olderList = endpoint('GET', '/ai/character/role/speechList', {}, () => ({
  speechList: [
    { value: '1', text: 'Amber' },
    { value: '2', text: 'Cedar' },
  ],
}))

/**
 * `popular` and `newest` are named like the values of `sortBy`, which picks the number to sort by.
 * A voice without `handedInAt` counts from its creation.
 */
const shared = outline(voices, (voice) => {
  const { voiceId, gender, useCount, handedInAt, createTime } = voice
  if (!isPublic(voice)) return undefined
  return { voiceId, gender, popular: useCount, newest: Date.parse(handedInAt ?? createTime) }
})

const square = endpoint(
  'GET',
  '/ai/character/voice/square',
  {
    fields: {
      ...paging,
      gender: oneOf(['', 'female', 'male']),
      sortBy: oneOf(['popular', 'newest']),
    },
  },
  ({ fields: { gender, sortBy, ...page }, ...reader }) => {
    const { store } = reader
    // An empty gender lets all through, neutral ones included. `filter` also makes a new array,
    // which matters because the sort below works in place and would otherwise reorder what
    // `shared` returned.
    const found = shared(store).filter((voice) => !gender || voice.gender === gender)
    found.sort((one, other) => other[sortBy] - one[sortBy])
    // A voice that the store doesn't have is dropped here, so a page may be shorter than asked.
    const open = pageOf(found, page).page.flatMap(({ voiceId }) => store.get(voices, voiceId) ?? [])
    return { voices: open.map((voice) => voiceFor(reader, voice)) }
  },
)

/** The recording itself, where there is one. */
const preview = endpoint(
  'POST',
  '/ai/character/voice/preview',
  { fields: { voiceId: text } },
  async ({ fields: { voiceId }, ...reader }) => {
    // Checked before anything is spoken. A sample is a path of this service, so it needs the
    // origin in front.
    const { sample } = requireAudibleVoice(reader, voiceId)
    if (sample) return { url: reader.origin + sample }
    return { url: await soundOf(reader, { text: greeting[reader.language], voice: voiceId }) }
  },
)

/** Liking twice is liking once. */
const setLike = (
  path: '/ai/character/voice/like' | '/ai/character/voice/unlike',
  isLiked: boolean,
) =>
  endpoint(
    'POST',
    path,
    { account: isLiked ? 'required' : 'evenBanned', fields: { voiceId: text } },
    ({ fields: { voiceId }, ...reader }) => {
      const { store, account } = reader
      requireAudibleVoice(reader, voiceId)
      // Account and voice together are the id, so a second like overwrites the first, and taking
      // it back needs no search.
      const like = { accountId: account.accountId, voiceId }
      if (isLiked) store.put(voiceLikes, like)
      else store.delete(voiceLikes, likeId(like))
    },
  )

export const sharedVoiceEndpoints = [
  list,
  olderList,
  square,
  preview,
  setLike('/ai/character/voice/like', true),
  setLike('/ai/character/voice/unlike', false),
]
