/*
 * Checks both sides of a reply's state block: the state read from it, and the prose left once it
 * is cut out.
 */
import { expect, test } from 'vitest'
import { extractLastStateBlock, withoutStateBlocks } from './stateBlock'

// The last closed block decides, even if it is broken: the second row gives null and doesn't fall
// back to round 1.
test.each([
  ['<state>{"scene":{"round":1}}</state> <State mode=x>\n{"scene":{"round":2}}\n</STATE>', 2],
  ['<state>{"scene":{"round":1}}</state><state>{broken</state>', undefined],
  ['<statement>{"scene":{"round":1}}</statement>', undefined],
  ['<state>[{"scene":{"round":1}}]</state>', undefined],
  ['<state>null</state>', undefined],
  ['<state> </state>', undefined],
  ['<state>{"scene":{"round":1}}', undefined],
])('%s', (reply, round) => {
  const state = extractLastStateBlock(reply)
  if (round === undefined) expect(state).toBeNull()
  else expect(state?.scene?.round).toBe(round)
})

// JSON can carry an own toString that is a number, and turning such an object into text throws.
test('no member that every object has is read: whoever makes a text of it would fail', () => {
  const state = extractLastStateBlock('<state>{"scene":{"mood":{"toString":1,"calm":2}}}</state>')
  expect(state).toEqual({ scene: { mood: { calm: 2 } } })
})

// The loop starts once the tag's name is complete, since a shorter beginning such as "<sta" still
// counts as text.
test('a state is never read, however much of it has arrived', () => {
  const reply = 'Rain.<state mode="x">\n{"secret":1}\n</state> Wind.'
  const start = reply.indexOf('>')
  for (let end = start; end <= reply.length; end++)
    expect('Rain. Wind.').toContain(withoutStateBlocks(reply.slice(0, end)))
  expect(withoutStateBlocks(reply)).toBe('Rain. Wind.')
  expect(withoutStateBlocks('A <statement>')).toBe('A <statement>')
})
