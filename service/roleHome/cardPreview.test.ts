/*
 * Creates a preview, then opens it with the right signature, a wrong one and an unknown id.
 */
import { expect, test } from 'vitest'
import { testClient } from '../testing/testClient'

test('a preview shows to those who have its signature', async () => {
  const { get, post } = testClient()
  const asked = { roleId: 'dungeon-master', markup: '<n>Hello</n>' }
  const { renderId, sig } = (await post('/dev/cardPreview', asked)).data
  // The last argument replaces the client's own credentials, so what decides is the signature in
  // the address.
  const look = (id: string, signature: string) =>
    get(`/api/mcp/card-writer/preview/${id}?sig=${signature}`, { key: '', token: '' })
  const { status, data } = await look(renderId, sig)
  expect(status).toBe(200)
  expect(data.role.roleWelcome).toBe('<n>Hello</n>')
  expect(data.theme.css).toContain('scene')
  expect((await look(renderId, 'guess')).status).toBe(403)
  expect((await look('unknown', sig)).status).toBe(404)
})
