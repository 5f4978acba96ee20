/*
 * Sends requests for recorded and ready-made voices through an in-process client and checks both
 * the answers and what the store holds afterwards. A voice is made by uploading a form with a
 * recording; later requests pass its id on to preview, speech, publishing or deletion. client.get
 * and client.post act for the account that last signed in or was chosen with client.use, while
 * upload takes its session as an argument. Where a test needs a state from elsewhere, such as an
 * old record or a second account's file, it writes that straight into the store.
 */
import { expect, test } from 'vitest'
import { roles } from '../../roles/role'
import { appHeaders, testClient } from '../../testing/testClient'
import { uploads } from '../../uploads/upload'
import { voices } from './voice'

/**
 * The first 16 bytes of a WAV file, without any sound. The File below is given no type, so the
 * audio/wav expected later has to come from these bytes or from the file's name.
 */
const wav = Buffer.from('RIFF\x24\x00\x00\x00WAVEfmt ', 'latin1')

/**
 * Later spreads win: fields replace the default form values, and more can replace any header, even
 * one of the session. An empty session sends the request without an account.
 */
async function upload(
  { app }: ReturnType<typeof testClient>,
  session: object,
  fields: Record<string, string> = {},
  more: Record<string, string> = {},
) {
  const form = new FormData()
  form.append('audio', new File([wav], 'me.wav'))
  // The blanks around the name are deliberate: the first test expects it back as Ann.
  const sent = { voiceName: ' Ann ', gender: 'female', description: '', visibility: 'private' }
  for (const [name, value] of Object.entries({ ...sent, ...fields })) form.append(name, value)
  const headers = { ...appHeaders(), ...session, ...more }
  return app.request('/ai/character/voice/upload', { method: 'POST', headers, body: form })
}

const ownVoices = async (client: ReturnType<typeof testClient>) =>
  (await client.get('/ai/character/voice/list')).data.customVoices

test('a recording becomes a voice of its owner, which only its owner changes and shares', async () => {
  const client = testClient()
  expect((await upload(client, {})).status).toBe(401)
  const ann = await client.signIn('ann@example.com')
  // A name of blanks has nothing left once it is trimmed, so it is refused; a description that is
  // too long is cut instead, here from 201 letters to 200.
  expect((await upload(client, ann, { voiceName: ' ' })).status).toBe(400)
  await upload(client, ann, { description: 'a'.repeat(201) })
  const [voice] = await ownVoices(client)
  expect(voice).toMatchObject({
    voiceName: 'Ann',
    description: 'a'.repeat(200),
    visibility: 'private',
  })
  const { voiceId } = voice
  const speech = { text: 'Hello', voiceId }
  const { url } = (await client.post('/ai/character/voice/preview', { voiceId })).data
  expect((await client.get(new URL(url).pathname)).header.get('content-type')).toBe('audio/wav')

  // From here on the client acts for Ben, while voiceId is still Ann's.
  await client.signIn('ben@example.com')
  const form = { voiceId, voiceName: 'Ben', gender: 'male', description: '' }
  // The path stands beside the status in the comparison, so a failure names the endpoint that let
  // Ben in.
  for (const [path, body] of [
    ['voice/update', form],
    ['voice/request-publish', { voiceId }],
    ['voice/delete', { voiceId }],
    ['voice/preview', { voiceId }],
    ['voice/like', { voiceId }],
  ] as const)
    expect([path, (await client.post(`/ai/character/${path}`, body)).status]).toEqual([path, 403])

  // The text stays the same, so equal addresses mean that the same voice spoke.
  const spoken = async (voice: string) =>
    (await client.post('/ai/character/tts/v2', { ...speech, voiceId: voice })).data.url
  // Whoever may not hear it hears a usual one.
  expect(await spoken(voiceId)).toBe(await spoken('preset-amber'))
  client.use(ann.accountId, ann.accountToken)
  expect(await spoken(voiceId)).not.toBe(await spoken('preset-amber'))
  const recorded = client.store.get(voices, voiceId)!
  // Dated back to 2020, the voice can't owe its first place under newest to the upload a moment
  // ago; being published has to count.
  client.store.put(voices, { ...recorded, createTime: '2020-01-01T00:00:00Z' })
  await client.post('/ai/character/voice/request-publish', { voiceId })
  // One use is Ann's own speech. Neither the preview nor Ben's attempt, which was spoken by
  // preset-amber, has counted.
  expect(await ownVoices(client)).toMatchObject([{ visibility: 'public', useCount: 1 }])
  const newest = '/ai/character/voice/square?pageNum=1&pageSize=1&gender=&sortBy=newest'
  const others = async () => (await client.get(newest)).data.voices[0].voiceId
  expect(await others()).toBe(voiceId)
  // So it was stored by an older version.
  client.store.put(voices, { ...client.store.get(voices, voiceId)!, visibility: 'waitReview' })
  expect(await ownVoices(client)).toMatchObject([{ visibility: 'public' }])
  // An address in its words may be that of somebody else’s file.
  const [recording] = client.store.list(uploads)
  // A copy under a second id, so the store now holds two uploads. Deleting the voice must remove
  // Ann's recording and leave this one, although the description names it.
  client.store.put(uploads, { ...recording!, fileId: 'other' })
  const description = '/uploads/other'
  await client.post('/ai/character/voice/update', { ...form, description })
  await client.post('/ai/character/voice/delete', { voiceId })
  expect(await ownVoices(client)).toEqual([])
  expect(client.store.list(uploads).map(({ fileId }) => fileId)).toEqual(['other'])
})

// Both cases try to bring the path of Ben's file into the address of Ann's sample: one through the
// host sent with the upload, the other through the stored value itself.
test.each([
  ['a header', { 'x-forwarded-host': 'x/uploads/bens' }, undefined],
  ['what an older build has stored', {}, '/uploads/bens/uploads/anns'],
])('no file of somebody else goes with a voice because of %s', async (_, header, sample) => {
  const client = testClient()
  const ann = await client.signIn('ann@example.com')
  await upload(client, ann, {}, header)
  const [recording] = client.store.list(uploads)
  client.store.put(uploads, { ...recording!, fileId: 'bens', accountId: '1001' })
  const [{ voiceId }] = await ownVoices(client)
  const voice = client.store.get(voices, voiceId)!
  // Without a sample in the table, the one that the upload made under the odd header stays.
  client.store.put(voices, { ...voice, sample: sample ?? voice.sample })
  await client.post('/ai/character/voice/delete', { voiceId })
  expect(client.store.has(uploads, 'bens')).toBe(true)
})

test('whoever spoke with a deleted voice gets a usual one', async () => {
  const client = testClient()
  const ann = await client.signIn('ann@example.com')
  await upload(client, ann, { gender: 'male' })
  const [{ voiceId }] = await ownVoices(client)
  // The first role becomes Ann's, the second keeps its owner but speaks with her voice, and the
  // third is left alone for comparison.
  const [own, others, third] = client.store.list(roles)
  const { accountId } = ann
  client.store.put(roles, { ...own!, accountId, roleSpeech: voiceId })
  client.store.put(roles, { ...others!, roleSpeech: voiceId })
  // Two roles speak with the voice, but the count covers Ann's own.
  expect(await ownVoices(client)).toMatchObject([{ voiceId, roleCount: 1 }])
  const address = `/ai/character/role/detail?roleId=${own!.characterRoleId}`
  expect((await client.get(address)).data).toMatchObject({ roleSpeechDesc: 'Ann' })
  await client.post('/ai/character/voice/delete', { voiceId })
  const speechOf = (role = own!) => client.store.get(roles, role.characterRoleId)!.roleSpeech
  // The substitute follows the gender of the deleted voice: preset-cedar for this male one, where
  // the female one above gave way to preset-amber.
  expect([speechOf(own), speechOf(others)]).toEqual(['preset-cedar', 'preset-cedar'])
  expect(speechOf(third)).toBe(third!.roleSpeech)
  expect((await client.post('/ai/character/tts/v2', { text: 'Hello', voiceId })).status).toBe(200)
})

test('the library is filtered, sorted and liked', async () => {
  const client = testClient()
  await client.signIn('ann@example.com')
  const list = async (gender: string, sortBy: string) => {
    const query = new URLSearchParams({ pageNum: '1', pageSize: '20', gender, sortBy })
    return (await client.get(`/ai/character/voice/square?${query}`)).data.voices
  }
  const women = await list('female', 'popular')
  expect(new Set(women.map(({ gender }: { gender: string }) => gender))).toEqual(
    new Set(['female']),
  )
  // The second of the newest is used, so that its first place under popular can't come from the
  // order by date.
  const used = (await list('', 'newest'))[1].voiceId
  await client.post('/ai/character/tts/v2', { text: 'Hello', voiceId: used })
  const [most] = await list('', 'popular')
  expect(most).toMatchObject({ voiceId: used, useCount: 1 })
  expect((await list('', 'newest'))[0].voiceId).not.toBe(most.voiceId)

  const { voiceId, likeCount } = most
  // A second tap must not count again: two likes by one account raise likeCount by 1, and one
  // unlike brings it back.
  for (let tap = 0; tap < 2; tap++) await client.post('/ai/character/voice/like', { voiceId })
  expect((await list('', 'popular'))[0]).toMatchObject({ isLiked: true, likeCount: likeCount + 1 })
  await client.post('/ai/character/voice/unlike', { voiceId })
  expect((await list('', 'popular'))[0]).toMatchObject({ isLiked: false, likeCount })
})
