/*
 * Checks that filling a long choice into many places can't blow up a mod's rules. It stores a mod
 * and its entry on a role, lets activeMods pick it, and measures the parts that partsOfMod makes
 * of it.
 */
import { expect, test } from 'vitest'
import { mods } from '../../mods/mod'
import { roleMods } from '../../mods/roleMod'
import { Store } from '../../store/store'
import { activeMods } from './activeMods'
import { partsOfMod } from './partsOfMod'

test('rules of an older mod that repeat a long choice are short all the same', () => {
  const store = new Store(':memory:')
  const [accountId, roleId, modId] = ['1', 'role', 'mod']
  const choice = 'a'.repeat(12_000)
  // Filled in everywhere, 4000 places of 12,000 characters would make 48 million.
  const source = {
    industryFields: { mainPrompt: '{a}'.repeat(4000), prefixRules: '', suffixRules: '{a}' },
    card: {
      enabled: true,
      title: 'Card',
      fields: [{ label: 'Mood', type: 'text' as const, rule: choice }],
    },
    params: [{ id: 'a', label: 'A', type: 'enum' as const, options: [choice], default: choice }],
  }
  const words = { name: 'Mod', description: '', category: 'gameplay' as const }
  store.put(mods, { ...words, modId, accountId, versions: [{ version: '1', source }] })
  const on = { accountId, roleId, modId, version: '1', enabled: true, paramsValue: {} }
  store.put(roleMods, { ...on, addedAt: new Date().toISOString() })

  const [active] = activeMods(store, accountId, roleId, 'en')
  const { mainPrompt, suffixRules, block } = partsOfMod(active!)
  expect(mainPrompt.length).toBeLessThan(15_000)
  // Rules with a single place may be cut, but must still be the beginning of the choice.
  expect(choice.startsWith(suffixRules)).toBe(true)
  expect(block.length).toBeLessThan(500)
})
