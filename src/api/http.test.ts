/*
 * Runs http against a real local server and watches the installed feedback, so joining, signing,
 * transfer and the reading of answers are tested together. The mocks and the handle counter start
 * afresh before each test, which lets a test name handles by number. The texts aren't loaded at
 * first, so a sentence shows as its key until a test loads them.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { loadTexts, startLocale } from '@/i18n'
import { testServer } from '@/platform/testServer'
import { installFeedback } from './feedback'
import { http, joinAddress } from './http'

const feedback = {
  toast: vi.fn<(text: string) => void>(),
  showLoading: vi.fn<(text: string) => number>(),
  hideLoading: vi.fn<(handle: number) => void>(),
}

vi.stubGlobal('localStorage', { getItem: () => null })

// Resetting also removes the implementation of showLoading, so it is given again. Handles count
// from 1.
beforeEach(() => {
  vi.resetAllMocks()
  let handles = 0
  feedback.showLoading.mockImplementation(() => ++handles)
  installFeedback(feedback)
})

// Blanks go before leading slashes do; in the other order, ' //ai/x' would keep its slashes. An
// empty host leaves the address alone.
test.each([
  ['/api', '/ai/x', '/api/ai/x'],
  ['/api', 'ai/x', '/api/ai/x'],
  ['/api', ' //ai/x', '/api/ai/x'],
  [' https://a.example ', '/ai/x', 'https://a.example/ai/x'],
  ['', 'https://b.example/ai/x', 'https://b.example/ai/x'],
])('%j and %j join to %s', (host, path, address) => {
  expect(joinAddress(host, path)).toBe(address)
})

test('an answer of any status resolves and shows nothing but the overlay', async () => {
  const host = await testServer((_, answer) =>
    answer.writeHead(500, { 'content-type': 'application/json' }).end('{"error":"Busy"}'),
  )
  expect(await http.post('/x', { host })).toMatchObject({
    statusCode: 500,
    data: { error: 'Busy' },
  })
  expect(await http.post('/x', { host, brief: true })).toEqual({ error: 'Busy' })
  expect(feedback.toast).not.toHaveBeenCalled()
  expect(feedback.hideLoading.mock.calls).toEqual([[1], [2]])
})

// An empty error counts as missing, while errorCode survives from a JSON record.
test.each([
  ['a page of a gateway', 'text/html', '<h1>Bad gateway</h1>'],
  ['nothing', 'text/plain', ''],
  ['a record without a sentence', 'application/json', '{"errorCode":"busy","error":""}'],
])('a refusal that brings %s still has a sentence', async (_, type, body) => {
  const host = await testServer((_, answer) =>
    answer.writeHead(502, { 'content-type': type }).end(body),
  )
  const { data } = await http.get('/x', { host })
  expect(data.error).toBe('main.error')
  expect(data.errorCode).toBe(type.includes('json') ? 'busy' : undefined)
})

// The sentence is read after loadTexts, though the answer came before. It passes only because
// error is a getter; a value fixed on arrival would remain main.error.
test('a refusal that comes before the texts is read in words', async () => {
  const host = await testServer((_, answer) => answer.writeHead(502).end())
  const { data } = await http.get('/x', { host })
  await loadTexts([])
  expect(data.error).toBe('Something went wrong')
  startLocale('en')
})

// An empty success is refused for GET only. The error is thrown inside withFeedback, hence the
// toast.
test.each([
  ['a page', 'POST', 'text/html; charset=utf-8', '<h1>Sign in to this Wi-Fi</h1>'],
  ['nothing', 'GET', 'application/json', ''],
])('a success that brings %s is no answer of the service', async (_, method, type, body) => {
  const host = await testServer((_, answer) =>
    answer.writeHead(200, { 'content-type': type }).end(body),
  )
  const call = http.request({ url: '/x', method, host, errorMsg: 'No network' })
  await expect(call).rejects.toMatchObject({ reason: 'network' })
  expect(feedback.toast.mock.calls).toEqual([['No network']])
})

test('each of two overlapping calls closes only its own overlay', async () => {
  const answers: (() => void)[] = []
  const host = await testServer((_, answer) => void answers.push(() => answer.end('{}')))
  const [first, second] = [http.get('/1', { host }), http.get('/2', { host })]
  // Both calls must have reached the server before either is answered. Their order of arrival
  // isn't certain, so the test races them and sorts the handles.
  await expect.poll(() => answers).toHaveLength(2)
  answers[1]!()
  await Promise.race([first, second])
  expect(feedback.hideLoading).toHaveBeenCalledTimes(1)
  answers[0]!()
  await Promise.all([first, second])
  expect(feedback.hideLoading.mock.calls.flat().sort()).toEqual([1, 2])
})

test('a call that outlasts its time says so once; one in the background never', async () => {
  const host = await testServer(() => {})
  const late = { host, timeout: 30, errorMsg: 'No network' }
  await expect(http.get('/x', late)).rejects.toMatchObject({ errMsg: 'request:fail timeout' })
  expect(feedback.toast.mock.calls).toEqual([['No network']])
  expect(feedback.hideLoading).toHaveBeenCalledTimes(1)

  // The counts stay at 1 from the first call, as mocks are reset only between tests.
  await expect(http.get('/x', { ...late, background: true })).rejects.toThrow()
  expect(feedback.toast).toHaveBeenCalledTimes(1)
  expect(feedback.showLoading).toHaveBeenCalledTimes(1)
})

test.each([
  ['comma', '/x?ids=3%2C5&page=2'],
  ['indices', '/x?ids[0]=3&ids[1]=5&page=2'],
  ['brackets', '/x?ids[]=3&ids[]=5&page=2'],
  ['repeat', '/x?ids=3&ids=5&page=2'],
] as const)('a list written as %s', async (arrayFormat, address) => {
  // The server echoes the address. The comma form is written by transfer from the data, the others
  // by withListQuery beforehand.
  const host = await testServer((call, answer) => answer.end(call.url))
  const data = { ids: [3, 5], page: 2 }
  expect(await http.get('/x', { host, data, arrayFormat, brief: true })).toBe(address)
})
