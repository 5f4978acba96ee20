/*
 * Checks what planting does to seeded characters, their copies and the member's account in a store
 * of an older build. Most tests plant a `newer` store as the model, put altered records from it
 * into an `older` one, seed that, and compare the two. Between them they show the rule that seeded
 * characters and copies catch up, while whatever somebody has edited or chosen stays.
 */
import { expect, test } from 'vitest'
import { plantSeeds } from '..'
import { accounts } from '../../frame/account'
import type { Translations, Words } from '../../frame/words'
import { publicRoles } from '../../roles/publicRoles'
import { roles, type Role } from '../../roles/role'
import { allKinds } from '../../store/kind'
import { Store } from '../../store/store'
import { seedRoles } from '../roles'

test('roles of an older store learn who they are, unless somebody has edited them', () => {
  const newer = new Store(':memory:')
  seedRoles(newer)
  const older = new Store(':memory:')
  // Puts back a character as it was when the details merely repeated the description and there was
  // no example of talk. `own` comes last and stands for what a person has changed.
  const plantAsBefore = (id: string, own: Partial<Role> = {}) => {
    const role = newer.get(roles, id)!
    older.put(roles, { ...role, roleDetailDesc: role.roleDesc, talkExample: undefined, ...own })
  }
  plantAsBefore('mei-lantern')
  // A copy under an id of its own, which must still be recognized as the seeded character.
  plantAsBefore('juno-medic', { characterRoleId: 'own-medic' })
  plantAsBefore('su-physician', { roleWelcome: 'Sit!' })
  // An empty list isn't the same as none: it counts as an edit.
  plantAsBefore('wen-sword', { talkExample: [] })
  seedRoles(older)

  const toldIn = (store: Store, id: string) => {
    const { roleDetailDesc, talkExample } = store.get(roles, id)!
    return { roleDetailDesc, talkExample }
  }
  expect(toldIn(older, 'mei-lantern')).toEqual(toldIn(newer, 'mei-lantern'))
  expect(toldIn(older, 'own-medic')).toEqual(toldIn(newer, 'juno-medic'))
  // Another welcome or an emptied example is enough to keep the old details.
  for (const id of ['su-physician', 'wen-sword'])
    expect(toldIn(older, id).roleDetailDesc).toEqual(newer.get(roles, id)!.roleDesc)
})

test('descriptions of an older store go on, unless somebody has edited them', () => {
  const newer = new Store(':memory:')
  seedRoles(newer)
  const { roleDesc: whole, ...role } = newer.get(roles, 'mei-lantern')!
  // The first twelve characters in each language stand for the shorter descriptions of older
  // builds.
  const hook = Object.fromEntries(
    Object.entries(whole).map(([language, words]) => [language, words.slice(0, 12)]),
  ) as Translations
  // Changing a single language makes the whole description an edited one, so the others aren't
  // continued either. `untold` has no description at all and must come through seeding without
  // one.
  const descriptions: Record<string, [before: Words, after: Words]> = {
    'mei-lantern': [hook, whole],
    copied: [hook, whole],
    edited: ['Keeps lanterns.', 'Keeps lanterns.'],
    untold: [undefined as never, undefined as never],
    'edited in one language': [
      { ...hook, en: 'Mine.' },
      { ...hook, en: 'Mine.' },
    ],
  }
  const older = new Store(':memory:')
  for (const [characterRoleId, [roleDesc]] of Object.entries(descriptions))
    older.put(roles, { ...role, characterRoleId, roleDesc })
  seedRoles(older)
  for (const [id, [, after]] of Object.entries(descriptions))
    expect(older.get(roles, id)!.roleDesc).toEqual(after)
})

test('notes speak of the user and never to “you”, in an older store, too', () => {
  const store = new Store(':memory:')
  seedRoles(store)
  const own = store.list(roles).flatMap(({ roleDetailDesc }) => roleDetailDesc)
  // Only details that are a plain string are checked.
  const told = own.filter((words) => typeof words === 'string')
  // Splitting at the quotation marks leaves what is outside them at the even indexes: `a “b” c`
  // gives three parts, of which 0 and 2 are kept. Within quotes a character may well say “you”.
  const unquoted = told.flatMap((text) => text.split(/[“”]/).filter((_, index) => index % 2 === 0))
  expect(unquoted.filter((text) => /\byou(rs?)?\b/i.test(text))).toEqual([])

  const older = new Store(':memory:')
  const copy = { ...store.get(roles, 'senator-voss')!, characterRoleId: 'copied' }
  // Sentences of somebody's own surround the seeded phrase. Only the phrase may change, from `your
  // dog` to `everybody’s dog`.
  const note = (dog: string) =>
    `My Voss remembers the name of ${dog} dog, and has never told a lie. She owns a bridge.`
  older.put(roles, { ...copy, roleDetailDesc: note('your') })
  seedRoles(older)
  expect(older.get(roles, 'copied')!.roleDetailDesc).toBe(note('everybody’s'))
})

test('characters of an older store get their voice, unless somebody has chosen', () => {
  const newer = new Store(':memory:')
  seedRoles(newer)
  const older = new Store(':memory:')
  const plantAsBefore = (id: string, own: Partial<Role>) =>
    older.put(roles, { ...newer.get(roles, id)!, ...own })
  // Two characters have no voice set, one of them a copy, and get the seeded one. The other two
  // have chosen, and the empty string is a choice as well: it must not be filled.
  plantAsBefore('orrin-smith', { roleSpeech: undefined })
  plantAsBefore('juno-medic', { roleSpeech: undefined, characterRoleId: 'own-medic' })
  plantAsBefore('wen-sword', { roleSpeech: 'preset-wren' })
  plantAsBefore('su-physician', { roleSpeech: '' })
  seedRoles(older)
  const voices = ['orrin-smith', 'own-medic', 'wen-sword', 'su-physician'].map(
    (id) => older.get(roles, id)!.roleSpeech,
  )
  expect(voices).toEqual(['preset-onyx', 'preset-amber', 'preset-wren', ''])
})

test('the member of an older store finds characters for adults, too', () => {
  const store = new Store(':memory:')
  plantSeeds(store)
  // Read anew at each call, because the account changes in the course of the test.
  const member = () => store.list(accounts).find(({ email }) => email === 'member@example.com')!
  const findsSilas = () =>
    publicRoles({ store, account: member() }).some(
      ({ characterRoleId }) => characterRoleId === 'silas-gambler',
    )
  store.put(accounts, { ...member(), enableNsfw: false, nsfwMixInRecommend: false })
  // Makes sure that the character is really hidden first; otherwise finding it at the end would
  // prove nothing.
  expect(findsSilas()).toBe(false)
  // Without this record the update counts as not yet done, and the next planting carries it out.
  store.delete(
    allKinds().find(({ name }) => name === 'seed')!,
    'adultContent',
  )
  plantSeeds(store)
  expect(findsSilas()).toBe(true)
})

test('the slips of an older store are dressed as models write them', () => {
  const newer = new Store(':memory:')
  seedRoles(newer)
  const pixel = newer.get(roles, 'pixel-barista')!
  const older = new Store(':memory:')
  // Only the style is cut down to a stub, while the rest of the theme stays as seeded. Seeding has
  // to bring the full style back.
  older.put(roles, { ...pixel, htmlTheme: { ...pixel.htmlTheme!, style: '.px-slip {}' } })
  seedRoles(older)
  expect(older.get(roles, 'pixel-barista')!.htmlTheme).toEqual(pixel.htmlTheme)
})
