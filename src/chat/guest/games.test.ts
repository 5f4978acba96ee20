/*
 * Checks that words in a role's name or description mark it as playing games, and that words in a
 * reply mark a game's end, whatever their letter case.
 */
import { expect, test } from 'vitest'
import { isGameOver, isGameRole } from './games'

test.each([
  [{ roleName: 'Level 5' }, true],
  [{ roleName: 'Odo', roleDesc: 'A GAME of chance' }, true],
  [{ roleName: 'Mara', roleDesc: 'Solves murders' }, false],
  [{}, false],
])('%j plays games: %s', (role, plays) => expect(isGameRole(role)).toBe(plays))

test.each([
  ['**GAME OVER** [GAME_END]', true],
  ['恭喜通关！', true],
  ['The game goes on.', false],
  ['', false],
])('%j ends one: %s', (reply, ends) => expect(isGameOver(reply)).toBe(ends))
