/*
 * Checks which inputs are accepted as a share code and in what form they come back, and which text
 * a refused template leads to. The code under test is put together with checkSymbolOf, so the
 * cases vary one valid code instead of spelling out its last symbol.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import { checkSymbolOf, validateShareCodeInput } from './shareCode'
import { templateRefusal } from './templateRefusal'

/**
 * The cases below replace its 10 and its A, so both must stay in it.
 */
const body = '10ABCXYZ'
const code = `VX-NB-${body}${checkSymbolOf(body)}`

test.each([
  ['as it stands', code],
  ['in lower case with blanks', ` ${code.toLowerCase().replaceAll('-', ' ')}`],
  ['with an ideographic space', code.replace('-', '\u3000')],
  ['as a link', `https://velmora.example/s/${code.slice(3)}`],
  ['with letters for digits', code.replace('10', 'lO')],
])('a code is known %s', (_, input) => {
  expect(validateShareCodeInput(input)).toEqual({ status: 'ok', canonical: code, codeType: 'NB' })
})

// B in place of A adds 32 to the fifth power to the sum, which the prime 37 doesn't divide, so the
// check symbol can't match. U is no symbol of a body at all, which makes the code malformed before
// any sum is done.
test.each([
  ['  ', 'empty'],
  [code.replace('A', 'B'), 'checksum'],
  [code.replace('A', 'U'), 'malformed'],
  [code.slice(0, -1), 'malformed'],
  [`${code}0`, 'malformed'],
  [code.replace('NB', 'N1'), 'malformed'],
  [code.replace('VX', 'VY'), 'malformed'],
])('%j is %s', (input, status) => {
  expect(validateShareCodeInput(input).status).toBe(status)
})

// templateRefusal returns translated sentences, so the texts must be loaded before the patterns
// can match.
beforeAll(() => loadTexts(['roomPanels', 'shared']))
test.each([
  ['a full library', 400, { errorCode: 'TEMPLATE_LIMIT_REACHED', error: 'No.' }, /limit/],
  ['a code that was taken back', 404, { messageKey: 'shareCode.errRevoked' }, /stopped sharing/],
  ['a suspended account', 403, { error: 'Your account is suspended.' }, /suspended/],
  ['a fault', 500, {}, /Couldn't save/],
  ['no network', undefined, undefined, /network/i],
])('a shared template is refused for %s', (_, statusCode, data, told) => {
  expect(templateRefusal({ statusCode, data }, 'template.saveFailed')).toMatch(told)
})

test('a check symbol of 0 or 1 may be written as a letter', () => {
  // 37 divides the first body, and leaves 1 of the second.
  expect(validateShareCodeInput('VX-NB-00000015O').status).toBe('ok')
  expect(validateShareCodeInput('VX-NB-00000016i')).toMatchObject({ canonical: 'VX-NB-000000161' })
})
