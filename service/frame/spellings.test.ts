/*
 * Checks that names of planted roles and mods, and towns named with the words from otherNames, can
 * be searched for in the Traditional script. A name counts as lost when none of the spellings made
 * from its Traditional form occurs in it.
 */
import { expect, test } from 'vitest'
import { toTraditional } from '@/i18n/traditional'
import { otherNames } from '../../build/taiwanWords'
import { mods } from '../mods/mod'
import { roles } from '../roles/role'
import { plantSeeds } from '../seeds'
import { Store } from '../store/store'
import { spellingsOf } from './spellings'

const store = new Store(':memory:')
plantSeeds(store)

test('every name is found as the app shows it in Traditional Chinese', () => {
  const words = [
    ...store.list(roles).map((r) => r.roleName),
    ...store.list(mods).map((m) => m.name),
  ]
  const names = [
    ...words.map((name) => (typeof name === 'string' ? name : name['zh-Hans'])),
    ...otherNames.map(([mainland]) => `小镇的${mainland}`),
  ]
  // The spellings come in small letters, so the name is made small too.
  const lost = names.filter(
    (name) => !spellingsOf(toTraditional(name)).some((one) => name.toLowerCase().includes(one)),
  )
  expect(lost).toEqual([])
})
