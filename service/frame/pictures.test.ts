/*
 * Puts pictures of a foreign host into the store and looks for that host in what a member and an
 * admin get to read. A second test follows an upload from one name of the service to another.
 */
import { expect, test } from 'vitest'
import { mods } from '../mods/mod'
import { comments } from '../roles/comment'
import { roles } from '../roles/role'
import type { Kind } from '../store/kind'
import { premises } from '../stories/premise'
import { worlds } from '../studio/worlds/world'
import { leaksTo } from '../testing/leaks'
import { testClient } from '../testing/testClient'
import { worldbooks } from '../worldbooks/worldbook'
import { accounts } from './account'
import { addressOf, storedPicture } from './pictures'

const evil = 'https://evil.test/a.png'

/** Puts foreign pictures into records, as older ones have them: addresses weren't checked then. */
function nameEvilPictures({ store }: ReturnType<typeof testClient>) {
  // Writes to the store directly, past the calls of the app. The pictures are spread last, so they
  // replace those of the record.
  const rename = <T>(kind: Kind<T>, pictures: Partial<T>) =>
    store.list(kind).forEach((record) => store.put(kind, { ...record, ...pictures }))
  rename(accounts, { avatar: evil })
  rename(roles, { roleAvatar: evil, roleBackground: evil })
  rename(comments, { imageUrls: `${evil},${evil}` })
  rename(mods, { avatar: evil, background: evil })
  rename(premises, { coverImage: evil })
  rename(worldbooks, { iconUrl: evil })
  rename(worlds, { worldIcon: evil })
}

test.each(['member@example.com', 'admin@example.com'])(
  'no page of %s loads a picture from a foreign host',
  async (email) => {
    const client = testClient()
    const reader = await client.signIn(email)
    // Comes after the sign-in, so that an account made by it gets the foreign avatar, too.
    nameEvilPictures(client)
    expect(await leaksTo(reader, { client, named: [], secret: /evil\.test/ })).toEqual([])
  },
)

test('an upload is the same for everybody, whatever its host was called', () => {
  // The address doesn't begin with the given origin, so only its folder tells that it is an
  // upload: "/uploads/a" is kept.
  const stored = storedPicture('http://192.168.1.5:5173/uploads/a', 'http://localhost:5173')
  expect(addressOf(stored, 'http://my-pc:5173')).toBe('http://my-pc:5173/uploads/a')
})
