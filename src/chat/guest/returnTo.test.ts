/*
 * Checks that returned messages gather at the top of a field, in order, and that text typed
 * meanwhile is kept behind them.
 */
import { expect, test } from 'vitest'
import { returnTo } from './returnTo'

test('messages come back in their order, before what is being typed', () => {
  const field = { value: '' }
  const giveBack = returnTo(field)
  giveBack('One.')
  field.value += '\nFour'
  giveBack('Two.')
  giveBack('Three.')
  expect(field.value).toBe('One.\nTwo.\nThree.\nFour')
  field.value = 'Anew'
  giveBack('Five.')
  expect(field.value).toBe('Five.\nAnew')
})

// "Hit the road" begins with "Hi" but not with that whole line, so all of it counts as typed.
test.each(['Hi there', 'Hit the road', 'Hi\n\n', '\nWell'])(
  'what was typed since stays whole: %j',
  (typed) => {
    const field = { value: '' }
    const giveBack = returnTo(field)
    giveBack('Hi')
    field.value = typed
    giveBack('Anybody?')
    expect(field.value.replace('Anybody?\n', '')).toBe(typed)
  },
)
