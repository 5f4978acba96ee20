/*
 * Tests the notepad, the directives and the shared templates through their endpoints, as an app
 * would call them. Each test begins with `signedIn`, which opens a new client, signs in and starts
 * a conversation. Where access matters, a second account signs in on the same client, and the
 * helpers that were made before then act for that account.
 */
import { expect, test } from 'vitest'
import { testClient } from '../../testing/testClient'

const folder = '/ai/character'

/**
 * Returns the owner as well, so that a test can switch back to this account with `client.use`
 * after another has signed in.
 */
async function signedIn(email = 'ann@example.com') {
  const client = testClient()
  const owner = await client.signIn(email)
  const { data } = await client.post(`${folder}/conversation/start`, { roleId: 'mei-lantern' })
  return { client, owner, conversationId: data.conversationId as string }
}

test('a notebook holds 10000 characters, however many units they take', async () => {
  const { client, conversationId } = await signedIn()
  const save = (content: string) =>
    client.post(`${folder}/conversation/notepad/save`, { conversationId, content })
  // Each of these emoji takes two UTF-16 units, so the text has a `length` of 20000 and passes
  // only if code points are counted.
  expect((await save('😀'.repeat(10_000))).status).toBe(200)
  expect((await save('a'.repeat(10_001))).data.errorCode).toBe('NOTEPAD_TOO_LONG')

  // The same helper now posts as another account, for which the conversation must look as if it
  // did not exist.
  await client.signIn('ben@example.com')
  expect((await save('mine')).status).toBe(404)
})

test('a notebook that another device has changed is not written over', async () => {
  const { client, conversationId } = await signedIn()
  const save = (content: string, before?: string) =>
    client.post(`${folder}/conversation/notepad/save`, { conversationId, content, before })
  // An empty `before` matches a notebook that was never saved, since a missing record is read as
  // empty content.
  expect((await save('Mei likes tea.', '')).status).toBe(200)
  expect(await save('Mei likes rain.', '')).toMatchObject({
    status: 409,
    data: { errorCode: 'NOTEPAD_CHANGED', content: 'Mei likes tea.' },
  })
  // The answer was lost, and the app saves the same again.
  expect((await save('Mei likes tea.', '')).status).toBe(200)
  // Here `before` names what is stored, so the new text may replace it.
  expect((await save('Mei likes rain.', 'Mei likes tea.')).status).toBe(200)
  // Without `before` there is nothing to compare, and the save goes through whatever is stored.
  expect((await save('An older app.')).status).toBe(200)
})

test('instructions: every change answers the whole list, a refusal its code', async () => {
  const { client, conversationId } = await signedIn()
  const change = async (how: string, fields: object) =>
    (
      await client.post(`${folder}/conversation/userDirective/${how}`, {
        conversationId,
        ...fields,
      })
    ).data
  // The id is made by the server, so the test takes it from the answer to use it in the update and
  // the delete.
  const [{ sourceId }] = (await change('add', { text: 'Rhyme' })).list
  expect((await change('update', { sourceId, text: 'Sing' })).list).toMatchObject([
    { text: 'Sing' },
  ])
  expect((await change('add', { text: '<b>' })).error).toBe('DIRECTIVE_INVALID_CHARS')
  expect((await change('delete', { sourceId })).list).toEqual([])
  // The list is empty again after the delete, so exactly ten fit and the eleventh is refused.
  for (let count = 0; count < 10; count++) await change('add', { text: 'More' })
  expect((await change('add', { text: 'More' })).error).toBe('DIRECTIVE_LIMIT_REACHED')
})

test('a shared template can be copied until its owner stops sharing', async () => {
  const { client, owner } = await signedIn()
  const templates = async () => (await client.get(`${folder}/notepad/templates`)).data.list
  await client.post(`${folder}/notepad/template/save`, { title: 'Cast', content: 'Mei, Bai' })
  const [{ templateId, contentRunes }] = await templates()
  // "Mei, Bai" has 8 code points, with the comma and the space.
  expect(contentRunes).toBe(8)
  const share = async () =>
    (await client.post(`${folder}/notepad/template/share`, { templateId })).data.code
  const code = await share()
  // Sharing again while a code is active must answer the same code, not make a second one.
  expect(await share()).toBe(code)

  const ben = await client.signIn('ben@example.com')
  const copy = () => client.post(`${folder}/share/import`, { code })
  // Having the code does not open the template itself to another account, nor let that account
  // revoke the code.
  expect((await client.get(`${folder}/notepad/template?templateId=${templateId}`)).status).toBe(404)
  const revoke = () => client.post(`${folder}/notepad/template/share/revoke`, { code })
  expect((await revoke()).status).toBe(404)
  expect((await copy()).status).toBe(200)
  // Ben now has a template of his own; the list shows only those of the account that asks.
  expect(await templates()).toMatchObject([{ title: 'Cast' }])

  client.use(owner.accountId, owner.accountToken)
  await revoke()
  client.use(ben.accountId, ben.accountToken)
  // The import that worked before the revocation is now refused, with the reason the app shows.
  expect((await copy()).data.messageKey).toBe('shareCode.errRevoked')
})
