/*
 * Pins encryption to one known result, and checks that decrypting gives back text with characters
 * of several bytes.
 */
import { expect, test } from 'vitest'
import { decrypt, encrypt } from './cipher'

const key = '1234567890123456'

test('an account id is written as the service reads it', () => {
  expect(encrypt('1001', key)).toBe('yerQAVAF6zXNBqEq/Cq36g==')
})

test('any text comes back', () => {
  const text = '角色 · ролик 🦊, longer than one block'
  expect(decrypt(encrypt(text, key), key)).toBe(text)
})
