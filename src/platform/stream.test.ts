/*
 * Reads streamed answers from a real local server: how lines are put together from chunks, what
 * ends a transfer, and what a refusal hands over.
 */
import { setTimeout as wait } from 'node:timers/promises'
import { expect, test, vi } from 'vitest'
import { openStream } from './stream'
import { testServer } from './testServer'

test('lines arrive while the answer is written, whole wherever it was cut', async () => {
  // The cut after 9 bytes falls inside 答, which takes bytes 7 to 9 counted from 0. The last words
  // have no line break, so they are not given out as a line.
  const bytes = Buffer.from('event: 答え\ndata: 1\n\ncut off')
  const url = await testServer(async (_, answer) => {
    for (const part of [bytes.subarray(0, 9), bytes.subarray(9)]) {
      answer.write(part)
      await wait(20)
    }
    answer.end()
  })
  const answer = await openStream({ url })
  const lines: string[] = []
  for await (const line of answer.lines()) lines.push(line)
  expect(lines).toEqual(['event: 答え', 'data: 1', ''])
})

test('whoever stops reading stops the transfer', async () => {
  const closed = vi.fn()
  const url = await testServer((_, answer) => {
    answer.on('close', closed)
    answer.write('first\nsecond\n')
  })
  const answer = await openStream({ url })
  for await (const line of answer.lines()) if (line === 'first') break
  // The server hears of the cancelled transfer a little later, hence the polling.
  await expect.poll(() => closed).toHaveBeenCalled()
})

test('a refusal gives its status and body', async () => {
  const url = await testServer((_, answer) => answer.writeHead(409).end('busy'))
  const answer = await openStream({ url })
  expect([answer.statusCode, await answer.text()]).toEqual([409, 'busy'])
})
