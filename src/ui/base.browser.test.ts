/*
 * Checks in a browser that an unbreakable name, 61 emoji held together by zero-width joiners, does
 * not widen its 300-pixel grid column.
 */
import { expect, test } from 'vitest'
import './base.css'

test('a name that never breaks leaves the button below it in its place', () => {
  const name = `👩${'\u200d👩'.repeat(60)}`
  document.body.innerHTML = `<div style="display: grid; width: 300px"><b>${name}</b><button>Add</button></div>`
  const [grid, button] = ['div', 'button'].map((each) => document.querySelector(each)!)
  expect(button!.clientWidth).toBe(grid!.clientWidth)
})
