/*
 * Checks the pictures of seeded mods, world books and accounts: that they differ, that they can be
 * fetched, and that a member's own upload wins. Each test gets a client with a store of its own,
 * so what one test overwrites does not reach the next.
 */
import { beforeEach, expect, test } from 'vitest'
import { accounts } from '../frame/account'
import { mods } from '../mods/mod'
import { picturesOf } from '../mods/pictures'
import { testClient } from '../testing/testClient'
import { worldbooks } from '../worldbooks/worldbook'
import { seedFaces } from './authors'
import { seedBookCovers } from './worldbooks'

let client: ReturnType<typeof testClient>
beforeEach(() => void (client = testClient()))

test('every seeded mod and world book has a picture of its own', async () => {
  const { store } = client
  const pictures = [
    ...store.list(mods).map((mod) => picturesOf(mod, '').avatarUrl),
    ...store.list(worldbooks).map(({ iconUrl }) => iconUrl),
  ]
  // A set drops duplicates, so one picture used twice makes it smaller than the list.
  expect(new Set(pictures).size).toBe(pictures.length)
  for (const picture of pictures)
    expect((await client.get(picture, { token: '' })).data).toMatch(/^<svg[^]+<\/svg>$/)
})

// A single upload serves as avatar and background alike, and the mod's drawing is used when
// neither was sent.
test.each([
  ['none', {}, '/pictures/mods/honest-dice.svg', '/pictures/mods/honest-dice.svg'],
  ['one', { avatar: '/uploads/a' }, '/uploads/a', '/uploads/a'],
  ['the other', { avatar: '', background: '/uploads/b' }, '/uploads/b', '/uploads/b'],
  ['both', { avatar: '/uploads/a', background: '/uploads/b' }, '/uploads/a', '/uploads/b'],
])('a mod whose author has sent %s', (_, sent, avatarUrl, backgroundUrl) => {
  const mod = client.store.get(mods, 'honest-dice')!
  expect(picturesOf({ ...mod, ...sent }, '')).toEqual({ avatarUrl, backgroundUrl })
})

test('an older store gets the pictures that nobody has replaced', () => {
  const { store } = client
  const member = store.get(accounts, '1001')!
  const book = store.get(worldbooks, 'harbour-rules')!
  // The originals are read before the loop, because the puts overwrite both records and the
  // expectations need the seeded values. In the second pass the upload has to come through both
  // seeding functions unchanged.
  for (const own of ['', '/uploads/mine']) {
    store.put(accounts, { ...member, avatar: own })
    store.put(worldbooks, { ...book, iconUrl: own })
    seedFaces(store)
    seedBookCovers(store)
    expect(store.get(accounts, '1001')!.avatar).toBe(own || member.avatar)
    expect(store.get(worldbooks, 'harbour-rules')!.iconUrl).toBe(own || book.iconUrl)
  }
})
