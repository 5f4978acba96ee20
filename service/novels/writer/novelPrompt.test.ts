/*
 * Checks how a told turn without choices appears in the prompt.
 */
import { expect, test } from 'vitest'
import { newGameState } from '@/novels/engine/gameState'
import { summerPlatform } from '../../content/novels/summerPlatform'
import { novelPrompt } from './novelPrompt'

test('a turn without choices ends with its last line, and no empty list to copy', () => {
  const turn = {
    sessionId: 's',
    turnNumber: 1,
    answer: 'Wait',
    locationId: 'kazehama-shore',
    lines: [{ text: 'Rain.' }],
    choices: [],
    gameState: newGameState(),
  }
  const { messages } = novelPrompt({
    novel: summerPlatform,
    language: 'en',
    told: [turn],
    choice: '',
    message: '',
  })
  // The new request is the last message, so the told turn is the one before it; the $ makes sure
  // that no record follows its line.
  expect(messages.at(-2)!.content).toMatch(/"text":"Rain\."}$/)
})
