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
