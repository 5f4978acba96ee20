/*
 * Checks how prose is split into deeds and speech. A leading star in an expected part marks a
 * deed, so "*She loo" says that an unclosed deed counts already, while a stressed word stays in
 * its sentence.
 */
import { expect, test } from 'vitest'
import { partsOfText } from './deeds'

test.each([
  ['You came.', ['You came.']],
  ['*She looks up.* You came.', ['*She looks up.', 'You came.']],
  ['*微笑*你来了。**她坐下。**', ['*微笑', '你来了。', '*她坐下。']],
  ['New? *says Pip.*\n\nNobody told the cat.', ['New?', '*says Pip.', 'Nobody told the cat.']],
  ['You *really* came. No. *Never* again.', ['You really came. No. Never again.']],
  ['我**真的**累了。', ['我真的累了。']],
  ['What is 6*7 or 3*4? 6 * 7 = * ?', ['What is 6*7 or 3*4? 6 * 7 = * ?']],
  ['* a lamp\n* a key', ['* a lamp\n* a key']],
  ['*', ['*']],
  ['You came. *She loo', ['You came.', '*She loo']],
])('%j is told in parts', (text, parts) =>
  expect(partsOfText(text).map((part) => (part.isDeed ? '*' : '') + part.text)).toEqual(parts),
)
