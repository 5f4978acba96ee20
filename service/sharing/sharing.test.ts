/*
 * Runs the sharing endpoints through a test client: the words for a link, the league's standings,
 * its dates and its awards. Each test starts with a client of its own and makes the accounts it
 * needs. Where months matter, only Date is faked, so that real timers go on, and the clock is
 * moved by hand from one month to another.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { parseCampaignTime } from '@/sharing/campaigns/league'
import { createAccount, sampleAccount } from '../frame/account'
import { roles } from '../roles/role'
import { testClient } from '../testing/testClient'

test('the words for a link fit the role and the reader; only members get a code', async () => {
  const client = testClient()
  const ask = async (language: string, roleId = 'kai-netrunner') => {
    // The name and description sent along differ from the seeded role's, so the answer shows which
    // of them was used.
    const sent = {
      shareType: 'role',
      roleId,
      roleName: 'Nobody yet',
      roleDesc: 'New. Kind. Always late.',
    }
    return (await client.post('/ai/campaign/generateShareText', sent, { language })).data
  }
  expect((await ask('en')).shareText).toContain('Kai')
  expect((await ask('ja')).shareText).toContain('カイ')
  expect((await ask('zh-Hant')).shareText).toContain('凯')
  const { shareText } = await ask('en', 'unknown')
  expect(shareText).toContain('Nobody yet')
  expect(shareText).toContain('New. Kind.')
  // The third sentence is cut off.
  expect(shareText).not.toContain('late')
  expect((await ask('en')).inviteCode).toBeUndefined()
  const { accountId } = await client.signIn('ann@example.com')
  expect(await ask('en')).toMatchObject({ inviteCode: accountId })
  expect((await ask('en')).isPrivate).toBeUndefined()

  // Whoever has talked with it goes on, and a link would open for nobody else.
  await client.post('/ai/character/conversation/start', { roleId: 'kai-netrunner' })
  const role = client.store.get(roles, 'kai-netrunner')!
  // The conversation started above still lets this reader find the role, while a look without an
  // account no longer does.
  client.store.put(roles, { ...role, roleVisibility: 'private' })
  expect((await ask('en')).isPrivate).toBe(true)
})

test('who comes by an invite raises the inviter in the league, in which nobody else is', async () => {
  const client = testClient()
  // An invite by the sample account must not put anybody on the board: the total below is still 1.
  createAccount(client.store, { invitedBy: sampleAccount })
  const progress = async () => (await client.get('/ai/campaign/progress')).data
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  // With an empty board there is no rival to pass, so the least number, 1, is required.
  const none = { currentRank: 0, totalReferrals: 0, nextTier: { requiredReferrals: 1 } }
  expect(await progress()).toMatchObject(none)

  const email = 'ben@example.com'
  await client.post('/ai/character/sendEmailCode', { email })
  const [letter] = (await client.get(`/dev/outbox?email=${email}`)).data
  await client.post('/ai/character/emailLogin', { email, code: letter.code, inviteCode: accountId })
  // The login before was that of the friend. Progress has to be read as the inviter again.
  client.use(accountId, accountToken)
  expect(await progress()).toMatchObject({ currentRank: 1, totalReferrals: 1 })
  expect((await client.get('/ai/campaign/config')).data.totalParticipants).toBe(1)

  const { current, past } = (await client.get('/ai/campaign/periods')).data
  const playersOf = async (period: string) =>
    (await client.get(`/ai/campaign/leaderboard?period=${period}`)).data.list
  expect(await playersOf(current)).toMatchObject([{ rank: 1, referralCount: 1 }])
  // The first of the past months is the last one that ended, before this invite.
  expect(await playersOf(past[0])).toEqual([])
})

test('the league ends at the same moment for phones of all zones', async () => {
  onTestFinished(() => void vi.useRealTimers().unstubAllEnvs())
  // The service reckons its month in New York, while the phone that reads the dates is in Shanghai
  // from the second stub on.
  vi.stubEnv('TZ', 'America/New_York')
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 31, 12) })
  const { startTime, endTime } = (await testClient().get('/ai/campaign/config')).data
  vi.stubEnv('TZ', 'Asia/Shanghai')
  // Midnight in New York is 05:00 UTC in January. The end is one second before the same hour on
  // the first of February.
  expect(parseCampaignTime(startTime)).toBe(Date.UTC(2027, 0, 1, 5))
  expect(parseCampaignTime(endTime)).toBe(Date.UTC(2027, 1, 1, 5) - 1000)
})

test('an invite counts for the month in which it was redeemed, also when the friend has left', async () => {
  onTestFinished(() => void vi.useRealTimers())
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 31, 12) })
  const client = testClient()
  const ann = await client.signIn('ann@example.com')
  const ben = await client.signIn('ben@example.com')
  // Asks as the inviter, then hands the client back to the friend, who makes the requests that
  // follow.
  const invited = async () => {
    client.use(ann.accountId, ann.accountToken)
    const { totalReferrals } = (await client.get('/ai/campaign/progress')).data
    client.use(ben.accountId, ben.accountToken)
    return totalReferrals
  }
  // Both accounts are from January but the code is entered in February, so the invite has to show
  // up in February's progress.
  vi.setSystemTime(new Date(2027, 1, 1, 12))
  await client.post('/ai/character/inputInvite', { inviteCode: ann.accountId })
  expect(await invited()).toBe(1)
  await client.post('/ai/character/deleteAccount', {})
  expect(await invited()).toBe(1)
})

test('a month of the league is paid for once, when its player asks after it is over', async () => {
  onTestFinished(() => void vi.useRealTimers())
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 31, 12) })
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const awards = async () => (await client.get('/ai/campaign/awards')).data.list
  const score = async () => (await client.get('/ai/character/userInfo')).data.score
  const progress = async () => (await client.get('/ai/campaign/progress')).data
  // All nine friends come in January, the month that is paid for later.
  for (let friend = 0; friend < 9; friend++) createAccount(client.store, { invitedBy: accountId })
  // Rank and prize are read while the month still runs, since the award has to match what the
  // player was shown.
  const { currentRank: rank, eligibleScore: prize } = await progress()
  const before = await score()
  // There is no award before the month is over. A prize of 0 would let the check of the points
  // below pass without any payment.
  expect([await awards(), prize > 0]).toEqual([[], true])

  // By March both January and February are over, but February brought no friends, so a single
  // award is expected.
  vi.setSystemTime(new Date(2027, 2, 1))
  const award = { accountId, periodKey: '202701', rank, referralCount: 9, score: prize }
  // The second round shows that asking again adds neither an award nor points.
  for (let call = 0; call < 2; call++) {
    expect(await awards()).toEqual([{ ...award, status: 'issued' }])
    expect(await score()).toBe(before + prize)
  }
})
