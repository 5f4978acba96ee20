/*
 * Checks through the endpoints who gets to see a mod, and that a paused right can't be had anew.
 * The first test prepares a holder and a stranger while the mod is on the market, then changes its
 * state in the store and asks as each reader. A guest or stranger who doesn't find it must not
 * come across its id or its words elsewhere either. The second test begins with rights that are
 * suspended already.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { openSession } from '../frame/sessions'
import { leaksTo } from '../testing/leaks'
import { testClient } from '../testing/testClient'
import { accounts } from '../frame/account'
import { isListed, isSold, mods, type Mod } from './mod'
import { modRights } from './right'

afterEach(() => void vi.restoreAllMocks())

const modId = 'clock-of-hours'
const everybody = ['guest', 'stranger', 'holder', 'author']

test.each([
  ['on the market', {}, everybody],
  ['a draft', { status: 'draft', publishedAt: undefined }, ['author']],
  ['taken off the market by its author', { status: 'unlisted' }, ['holder', 'author']],
  ['taken off the market by the platform', { isDelisted: true }, ['holder', 'author']],
] as const)(
  'a mod that is %s is there for its readers alone',
  async (_, changes: Partial<Mod>, who) => {
    vi.spyOn(console, 'info').mockReturnValue()
    const client = testClient()
    const { store } = client
    const words = { name: 'Clock of Hours', description: 'Strikes yesterweek.' }
    const publishedAt = '2026-01-01T00:00:00Z'
    const source = { ...store.get(mods, 'weather-glass')!, isGift: false, isOpen: true, plans: [] }
    const mod = { ...source, ...words, modId, accountId: '1001', publishedAt }
    // On the market at first, whatever the case, so that the holder can claim it and the stranger
    // can mark it as a favorite. The state that is tested replaces this record only after that.
    store.put(mods, mod)
    const [stranger, holder] = [
      await client.signIn('a@example.com'),
      await client.signIn('b@example.com'),
    ]
    // Nobody can have got a draft.
    if (changes.status !== 'draft')
      await client.post('/ai/mod/market/claim-free', { modId }, holder)
    await client.call('PUT', '/ai/mod/market/favorite', { modId, active: true }, stranger)
    // The author never signs in here: the session is opened in the store for the account that the
    // mod names.
    const author = { accountId: '1001', accountToken: openSession(store, '1001') }
    const readers = { guest: { accountId: '' }, stranger, holder, author }
    store.put(mods, { ...mod, ...changes })
    client.use()

    const found: string[] = []
    for (const [name, reader] of Object.entries(readers)) {
      const { status } = await client.get(`/ai/mod/market/review/me?modId=${modId}`, reader)
      if (status === 200) found.push(name)
    }
    expect(found).toEqual(who)

    // Outsiders who may see the mod are left out below, since for them its name and id are no
    // secret.
    const named = [{ fields: /modId$/i, id: modId }]
    for (const name of ['guest', 'stranger'] as const)
      if (!found.includes(name))
        expect(
          await leaksTo(readers[name], { client, named, secret: /Clock of Hours|yesterweek/ }),
        ).toEqual([])
  },
)

test('what the platform has paused comes back neither for nothing nor for points', async () => {
  vi.spyOn(console, 'info').mockReturnValue()
  const client = testClient()
  const { store } = client
  const { accountId } = await client.signIn('a@example.com')
  // With this many points, a refusal can't come from an empty balance.
  store.put(accounts, { ...store.get(accounts, accountId)!, score: 10_000 })
  const given = { kind: 'free_permanent', acquiredAt: '2026-01-01T00:00:00Z' } as const
  const free = store.list(mods).find((mod) => isListed(mod) && !mod.plans && !mod.isGift)!
  const sold = store.list(mods).find((mod) => isSold(mod))!
  for (const { modId } of [free, sold])
    store.put(modRights, { ...given, accountId, modId, isSuspended: true })

  const { plan } = sold.plans!.find(({ enabled }) => enabled)!
  const claim = await client.post('/ai/mod/market/claim-free', { modId: free.modId })
  const quote = await client.get(`/ai/mod/market/quote?modId=${sold.modId}&plan=${plan}`)
  expect([claim.status, quote.status]).toEqual([403, 403])
  // The refusal must leave the right alone too: a new one written over it would lift the pause.
  for (const { modId } of [free, sold])
    expect(store.get(modRights, `${accountId} ${modId}`)).toMatchObject({ isSuspended: true })
})
