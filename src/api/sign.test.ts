/*
 * Checks the layout of a token and that its random part makes it unique.
 */
import { expect, test } from 'vitest'
import { sign } from './sign'

const key = '0F1E2D3C-4B5A-4978-8695-A4B3C2D1E0F1'
const secret = '7A6B5C4D-3E2F-4011-9283-746556473829'

test('a token is what the service computes from the same parts', () => {
  // The 999 milliseconds are cut off, and 60 seconds on 1735689600 give the 1735689660 at the end.
  expect(sign(key, secret, 60, 1735689600_999, 'k3x9q0zb')).toBe(
    '004fcc968412215b793766e4d82bdf8536537d89d181735689600k3x9q0zb1735689660',
  )
})

test('two tokens of the same second differ', () => {
  const tokens = [sign(key, secret, 60, 1735689600_000), sign(key, secret, 60, 1735689600_000)]
  expect(new Set(tokens).size).toBe(2)
  for (const token of tokens)
    expect(token).toMatch(/^004[0-9a-f]{40}1735689600[0-9a-z]{8}1735689660$/)
})
