/*
 * Lets an account make a voice of a recording, change it, share it to the library and delete it.
 * Names and descriptions pass through `checked` on upload and on update. Whatever touches an
 * existing voice starts with `requireOwnVoice`, so an unknown or foreign one fails before anything
 * changes. Sharing works the same at upload and later: `handedIn` makes the voice public at once.
 */
import { randomUUID } from 'node:crypto'
import type {} from '@/studio/voices/client'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { file, oneOf, text } from '../../frame/fields'
import { requireRoom } from '../../frame/room'
import { picturesIn } from '../../uploads/keepPictures'
import { keepUpload, uploads } from '../../uploads/upload'
import { requireAnyRole } from '../../roles/access'
import { allRoles } from '../../roles/listedRole'
import { putRole } from '../../roles/role'
import { usualVoice } from './presets'
import { notPrivate, noVoiceName } from './texts'
import { requireOwnVoice, voices } from './voice'

const longestName = 30
const longestDescription = 200

const about = {
  voiceName: text,
  gender: oneOf(['female', 'male', 'neutral']),
  description: text,
}

/**
 * A name is refused when it is blank or too long after trimming: 30 characters pass, 31 fail. A
 * long description is cut to 200 without a word. Other fields pass through as they are.
 */
function checked<Fields extends { voiceName: string; description: string }>(fields: Fields) {
  const voiceName = fields.voiceName.trim()
  if (!voiceName || voiceName.length > longestName) fail(400, noVoiceName)
  return { ...fields, voiceName, description: fields.description.slice(0, longestDescription) }
}

/**
 * A function, so that each sharing gets its own time; the library sorts its newest voices by it.
 */
const handedIn = () => ({
  visibility: 'public' as const,
  handedInAt: new Date().toISOString(),
})

const upload = endpoint(
  'POST',
  '/ai/character/voice/upload',
  {
    account: 'required',
    fields: { audio: file, ...about, visibility: oneOf(['private', 'public']) },
  },
  async ({ fields: { audio, visibility, ...sent }, ...call }) => {
    // Name and room are checked before the recording is kept, so a request refused for either
    // leaves no file behind.
    const fields = checked(sent)
    requireRoom(call.store, voices, call.account.accountId)
    const sample = await keepUpload(call, audio, 'audio')
    call.store.put(voices, {
      ...fields,
      ...(visibility === 'public' ? handedIn() : { visibility }),
      voiceId: randomUUID(),
      accountId: call.account.accountId,
      sample,
      useCount: 0,
      createTime: new Date().toISOString(),
    })
  },
)

const update = endpoint(
  'POST',
  '/ai/character/voice/update',
  { account: 'required', fields: { voiceId: text, ...about } },
  ({ fields: { voiceId, ...sent }, ...call }) => {
    const voice = requireOwnVoice(call, voiceId)
    // Only the sent texts and the gender are replaced. Recording, use count and visibility stay,
    // so a public voice remains public.
    call.store.put(voices, { ...voice, ...checked(sent) })
  },
)

const requestPublish = endpoint(
  'POST',
  '/ai/character/voice/request-publish',
  { account: 'required', fields: { voiceId: text } },
  ({ fields: { voiceId }, ...call }) => {
    const voice = requireOwnVoice(call, voiceId)
    // Without this, a public voice could be handed in again, and its new time would bring it to
    // the front of the newest.
    if (voice.visibility !== 'private') fail(409, notPrivate)
    call.store.put(voices, { ...voice, ...handedIn() })
  },
)

/** Its recording and its likes go with it, and whoever spoke with it gets a usual one. */
const remove = endpoint(
  'POST',
  '/ai/character/voice/delete',
  { account: 'evenBanned', fields: { voiceId: text } },
  ({ fields: { voiceId }, ...call }) => {
    const { store } = call
    const voice = requireOwnVoice(call, voiceId)
    // The first preset of the same gender that isn't for members only: `preset-cedar` for a male
    // voice, `preset-sol` for a neutral one.
    const roleSpeech = usualVoice(voice.gender)
    // Roles, voice and recording change together, so that a failure halfway leaves no role
    // speaking with a deleted voice.
    store.transaction(() => {
      for (const { characterRoleId, shown } of allRoles(store))
        if (shown.roleSpeech === voice.voiceId)
          putRole(store, { ...requireAnyRole(store, characterRoleId), roleSpeech })
      store.forget(voices, voice.voiceId)
      // Whatever its texts name, and in an older build its sample, may be somebody else's.
      for (const fileId of picturesIn({ sample: voice.sample }))
        if (store.ownerOf(uploads, fileId) === voice.accountId) store.delete(uploads, fileId)
    })
  },
)

export const ownVoiceEndpoints = [upload, update, requestPublish, remove]
