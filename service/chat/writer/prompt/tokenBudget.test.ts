/*
 * Builds prompts for many mixtures of character, settings, mods, notebook, lore and recap, and
 * checks what is left of them in a small context. `tasks` yields the mixtures one by one from
 * texts of set lengths. One test cuts the finished question to the context and looks for the end
 * of the talk; the other compares the character’s text between a short and a long talk.
 */
import { expect, test } from 'vitest'
import { fitted } from '../../../model/context'
import { mods, sourceIn } from '../../../mods/mod'
import { valuesIn } from '../../../mods/paramValues'
import type { Role } from '../../../roles/role'
import { seedMods } from '../../../seeds/mods'
import { Store } from '../../../store/store'
import type { Message } from '../../message'
import type { ActiveMod } from '../../mods/activeMod'
import type { Task } from '../writer'
import { promptOf, questionOf } from './prompt'

const store = new Store(':memory:')
// Has to run before `gifts` is built, which reads these mods from the store.
seedMods(store)
const gifts = ['lantern-hours', 'crooked-coin'].map((modId): ActiveMod => {
  const mod = store.get(mods, modId)!
  const [{ version }] = mod.versions
  return {
    mod,
    version,
    source: sourceIn('en', mod.versions[0]),
    values: valuesIn('en', mod.versions[0], {}),
  }
})

const sentences = { en: 'The wind turns once more. ', 'zh-Hans': '风又一次转了向。' }
type Language = keyof typeof sentences

/**
 * `repeat` drops the fraction, so a text may be a little shorter than asked for: 240 in English
 * gives 9 sentences of 26 characters, 233 after the trim. A length of 0 gives an empty text.
 */
const textOf = (length: number, language: Language) =>
  sentences[language].repeat(length / sentences[language].length).trim()

/** All that stands beside a talk, each at the length that people give it. */
function* tasks(holds: number, language: Language): Generator<Task> {
  const lengths = language === 'en' ? [0, 4000, 8000, 10_000] : [0, 1000, 2300, 3000]
  const own = { accountId: '', roleId: '', systemPrompt: textOf(lengths.at(-1)! - 500, language) }
  // Thirteen messages from position 0 on, so that the talk ends with the user’s at 12, after the
  // reply at 11. The number in each text tells them apart.
  const said = Array.from({ length: 13 }, (_, position) => ({
    position,
    chatRole: position % 2 ? 'AI' : 'USER',
    chatMessage: `Message ${position}. ${textOf(240, language)}`,
  })) as Message[]
  // With -1 the recap covers none of the messages, so all 13 still compete for room. A 0 would
  // count as no limit in `talkIn`.
  const recap = { isSummary: true, tellsUntil: -1, chatMessage: textOf(1000, language) } as Message
  // Gives 192 tasks: 4 lengths, 3 counts of mods, and two choices each for notebook, lore, recap
  // and settings. Marked messages come only where there are no own settings.
  for (const length of lengths)
    for (const count of [0, 1, 2])
      for (const notebook of ['', textOf(800, language)])
        for (const lore of [[], [`Wind: ${textOf(400, language)}`]])
          for (const earlier of [[], [recap]])
            for (const [settings, marked] of [
              [undefined, said.slice(0, 5)],
              [own, []],
            ] as const)
              yield {
                role: { roleName: 'Mei', roleDetailDesc: textOf(length, language) } as Role,
                language,
                userName: 'Ann',
                settings,
                marked: [...marked],
                mods: gifts.slice(0, count),
                notebook,
                lore,
                messages: [...earlier, ...said],
                holds,
                variation: '',
                multiPass: false,
              }
}

test.each<[holds: number, Language]>([
  [4096, 'en'],
  [4096, 'zh-Hans'],
  [8192, 'en'],
  [8192, 'zh-Hans'],
])('with %i tokens, in %s, the last message is read with the reply before it', (...how) => {
  for (const task of tasks(...how)) {
    const { messages } = fitted(questionOf(promptOf(task)), how[0])
    const [reply, last] = task.messages.slice(-2).map(({ chatMessage }) => chatMessage)
    // Compares the whole text, so a last message that was shortened fails here; something may
    // still follow it.
    expect(messages.at(-1)!.content.startsWith(last!)).toBe(true)
    // The blocks of mods may stand below the reply.
    expect(messages.some(({ content }) => content.startsWith(reply!))).toBe(true)
  }
})

test('a long character is told alike in every turn, without its middle', () => {
  for (const task of tasks(4096, 'en')) {
    // Cuts the talk from its end, so a recap, which stands first, is there in both.
    const characterAfter = (turns: number) =>
      promptOf({ ...task, messages: task.messages.slice(0, turns) }).told.find(
        ({ key }) => key === 'roleCard',
      )?.text
    // Holds because `roomForCharacter` reckons with fixed shares for talk and recap, not with
    // their real size. If it followed the talk, the prompt’s beginning would change from turn to
    // turn. An empty character may be undefined in both.
    expect(characterAfter(3)).toBe(characterAfter(13))
  }
})
