/*
 * Sends files to the upload endpoint through the app and loads them again from the address in its
 * answer. The tests cover what is kept and what a reader gets, then what is refused: 400 for
 * content of the wrong format, 413 for too many bytes or pixels, 401 without a token.
 */
import { expect, test } from 'vitest'
import { pngWith } from '../testing/pictureServer'
import { appHeaders, testClient } from '../testing/testClient'

/**
 * The file of more than 10 MB below also begins with these bytes, followed by 10 * 2 ** 20 zeros.
 */
const png = Buffer.from('89504e470d0a1a0a0000000d494844520000000100000001', 'hex')

/**
 * Name and type claim a PNG whatever the content is, so a refusal has to come from the bytes. The
 * session goes out as headers.
 */
async function send(client: ReturnType<typeof testClient>, content: BlobPart, session: object) {
  const form = new FormData()
  form.append('image', new File([content], 'picture.png', { type: 'image/png' }))
  const answer = await client.app.request('/ai/character/cos/putFile', {
    method: 'POST',
    headers: { ...appHeaders(), ...session },
    body: form,
  })
  // Refusals are read as JSON too, since their error text is checked below.
  return { status: answer.status, data: await answer.json() }
}

test('a picture is kept as it came, for everybody to load', async () => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const { data } = await send(client, png, { accountId, accountToken })
  // The address in the answer has to be a full one, or new URL would throw. Just its path is asked
  // for, because the app is called directly and not over a network.
  const loaded = await client.app.request(new URL(data.url).pathname)
  expect(loaded.headers.get('content-type')).toBe('image/png')
  expect(Buffer.from(await loaded.arrayBuffer())).toEqual(png)
})

test('nobody who loads a photo reads where it was taken, whole or in stretches', async () => {
  const client = testClient()
  const { data } = await send(client, pngWith('Elm Street'), await client.signIn('ann@example.com'))
  const load = async (headers = {}) => {
    const answer = await client.app.request(new URL(data.url).pathname, { headers })
    return { text: await answer.text(), length: answer.headers.get('content-length') }
  }
  // The plain load is the measure for the one with a range.
  const whole = await load()
  // The s flag lets the dot match line breaks, which may occur among the bytes of a picture.
  expect(whole.text).toMatch(/IDAT.*IEND/s)
  expect(whole.text).not.toContain('Elm Street')
  // A range from byte 0 without an end covers the whole file, so both the text and the
  // content-length have to equal those of the plain load.
  expect(await load({ range: 'bytes=0-' })).toEqual(whole)
})

test.each([
  // Under our own address these two would run beside the account token.
  ['an SVG', '<svg xmlns="http://www.w3.org/2000/svg"><script>1</script></svg>', 400],
  ['a page', '<!doctype html><script>1</script>', 400],
  ['nothing', '', 400],
  [
    'an AVIF',
    '\0\0\0\x0cftypavif\0\0\0(meta\0\0\0\0\0\0\0\x1ciprp\0\0\0\x14ispe\0\0\0\0\0\0\0\x08\0\0\0\x08',
    400,
  ],
  ['more than 10 MB', Buffer.concat([png, Buffer.alloc(10 * 2 ** 20)]), 413],
])('%s is not kept as a picture, whatever its name says', async (_, content, status) => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  expect((await send(client, content, { accountId, accountToken })).status).toBe(status)
})

// Their heads name 8000 × 8000 pixels.
test.each([
  ['PNG', 'iVBORw0KGgoAAAANSUhEUgAAH0AAAB9A'],
  ['PNG with a note in front', 'iVBORw0KGgoAAAAIdEVYdAAAAAEAAAABtm2ECgAAAA1JSERSAAAfQAAAH0A='],
  [
    'JPEG',
    '/9j/4AAQSkZJRgABAQAAAQABAAD/2wBDABALDA4MChAODQ4SERATGCgaGBYWGDEjJR0oOjM9PDkzODdASFxOQERXRTc4UG1RV19iZ2hnPk1xeXBkeFxlZ2P/wAALCB9AH0ABAREA',
  ],
  ['GIF with a small head', 'R0lGODlhLAHIAPABAAAAAP///yH5BAAAAAAALAAAAABAH0AfAA=='],
  ['GIF that begins far outside', 'R0lGODlhAQABAAAAACw/Hz8fAQABAAA='],
  ['lossy WebP', 'UklGRgQCAABXRUJQVlA4IPgBAADQGwCdASpAH0Af'],
  ['lossless WebP', 'UklGRqYAAABXRUJQVlA4TJoAAAAvP9/PBw=='],
  ['transparent WebP', 'UklGRigCAABXRUJQVlA4WAoAAAAQAAAAPx8APx8A'],
])('a %s that would fill the memory of a phone is refused', async (_, head) => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const { status, data } = await send(client, Buffer.from(head, 'base64'), {
    accountId,
    accountToken,
  })
  // A file with too many bytes gets 413 as well, so the wording has to show which limit was met:
  // 8000 × 8000 is 64 million, above the 60 million allowed.
  expect([status, data.error]).toEqual([413, expect.stringContaining('60 million')])
})

test('a guest can keep nothing here', async () => {
  const client = testClient()
  // An account id without its token does not count as signed in.
  expect((await send(client, png, { accountId: '1001' })).status).toBe(401)
})
