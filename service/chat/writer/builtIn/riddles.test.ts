/*
 * Plays one riddle through to both of its endings, feeding each reply back in as part of the next
 * chat, since the game reads its place from there.
 */
import { expect, test } from 'vitest'
import type { Message } from '../../message'
import type { Task } from '../writer'
import { riddles } from './riddles'
import { riddleTexts } from './riddleTexts'

const play = (...said: string[]) => {
  // Roles alternate, with the user at index 0, so a chat can be passed as plain strings.
  const messages = said.map((chatMessage, index) => ({
    chatMessage,
    chatRole: index % 2 ? 'AI' : 'USER',
  })) as Message[]
  return riddles({ language: 'en', messages } as Task).text
}

test('a riddle ends with the right answer, or with the second wrong one', () => {
  const { riddles, over } = riddleTexts.en
  const dealt = play('Hi')
  expect(dealt).toContain(riddles[0]!.question)
  const hinted = play('Hi', dealt, 'A shark?')
  expect(hinted).toContain(riddles[0]!.hint)
  expect(hinted).not.toContain(over)
  for (const last of [play('Hi', dealt, 'A comb'), play('Hi', dealt, 'A shark', hinted, 'A dog')]) {
    expect(last).toContain(over)
    expect(last).toContain(riddles[1]!.question)
  }
})
