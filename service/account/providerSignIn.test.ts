import { SignJWT, generateKeyPair } from 'jose'
import { beforeEach, expect, test } from 'vitest'
import { testClient } from '../testing/testClient'

let client: ReturnType<typeof testClient>
beforeEach(() => void (client = testClient()))

const identity = async (claims: object) =>
  (await client.post('/dev/identity', { provider: 'google', sub: '1', ...claims })).data.token
const login = async (claims: object, more = {}) => {
  const idToken = await identity(claims)
  return (await client.post('/ai/character/googleLogin', { idToken, ...more })).data
}

test('an account is found by its provider id, then by a verified address', async () => {
  const email = 'ann@example.com'
  const { accountId } = await client.signIn(email)
  client.use()

  expect((await login({ sub: 'stranger', email, emailVerified: false })).accountId).not.toBe(
    accountId,
  )
  expect((await login({ sub: 'stranger' }, { email })).accountId).not.toBe(accountId)
  expect(await login({ sub: 'ann', email })).toMatchObject({ accountId, isNewUser: false })
  expect(await login({ sub: 'ann', email: 'new@example.com' })).toMatchObject({ accountId })
})

test('the name and picture of the device fill a new profile only', async () => {
  const first = await login(
    {},
    { name: 'Ann', photoUrl: 'https://lh3.googleusercontent.com/ann.png' },
  )
  const again = await login({}, { name: 'Somebody' })
  client.use(again.accountId, again.accountToken)
  expect((await client.get('/ai/character/userInfo')).data).toMatchObject({
    accountId: first.accountId,
    nickName: 'Ann',
    avatar: 'https://lh3.googleusercontent.com/ann.png',
  })
})

test('tokens of others, for others, or out of date are refused', async () => {
  const foreign = await generateKeyPair('ES256')
  const claims = { sub: '1', iss: 'https://accounts.google.com', aud: 'velmora.local' }
  const forged = new SignJWT(claims).setProtectedHeader({ alg: 'ES256' }).setExpirationTime('1h')
  const [, payload] = (await identity({})).split('.')
  const unsigned = `${Buffer.from('{"alg":"none"}').toString('base64url')}.${payload}.`
  for (const idToken of [
    'an access token',
    unsigned,
    await forged.sign(foreign.privateKey),
    await identity({ provider: 'apple' }),
    await identity({ expiresIn: -1 }),
  ])
    expect((await client.post('/ai/character/googleLogin', { idToken })).status).toBe(400)
})

test('a jump token signs in once', async () => {
  const { accountId } = await client.signIn('ann@example.com')
  client.use()
  const { token } = (await client.post('/dev/webJump', { accountId })).data
  const jump = () => client.post('/ai/character/validateWebJumpToken', { token })
  expect((await jump()).data).toMatchObject({ accountId, accountToken: /./ })
  expect((await jump()).status).toBe(400)
})
