/*
 * Asks sendFile for stretches of a ten-letter file and compares status, headers and body. Another
 * test checks that an answer reads from the file's own bytes instead of a copy.
 */
import { expect, test } from 'vitest'
import { collectGarbage } from '../testing/collectGarbage'
import { sendFile } from './sendFile'

const alphabet = new TextEncoder().encode('abcdefghij')

const ask = (range?: string, method = 'GET') =>
  sendFile(new Request('http://x/', { method, headers: range ? { range } : {} }), alphabet, {
    'content-type': 'audio/wav',
  })

// Letters count from 0 and the last one named is included: 'bytes=4-' gives six letters, 4 to 9. A
// stretch that is empty or starts past the end gets 416, while a header that isn't understood gets
// the whole file.
test.each([
  [undefined, 200, 'abcdefghij', null],
  // How Apple's player finds out whether a service knows stretches.
  ['bytes=0-1', 206, 'ab', 'bytes 0-1/10'],
  ['bytes=4-', 206, 'efghij', 'bytes 4-9/10'],
  ['bytes=4-99', 206, 'efghij', 'bytes 4-9/10'],
  ['bytes=-3', 206, 'hij', 'bytes 7-9/10'],
  ['bytes=-99', 206, 'abcdefghij', 'bytes 0-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
  ['bytes=10-12', 416, '', 'bytes */10'],
  ['bytes=-0', 416, '', 'bytes */10'],
  ['bytes=5-2', 200, 'abcdefghij', null],
  ['bytes=-', 200, 'abcdefghij', null],
  ['bytes=0-1,4-5', 200, 'abcdefghij', null],
  ['lines=1-2', 200, 'abcdefghij', null],
])('%s is answered with %i and "%s"', async (range, status, text, contentRange) => {
  const answer = ask(range)
  expect(answer.status).toBe(status)
  expect(answer.headers.get('content-range')).toBe(contentRange)
  expect(answer.headers.get('content-length')).toBe(`${text.length}`)
  expect(await answer.text()).toBe(text)
})

test.each(['', 'bytes=4-'])(
  'whoever reads a file by "%s" holds it for others, too',
  async (range) => {
    // The content is made in a function of its own, so that afterwards only the answer can keep it
    // in memory.
    const read = () => {
      const content = alphabet.slice()
      const request = new Request('http://x/', { headers: { range } })
      return { file: new WeakRef(content), answer: sendFile(request, content, {}) }
    }
    const { file, answer } = read()
    await collectGarbage()
    expect(file.deref()).toBeDefined()
    // Reading comes last, so that the answer itself is still in use during the collection.
    await answer.text()
  },
)

test('a question for the size alone is told the whole size', () => {
  // HEAD ignores the range, so the length is 10 and not 2.
  const answer = ask('bytes=0-1', 'HEAD')
  expect(answer.status).toBe(200)
  expect(answer.headers.get('content-length')).toBe('10')
  expect(answer.headers.get('accept-ranges')).toBe('bytes')
})
