/*
 * Tests that readers' values survive when an author edits the stats of a story, and that a stat
 * can have any name, even one that JavaScript objects already use.
 */
import { expect, test } from 'vitest'
import type { StatSystem } from './premise'
import { keyOfStat, statsFor, withKeys } from './stats'
import { applied } from './turns/outcome'

const stat = (name: StatSystem['name'], key?: string) => ({ name, key, color: 'gold', stages: [] })
const trust = { en: 'Trust', 'zh-Hans': '信任', ja: '信頼', ko: '신뢰' }

// Each row holds the stats before, the names after and the keys expected. In the fourth, Fear
// finds its namesake first; Trust is left over and the number is the same, so Faith takes the key
// Trust.
test.each([
  ['renamed', ['Trust', 'Fear'], ['Faith', 'Fear'], ['Trust', 'Fear']],
  ['renamed again', [stat('Faith', 'Trust')], ['Hope'], ['Trust']],
  ['in another order', ['Trust', 'Fear'], ['Fear', 'Trust'], ['Fear', 'Trust']],
  ['moved, and another renamed', ['Trust', 'Fear'], ['Fear', 'Faith'], ['Fear', 'Trust']],
  ['fewer', ['Trust', 'Fear'], ['Fear'], ['Fear']],
  ['known by a translation', [stat(trust)], ['信頼', 'Fear'], ['Trust', 'Fear']],
])('readers keep their values of stats that are %s', (_, former, names, keys) => {
  const before = former.map((one) => (typeof one === 'string' ? stat(one) : one))
  const after = withKeys(
    names.map((name) => stat(name)),
    before,
  )
  expect(after.map(keyOfStat)).toEqual(keys)
})

test('a new stat takes no values of one that once had its name', () => {
  // Faith still holds the key Trust from an earlier name. The new stat called Trust finds that key
  // taken and gets a random one.
  const [faith, trust] = withKeys([stat('Faith'), stat('Trust')], [stat('Faith', 'Trust')])
  expect(keyOfStat(faith!)).toBe('Trust')
  expect(keyOfStat(trust!)).not.toBe('Trust')
})

test.each(['Trust', 'constructor', '__proto__'])('a stat called %s moves', (name) => {
  const premise = { statSystems: [stat(name)], cast: [{ roleId: 'vesna' }] } as never
  const changes = [{ roleId: 'vesna', stat: name, by: 5 }]
  // The trip through JSON gives the stats the form they have once stored, where even `__proto__`
  // is a plain key of its own.
  const move = (before?: Parameters<typeof applied>[2]) =>
    JSON.parse(JSON.stringify(applied({ changes } as never, premise, before).stats))
  // Two moves of 5, the second starting from the result of the first, make 10.
  const [shown] = Object.values(statsFor('en', premise, move(move())).vesna!)
  expect(shown).toMatchObject({ value: 10 })
})
