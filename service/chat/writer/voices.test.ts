/*
 * Checks that the greeting and the example talk of seeded roles without a project are as polite as
 * the voice of the same role. The voice is judged by its answers and story lines taken together,
 * the greeting and the examples one by one.
 */
import { expect, test } from 'vitest'
import { wordsIn } from '../../frame/words'
import { examplesIn } from '../../roles/exampleTurn'
import { roles, type Role } from '../../roles/role'
import { seedRoles } from '../../seeds/roles'
import { Store } from '../../store/store'
import { voicesOf } from './voices'

const store = new Store(':memory:')
seedRoles(store)
const speakers = store.list(roles).filter(({ projectId }) => !projectId)

/** What is heard in a polite line, and in one that isn't. */
test.each([
  ['zh-Hans', /您/, /你/],
  [
    'ja',
    /(です|ます|でした|ました|ません|でしょう|ましょう|ください)(か|ね|よ|が|けど|から)?[。？！、…]/,
    /./,
  ],
  ['ko', /(요|죠|니다|[습입합됩]니까|시오)[.?!…,]/, /./],
] as const)('no role changes its manners after the greeting, in %s', (language, polite, plain) => {
  // A line with both kinds of words counts as polite. A tie gives 'any', as does a text with
  // neither kind, so neutral lines don't fail: one line with 您 against one with just 你 is 'any'.
  const mannersOf = (lines: string[]) => {
    const politely = lines.filter((line) => polite.test(line)).length
    const plainly = lines.filter((line) => !polite.test(line) && plain.test(line)).length
    return politely === plainly ? 'any' : politely > plainly ? 'polite' : 'plain'
  }
  const changedBy = (role: Role) => {
    const { answers, story } = voicesOf(role)[language]
    const voice = mannersOf([...Object.values(answers).flat(), ...story.map(([, says]) => says)])
    const examples = examplesIn(language, role.talkExample).map(({ content }) => content)
    return [wordsIn(language, role.roleWelcome), ...examples].filter(
      (line) => ![voice, 'any'].includes(mannersOf([line])),
    )
  }
  expect(speakers.flatMap(changedBy)).toEqual([])
})
