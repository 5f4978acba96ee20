import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from '@photostructure/sqlite'
import { expect, test, vi } from 'vitest'
import { testClient } from '../testing/testClient'

const folder = '/ai/character'
const productId = 'com.velmora.vip.mon'

async function setUp(dataDir?: string) {
  const client = testClient(dataDir)
  const ben = await client.signIn('ben@example.com')
  const ann = await client.signIn('ann@example.com')
  const become = ({ accountId, accountToken } = ann) => client.use(accountId, accountToken)
  const me = async () => (await client.get(`${folder}/userInfo`)).data
  const order = async (store: 'Apple' | 'Google', orderType = 'MonthMember') =>
    (await client.post(`${folder}/create${store}IAPOrder`, { orderType })).data
  return { ...client, ben, become, me, order }
}

test('a payment is granted once, however often and by whomever it is sent', async () => {
  const { post, order, me, ben, become } = await setUp()
  const before = await me()
  const send = async (orderId: string, receiptData = 'local-ok', transactionId = 'T1') =>
    post(`${folder}/verifyAppleIAPReceipt`, {
      orderId,
      receiptData,
      transactionId,
      productId,
    })
  const { orderId } = await order('Apple')
  expect((await send(orderId, 'forged')).status).toBe(400)
  expect((await send((await order('Apple', 'Score30')).orderId)).status).toBe(400)
  expect((await send(orderId)).data).toMatchObject({ orderId })
  expect((await send(orderId)).data.message).toBe('Order already completed')
  expect((await send(orderId, 'local-ok', 'T2')).status).toBe(409)
  const again = await send((await order('Apple')).orderId)
  expect(again.data.error).toBe('Transaction already processed')
  expect(await me()).toMatchObject({ isMember: true, score: before.score + 110_000 })

  const isRefusedToBen = async () => {
    become(ben)
    const stolen = await send((await order('Apple')).orderId)
    expect(stolen.data.error).toBe('Transaction already processed')
    expect((await me()).isMember).toBe(false)
  }
  await isRefusedToBen()
  become()
  expect((await post(`${folder}/deleteAccount`, {})).status).toBe(200)
  await isRefusedToBen()
})

/** As a build left it whose granted payments went with their account, which is just leaving. */
function makeOlder(dataDir: string, accountId: string) {
  const database = new DatabaseSync(`${dataDir}/velmora.db`)
  database.exec(`
    UPDATE records SET owner_kind = 'account', owner = '${accountId}',
      body = json_set(body, '$.accountId', '${accountId}') WHERE kind = 'storePayment';
    DELETE FROM records WHERE kind = 'account' AND id = '${accountId}';
    INSERT INTO records (kind, id, body)
      VALUES ('leaving', '${accountId}', '{"accountId":"${accountId}"}');
    PRAGMA user_version = 0;`)
  database.close()
}

test('what an older build has granted isn’t granted again after its account has left', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const older = await setUp(dataDir)
  const { accountId } = await older.me()
  const purchase = { receiptData: 'local-ok', transactionId: 'T1', productId }
  const buy = async ({ post, order }: typeof older) => {
    const { orderId } = await order('Apple')
    return (await post(`${folder}/verifyAppleIAPReceipt`, { orderId, ...purchase })).status
  }
  expect(await buy(older)).toBe(200)
  older.store.close()
  makeOlder(dataDir, accountId)

  const newer = await setUp(dataDir)
  expect(await buy(newer)).toBe(409)
  newer.store.close()
})

test('a purchase is for the account that its signed data names, and waits for its money', async () => {
  const { post, get, order, me, ben, become } = await setUp()
  const { obfuscatedAccountId } = await order('Google')
  const send = async (purchaseState: number) => {
    const { orderId } = await order('Google')
    const originalJson = JSON.stringify({ obfuscatedAccountId, purchaseState })
    const purchase = { purchaseToken: 'local-ok 1', productId, signature: '', originalJson }
    return (await post(`${folder}/verifyGoogleIAPPurchase`, { orderId, ...purchase })).status
  }
  const waiting = async () => (await get(`${folder}/listPendingIapOrders`)).data.orders.length
  expect([await send(2), await send(2)]).toEqual([409, 409])
  expect([await waiting(), (await me()).isMember]).toEqual([1, false])
  become(ben)
  expect(await send(1)).toBe(400)
  become()
  expect(await send(1)).toBe(200)
  expect([await waiting(), (await me()).isMember]).toEqual([0, true])
})

test.each([
  ['Apple', 'verifyAppleIAPReceipt', { receiptData: 'local-ok', transactionId: 'T1' }],
  ['Google', 'verifyGoogleIAPPurchase', { purchaseToken: 'local-ok', originalJson: '{}' }],
] as const)('where people are, nobody buys from %s without paying', async (...row) => {
  const [store, path, purchase] = row
  const { post, order, me } = await setUp()
  vi.stubEnv('VELMORA_DEV', '')
  const before = await me()
  const { orderId } = await order(store)
  const { status, data } = await post(`${folder}/${path}`, { orderId, productId, ...purchase })
  expect([status, data.error]).toEqual([400, expect.stringMatching('could not be confirmed')])
  expect(await me()).toEqual(before)
  vi.unstubAllEnvs()
})

test('time that is bought adds to what is left', async () => {
  const { post, order, me } = await setUp()
  const buy = async (transactionId: string) => {
    const { orderId } = await order('Apple')
    const receipt = { receiptData: 'local-ok', transactionId, productId }
    await post(`${folder}/verifyAppleIAPReceipt`, { orderId, ...receipt })
    return (await me()).memberExpireTime as number
  }
  const first = await buy('A')
  expect((await buy('B')) - first).toBe(30 * 24 * 3600)
})

test.each([
  ['discord.gg/velmora', 'https://discord.gg/velmora'],
  ['tg://join?invite=velmora', 'tg://join?invite=velmora'],
  ['', ''],
])('the place %s, where people meet, opens at "%s"', async (url, desc) => {
  vi.stubEnv('TELEGRAM_URL', url)
  const { get } = testClient()
  expect((await get(`${folder}/getConstant?type=Telegram`)).data).toEqual({ desc })
  vi.unstubAllEnvs()
})
