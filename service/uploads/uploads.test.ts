import { expect, test } from 'vitest'
import { appHeaders, testClient } from '../testing/testClient'

const png = Buffer.from('\x89PNG\r\n\x1a\n and more', 'latin1')

async function send(client: ReturnType<typeof testClient>, content: BlobPart, session: object) {
  const form = new FormData()
  form.append('image', new File([content], 'picture.png', { type: 'image/png' }))
  const answer = await client.app.request('/ai/character/cos/putFile', {
    method: 'POST',
    headers: { ...appHeaders(), ...session },
    body: form,
  })
  return { status: answer.status, data: await answer.json() }
}

test('a picture is kept as it came, for everybody to load', async () => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const { data } = await send(client, png, { accountId, accountToken })
  const loaded = await client.app.request(new URL(data.url).pathname)
  expect(loaded.headers.get('content-type')).toBe('image/png')
  expect(Buffer.from(await loaded.arrayBuffer())).toEqual(png)
})

test.each([
  // Under our own address these two would run beside the account token.
  ['an SVG', '<svg xmlns="http://www.w3.org/2000/svg"><script>1</script></svg>', 400],
  ['a page', '<!doctype html><script>1</script>', 400],
  ['nothing', '', 400],
  ['more than 10 MB', Buffer.concat([png, Buffer.alloc(10 * 2 ** 20)]), 413],
])('%s is not kept as a picture, whatever its name says', async (_, content, status) => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  expect((await send(client, content, { accountId, accountToken })).status).toBe(status)
})

test('a guest can keep nothing here', async () => {
  const client = testClient()
  expect((await send(client, png, { accountId: '1001' })).status).toBe(401)
})
