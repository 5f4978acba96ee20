/*
 * Seeds the roles into a store in memory and holds their written lines against each other. One
 * test compares the manners of a role's voice with those of its greeting and example talk, in
 * three languages; the other searches what happens around shared voices for words that name a
 * place. Both gather the offenders and expect an empty list, so a failure shows them.
 */
import { expect, test } from 'vitest'
import { assistant } from '../../../content/lines/kinds/assistant'
import { game } from '../../../content/lines/kinds/game'
import { wordsIn } from '../../../frame/words'
import { examplesIn } from '../../../roles/exampleTurn'
import { roles, type Role } from '../../../roles/role'
import { seedRoles } from '../../../seeds/roles'
import { Store } from '../../../store/store'
import { narrators } from '../../../content/lines/narrators'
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
  // A line is plain only if it isn't polite, so in Japanese and Korean, where plain matches any
  // character, each other line that isn't empty is plain. A tie is 'any': a Chinese line with
  // neither pronoun counts 0 to 0.
  const mannersOf = (lines: string[]) => {
    const politely = lines.filter((line) => polite.test(line)).length
    const plainly = lines.filter((line) => !polite.test(line) && plain.test(line)).length
    return politely === plainly ? 'any' : politely > plainly ? 'polite' : 'plain'
  }
  // The voice is judged by the majority of all its lines, but the greeting and each example alone.
  // One with no manners of its own passes beside any voice.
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

test('what happens around roles that share a voice is in no place that a greeting can contradict', () => {
  // Voices are compared by identity. Of three roles with one voice the second and third are kept,
  // and the set below merges their doubles.
  const shared = speakers
    .map((role) => voicesOf(role).en)
    .filter((voice, index, all) => all.indexOf(voice) !== index)
  const happens = new Set(shared.flatMap(({ story }) => story.map(([happens]) => happens)))
  // The assistant and the game have places of their own: a desk, and a board.
  for (const { en } of [assistant, game]) for (const [own] of en.story) happens.delete(own)
  const places =
    /\b(doors?|rooms?|houses?|walls?|windows?|stairs|table|roof|floor|streets?|station|corridor|kitchen|attic|school|bridge|caves?|hall)\b/i
  expect([...happens, ...narrators.en.events].filter((text) => places.test(text))).toEqual([])
})
