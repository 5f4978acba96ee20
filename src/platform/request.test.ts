/*
 * Sends real calls to a small server that each test sets up, and compares what comes back. The
 * servers either choose a status and type, echo what they were sent, or leave an answer
 * unfinished. Between them they cover how a call is written, how its answer is read and how it
 * fails.
 */
import { text } from 'node:stream/consumers'
import { expect, test } from 'vitest'
import { request } from './request'
import { testServer } from './testServer'

test('every status resolves, with JSON parsed and any other text as it is', async () => {
  const url = await testServer((call, answer) => {
    // Both bodies are valid JSON, so only the content type decides which one is parsed.
    const json = call.url === '/json'
    answer.writeHead(json ? 500 : 200, { 'content-type': json ? 'application/json' : 'text/plain' })
    answer.end(json ? '{"error":"Busy"}' : '{"kept": true}')
  })
  expect(await request({ url: `${url}/json` })).toMatchObject({
    statusCode: 500,
    data: { error: 'Busy' },
  })
  expect(await request({ url: `${url}/text` })).toMatchObject({ data: '{"kept": true}' })
})

test('data is the query of a GET and the body of anything else', async () => {
  const url = await testServer(async (call, answer) => {
    answer.end(`${call.method} ${call.url} ${await text(call)}`)
  })
  const data = { name: '愛 & co', ids: [3, 5], none: undefined }
  const sent = async (method: string, body: unknown) =>
    (await request({ url: `${url}/x?a=1`, method, data: body })).data
  // The address already has a query, so the data joins it with "&". The undefined value is
  // dropped, and the blank at the end stands before an empty body.
  expect(await sent('GET', data)).toBe('GET /x?a=1&name=%E6%84%9B%20%26%20co&ids=3%2C5 ')
  expect(await sent('PUT', data)).toBe('PUT /x?a=1 {"name":"愛 & co","ids":[3,5]}')
  expect(await sent('POST', '{ "as": "typed" }')).toBe('POST /x?a=1 { "as": "typed" }')
})

test('a call without an answer rejects and says why', async () => {
  // Headers and a first piece arrive, but the body stays open: the limit has to cover reading the
  // text too.
  const url = await testServer((_, answer) => void answer.write('the rest never comes'))
  const stop = new AbortController()
  const stopped = request({ url, signal: stop.signal })
  stop.abort()
  await expect(stopped).rejects.toMatchObject({ errMsg: 'request:fail abort' })
  await expect(request({ url, timeout: 50 })).rejects.toMatchObject({
    errMsg: 'request:fail timeout',
  })
  await expect(request({ url: 'http://localhost:1' })).rejects.toMatchObject({
    errMsg: 'request:fail network',
  })
})
