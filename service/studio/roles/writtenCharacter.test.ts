/*
 * Gives readCharacter the same character in the shapes that models answer with, and one that lacks
 * a text.
 */
import { expect, test } from 'vitest'
import { readCharacter } from './writtenCharacter'

const texts = { roleName: 'Odile', roleDesc: 'Repairs clocks.', roleWelcome: 'You are early.' }
/**
 * Written as plain() joins nested parts: a list takes one line per entry, so "dust" stands without
 * a name.
 */
const character = { ...texts, roleDetailDesc: 'job: clocks\nfears: bells\ndust' }

test.each([
  ['plainly', character],
  ['in a list', [character]],
  ['in a record', { character }],
  ['in parts', { ...texts, roleDetailDesc: { job: 'clocks', fears: ['bells', 'dust'] } }],
])('a character is read that a model wrote %s', (_how, answer) => {
  expect(readCharacter(answer)).toEqual(character)
})

test('a character without a greeting is none', () => {
  expect(() => readCharacter({ ...character, roleWelcome: [' '] })).toThrow('roleWelcome')
})
