/*
 * Follows invites from the link to the reward and to the chat that the link opens. The first test
 * redeems one invite by its code and another at sign-up, and compares scores and times on both
 * sides. The second takes away the character behind the link twice and expects a guest to get a
 * chat each time. The client acts as one account at a time, so who is signed in decides whose
 * score or link is read.
 */
import { expect, test } from 'vitest'
import { putRole, roles } from '../../roles/role'
import { testClient } from '../../testing/testClient'
import { inviteDays, inviteReward } from './reward'

/**
 * In seconds, like the expiry times compared below.
 */
const day = 24 * 3600

test('an invite rewards both sides once, at the sign-up or by its code', async () => {
  const client = testClient()
  const { get, post } = client
  const score = async () => (await get('/ai/character/userInfo')).data.score
  const redeem = async (inviteCode: string) =>
    (await post('/ai/character/inputInvite', { inviteCode })).status
  const ann = await client.signIn('ann@example.com')
  const before = await score()
  const { invite } = (await get('/ai/character/getInvite')).data
  const code = new URL(invite).searchParams.get('inviteCode')!
  expect(await redeem(code)).toBe(400)

  const ben = await client.signIn('ben@example.com')
  expect(await redeem('nobody')).toBe(400)
  // Full-width figures, as some keyboards type them; NFKC normalization turns them back into plain
  // digits.
  const wide = code.replace(/\d/g, (figure) => '０１２３４５６７８９'[Number(figure)]!)
  // The answer to the first time may have been lost.
  for (const written of [`来和梅聊聊：${invite}快来！`, ` ${code} `, wide])
    expect(await redeem(written), written).toBe(200)
  expect(await redeem('1001')).toBe(400)
  // Three successful answers, but one reward: repeating the same inviter's code changes nothing.
  // Ben began with the same score as Ann, so her earlier score serves for both.
  expect(await score()).toBe(before + inviteReward)
  client.use(ann.accountId, ann.accountToken)
  expect(await score()).toBe(before + inviteReward)
  // Ann invited Ben, so the two can't reward each other a second time the other way round.
  const refusal = await post('/ai/character/inputInvite', { inviteCode: ben.accountId })
  expect([refusal.status, refusal.data.error]).toEqual([400, expect.stringMatching('You invited')])

  await post('/ai/character/sendEmailCode', { email: 'cal@example.com' })
  const [letter] = (await get('/dev/outbox?email=cal@example.com')).data
  const newcomer = { email: 'cal@example.com', code: letter.code, inviteCode: ann.accountId }
  const { data } = await post('/ai/character/emailLogin', newcomer)
  // The client still acts as Ann here, who now has the points for Ben and for the newcomer.
  expect(await score()).toBe(before + 2 * inviteReward)
  const { memberExpireTime } = (await get('/ai/character/userInfo')).data
  // Each friend adds theirs.
  expect(Math.round((memberExpireTime - Date.now() / 1000) / day)).toBe(2 * inviteDays)
  expect(Math.floor(data.noLimitTrialRemaining / day)).toBe(inviteDays)
})

test('an invite opens a chat, also when the character that it led to has gone', async () => {
  const client = testClient()
  const { store, post } = client
  const admin = await client.signIn('admin@example.com')
  // Takes the link as the admin, opens the chat as a guest without an account, then returns to the
  // admin, who is needed for the deletion below.
  const meet = async () => {
    const { searchParams } = new URL((await client.get('/ai/character/getInvite')).data.invite)
    client.use()
    const guest = Object.fromEntries(searchParams)
    expect((await post('/ai/character/conversation/start', guest)).status).toBe(200)
    client.use(admin.accountId, admin.accountToken)
    return guest.roleId!
  }
  const roleId = await meet()
  // Once the first host is private, the next link has to lead to another character, which is then
  // deleted in turn.
  putRole(store, { ...store.get(roles, roleId)!, roleVisibility: 'private' })
  await post('/ai/character/role/rootDelete', { roleId: await meet() })
  await meet()
})
