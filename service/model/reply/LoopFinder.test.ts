/*
 * Feeds whole answers to the finder in pieces and checks its verdict at the end. Plain words count
 * as a loop when the last 1000 letters repeat, text with tags only when the last 4000 do.
 */
import { expect, test } from 'vitest'
import { LoopFinder } from './LoopFinder'

/**
 * Filled up to 400 letters, so that a loop has to be found behind other text.
 */
const before = 'It was late, and the ferry had left. '.padEnd(400, 'Nobody spoke of it. ')
const counted = Array.from({ length: 200 }, (_, index) => `${index}. The tide turns.`).join('\n')

// The refrain comes to 400 + 420 letters and the two boards to 2776, each below its limit. The
// panels fill 4500 letters after the beginning, enough for a loop.
test.each([
  ['a word', 'ha'.repeat(600), true],
  ['a sentence', before + 'She looks at the water. '.repeat(50), true],
  ['Chinese', `${before}${'她看着海面，没有说话。'.repeat(100)}`, true],
  ['a paragraph', 'Who knows? '.padEnd(333, 'abcdefg hijk').repeat(4), true],
  [
    'twice the same',
    Array.from({ length: 500 }, (_, at) => `${at} `)
      .join('')
      .slice(0, 500)
      .repeat(2),
    false,
  ],
  ['a refrain', `${before}${'La la. '.repeat(60)}`, false],
  ['a list', counted, false],
  ['nothing but dashes', before + '- '.repeat(600), true],
  ['a board', '<cell>x</cell>'.repeat(100), false],
  ['two large boards', `<board>${'<cell>x</cell>'.repeat(98)}</board>\n`.repeat(2), false],
  [
    'panels without end',
    before + '<panel><field label="Mood" value="calm"/></panel>\n'.repeat(90),
    true,
  ],
])('%s', (_what, answer, isInLoop) => {
  for (const size of [1, 7, answer.length]) {
    const loops = new LoopFinder()
    for (let at = 0; at < answer.length; at += size) loops.read(answer.slice(at, at + size))
    expect(loops.isInLoop).toBe(isInLoop)
  }
})
