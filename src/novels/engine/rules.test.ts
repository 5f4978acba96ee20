/*
 * Checks the engine's rules that need no running game: conditions of choices, merging of state,
 * reading of stored lines, the progress bar and the slot of the automatic save. The functions are
 * called directly with small values, and one sample state serves both the choice and the merge
 * tests.
 */
import { expect, test } from 'vitest'
import type { Choice, GameState } from '../records'
import { isChoiceAvailable } from './choice'
import { applyStateChanges, newGameState } from './gameState'
import { charactersOf, readList, scriptOfRow } from './lines'
import { nextProgress } from './Progress'
import { automaticNames, slotForAutomaticSave, slotsOf } from './slots'

const state: GameState = {
  ...newGameState(),
  characterAffection: { hina: 4 },
  flags: { met: true },
  variables: { day: 1 },
  inventory: ['umbrella'],
}

// A character without an entry has affection 0, so asking 1 of "ogata" fails. A flag that was
// never set is not the same as false: asking for "gone: false" fails because the state holds no
// such name.
test.each<[Choice['condition'], boolean]>([
  [undefined, true],
  [{ affection: { hina: 4 } }, true],
  [{ affection: { hina: 5 } }, false],
  [{ affection: { ogata: 1 } }, false],
  [{ flags: { met: true } }, true],
  [{ flags: { gone: false } }, false],
  [{ variables: { day: 1 } }, true],
  [{ variables: { day: '1' } }, false],
  [{ items: ['umbrella'] }, true],
  [{ items: ['umbrella', 'ticket'] }, false],
])('a choice asks for %j: %s', (condition, isAvailable) => {
  expect(isChoiceAvailable({ text: 'Stay', condition }, state)).toBe(isAvailable)
})

test('a turn changes what it names, and leaves the rest', () => {
  // The merge writes into the nested objects. A spread alone would share them with the sample
  // state and change it for other tests, hence the deep copy.
  const changed = structuredClone({ ...state, unlockedCGs: ['a', 'b'] })
  // The two empty texts differ on purpose: a location is taken unless it is undefined, while an
  // empty time of day is ignored and "morning" stays.
  applyStateChanges(changed, {
    characterAffection: { ogata: 1 },
    inventory: ['ticket'],
    unlockedCGs: ['b', 'c'],
    currentLocation: '',
    timeOfDay: '',
  })
  expect(changed).toMatchObject({
    characterAffection: { hina: 4, ogata: 1 },
    flags: { met: true },
    inventory: ['ticket'],
    unlockedCGs: ['a', 'b', 'c'],
    currentLocation: '',
    timeOfDay: 'morning',
  })
})

test('stored lines are read in every form they have', () => {
  const lines = [{ text: 'Hello' }]
  expect(readList(JSON.stringify(lines))).toEqual(lines)
  expect(scriptOfRow({ role: 'assistant', aiDialogues: lines }).kind).toBe('turn')
  // "torn" is no JSON, so the list reads as empty and the message is cut instead. Blank lines drop
  // out, but the spaces around "Two" stay.
  const plain = {
    role: 'assistant',
    aiDialogues: 'torn',
    message: 'One\r\n\n Two \n',
    characterId: 'hina',
  }
  expect(scriptOfRow(plain).lines.map(({ text }) => text)).toEqual(['One', ' Two '])
})

test('an emoji is typed as a whole', () => {
  expect(charactersOf('Hi 👨‍👩‍👧!')).toEqual(['H', 'i', ' ', '👨‍👩‍👧', '!'])
})

test('the bar goes half the way by itself, and never to its end', () => {
  const after = (ticks: number, told: number) => {
    let shown = 1
    for (let tick = 1; tick <= ticks; tick++) shown = nextProgress(shown, tick * 500, 40_000, told)
    return shown
  }
  // 40 ticks of 500 ms are 20,000 of the estimated 40,000 ms, half the time, and the bar stands
  // near 25.
  expect(after(40, 0)).toBeCloseTo(25, 0)
  expect(after(1000, 0)).toBe(50)
  expect(after(100, 80)).toBe(80)
  // Even a told 100 stops at 95.
  expect(after(1000, 100)).toBe(95)
})

test('an automatic save takes nothing from the player', () => {
  const save = (saveSlot: number | string, saveName = 'Mine') => ({
    saveId: 's',
    saveSlot,
    saveName,
  })
  const slotWith = (...saves: ReturnType<typeof save>[]) => slotForAutomaticSave(slotsOf(saves))
  expect(slotWith()).toBe(10)
  expect(slotWith(save(10, automaticNames[3]))).toBe(10)
  // The text "10" counts as slot 10, which holds a save of the player's. With 9 taken too, the
  // last empty slot is 8.
  expect(slotWith(save('10'), save(9))).toBe(8)
  expect(slotWith(...Array.from({ length: 10 }, (_, index) => save(index + 1)))).toBeUndefined()
})

test('the automatic save is known in every language', () => {
  const tables = import.meta.glob<Record<string, string>>('../../i18n/texts/novels/*.ts', {
    eager: true,
    import: 'default',
  })
  const names = Object.values(tables).map((texts) => texts['galgame.player.save.autoSaveError'])
  // Both sides are sorted because only the set of names matters, not the order of the files. A
  // changed translation must be changed in the list as well.
  expect(names.toSorted()).toEqual(automaticNames.toSorted())
})
