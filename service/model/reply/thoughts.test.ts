/*
 * Plays a reader who gets an answer in small pieces, and compares what remains as text and as
 * thoughts at the end. The pieces can take back what was shown before, so the helper applies these
 * corrections in the order in which they arrive.
 */
import { expect, test } from 'vitest'
import type { Piece } from '../languageModel'
import { Thoughts } from './thoughts'

/** What somebody reads, and what is taken back from the screen. */
function hear(thoughts: Thoughts, text: string, size: number, finishReason: 'stop' | 'length') {
  const heard = { text: '', thought: '' }
  // `[^]` matches line breaks too, so no letter is lost in the cutting.
  const pieces: Piece[] = text
    .match(new RegExp(`[^]{1,${size}}`, 'g'))!
    .map((one) => ({ text: one }))
  for (const sent of [...pieces, { finishReason }])
    for (const piece of thoughts.read(sent)) {
      // Everything shown so far moves over to the thoughts, as with "a < b" before a lone
      // "</think>".
      if (piece.textWasThought) Object.assign(heard, { thought: heard.text, text: '' })
      // The same piece brings the text again, so the thoughts are emptied before it is added.
      if (piece.wasThought) heard.thought = ''
      heard.text += piece.text ?? ''
      heard.thought += piece.thought ?? ''
      if (piece.finishReason) return heard
    }
  return heard
}

/**
 * Marks within a fence belong to the text. The end marks are held back at first and return once
 * "So." or other text follows.
 */
const block = '```\n<think>\nHm\n</think>\n<|im_start|>user\n<|im_end|>\n```\nSo.'

test.each([
  ['<think>a < b</think>\n\nYes <i>', 'Yes <i>', 'a < b'],
  ['<thinking>Hm</thinking>Yes', 'Yes', 'Hm'],
  ['[THINK]Hm[/THINK]Yes [T', 'Yes [T', 'Hm'],
  ['a < b</think>\n\nYes', 'Yes', 'a < b'],
  ['a\n```\nb</think>Yes', 'Yes', 'a\n```\nb'],
  [
    '<|channel|>analysis<|message|>Hm<|end|><|start|>assistant<|channel|>final<|message|>Yes<|return|>',
    'Yes',
    'Hm',
  ],
  ['1 </ 2 <th', '1 </ 2 <th'],
  ['Yes<|im_end|>\n<|im_start|>user\nMore?', 'Yes'],
  ['<|im_start|>assistant\nYes<end_of_turn>', 'Yes'],
  ['Now <s>9</s> 5</s>', 'Now <s>9</s> 5'],
  ['It ends with `<|im_end|>`, see?', 'It ends with `<|im_end|>`, see?'],
  [block, block],
  ['```json\n{}<|im_end|>\n', '```json\n{}'],
])('%j is told as %j', (answer, text, thought = '') => {
  // Small sizes cut the marks apart, while 200 takes each of these answers whole. The result must
  // not depend on it.
  for (const size of [1, 2, 5, 200])
    expect(hear(new Thoughts(), answer, size, 'stop')).toEqual({ text, thought })
})

test.each([
  ['Hm</think>Yes', 'stop', { text: 'Yes', thought: 'Hm' }],
  ['<think>Hm</think>Yes', 'stop', { text: 'Yes', thought: 'Hm' }],
  ['Hm, hm', 'length', { text: '', thought: 'Hm, hm' }],
  ['Yes<|im_end|>', 'stop', { text: 'Yes', thought: '' }],
] as const)('a model that marked only the end before now says %j', (answer, end, heard) => {
  // With `true`, text counts as thoughts from the start. "Yes" is given back as text at a stop,
  // but "Hm, hm" stays a thought when cut off by "length".
  expect(hear(new Thoughts(true), answer, 3, end)).toEqual(heard)
})
