/*
 * Follows a renamed stat both ways, into the prompt and back out of a model’s record, to show that
 * its name may change while stored values stay under the old key.
 */
import { expect, test } from 'vitest'
import { seedStories } from '../../seeds/stories'
import { Store } from '../../store/store'
import { premises } from '../premise'
import { withKeys } from '../stats'
import { outcomeIn } from './outcomeIn'
import { isRemark, storyPrompt } from './storyPrompt'
import type { StoryTask } from './storyWriter'

test('a model knows a renamed stat by its new name only, and changes its old values', () => {
  const store = new Store(':memory:')
  seedStories(store)
  const premise = store.get(premises, 'tide-museum')!
  const [first, ...others] = premise.statSystems
  const statSystems = withKeys([{ ...first!, name: 'Faith' }, ...others], premise.statSystems)
  const { roleId } = premise.cast[0]!
  const earlier = [
    {
      input: 'I wait.',
      items: [],
      suggestions: [],
      changes: [{ roleId, stat: 'Trust', delta: 5, value: 45 }],
    },
  ]
  // The earlier turn has no number, but as the last one it still shows its record. So its change
  // of Trust does get into the prompt, and the check below covers how it is named there, not only
  // the standing.
  const task = {
    language: 'en',
    premise: { ...premise, statSystems },
    stats: { [roleId]: { Trust: 45 } },
    lore: [],
    earlier,
    input: 'I go on.',
    variation: '1',
  } as unknown as StoryTask

  const prompt = JSON.stringify(storyPrompt(task))
  expect(prompt).toContain('Faith 45 of 100')
  expect(prompt).not.toContain('Trust')
  expect(isRemark('(Vesna has Faith 45 of 100)', task)).toBe(true)
  const written = '{"changes": [{"name": "Vesna", "stat": "Faith", "by": 5}]}'
  expect(outcomeIn(written, task).changes).toEqual([{ roleId, stat: 'Trust', by: 5 }])
})
