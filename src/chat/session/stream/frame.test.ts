/*
 * Checks that readFrame trims each line, that an id counts only for the event line after it, and
 * that an event line with nothing below it yields no event.
 */
import { expect, test } from 'vitest'
import { readFrame } from './frame'

test.each([
  ['id: 7\nevent: answer\ndata: {"a": 1}', [{ id: 7, name: 'answer', data: '{"a": 1}' }]],
  [' event: answer \r\n data: [DONE]\r\n', [{ name: 'answer', data: '[DONE]' }]],
  [
    'id: 1\nevent: waiting\nid: 2\nevent: done\ndata: {}',
    [
      { id: 1, name: 'waiting', data: '' },
      { id: 2, name: 'done', data: '{}' },
    ],
  ],
  ['id: 7', []],
  ['event: answer', []],
  ['data: {"a": 1}', []],
  [': pong', []],
  ['{"type": "cg_update"}', []],
])('%j', (text, events) => expect(readFrame(text)).toEqual(events))
