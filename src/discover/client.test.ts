/*
 * Runs the theme and feed loaders against a faked `http.get`, which answers from a map of paths
 * and notes what it was asked. A test fills the map, calls a loader, then checks both the result
 * and the requests it took. The map and the list are shared by the tests here, so they are emptied
 * before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import { loadFeed, loadThemes } from './client'

/** What the service answers for a path; nothing when the call gets no answer. */
const answers = new Map<string, { statusCode: number; data: unknown }>()
const asked: [path: string, query: unknown][] = []

beforeEach(() => {
  answers.clear()
  asked.length = 0
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.spyOn(http, 'get').mockImplementation(async (url: string, options?: object) => {
    const path = url.replace('/ai/character/', '')
    asked.push([path, (options as { data?: object }).data])
    const answer = answers.get(path)
    // A path that a test left out rejects. The third case below relies on this: `recommend/tags`
    // has no entry, so the loader moves on to `role/type`.
    if (!answer) throw new Error('no answer')
    return { ...answer, header: {} } as never
  })
})

const ok = (data: unknown) => ({ statusCode: 200, data })
const tags = [{ tagName: 'Wuxia', tagValue: 'cultivation' }]
const wuxia = { id: 1, name: 'Wuxia', value: 'cultivation' }

test.each([
  ['the first', { 'recommend/tags/v2': ok({ code: 0, data: { tags } }) }, [wuxia], 1],
  [
    'the second',
    { 'recommend/tags/v2': ok({ code: 5, tags: [] }), 'recommend/tags': ok({ tags }) },
    [wuxia],
    2,
  ],
  [
    'the third',
    {
      'recommend/tags/v2': { statusCode: 500, data: '' },
      'role/type': ok({ roleTag: [{ id: 7, typeName: 'Wuxia', typeTag: 'cultivation' }] }),
    },
    [{ ...wuxia, id: 7 }],
    3,
  ],
])('themes come from %s source that has them', async (_, known, themes, calls) => {
  for (const [path, answer] of Object.entries(known)) answers.set(path, answer)
  expect(await loadThemes()).toEqual(themes)
  // The count shows that the search stops at the first source that will do. Code 5 counts as a
  // failure although the status is 200, hence two calls in the second case.
  expect(asked).toHaveLength(calls)
})

test('a recommendation that fails is asked of the older endpoint, once', async () => {
  const run = { order: 'desc', sessionId: 's1' } as const
  answers.set('recommend', ok({ roleList: [] }))
  await loadFeed('recommend', 2, run)
  answers.set('recommend', { statusCode: 500, data: { error: 'Busy' } })
  await expect(loadFeed('recommend', 1, run)).rejects.toThrow('Busy')
  expect(asked.map(([path]) => path)).toEqual([
    'recommend/v2',
    'recommend',
    'recommend/v2',
    'recommend',
  ])
  // Requests 0 and 1 belong to page 2, requests 2 and 3 to page 1. The older endpoint gets the
  // same query as the newer one, and page 1 drops the session id although the run carries `s1`.
  expect(asked[1]![1]).toEqual(asked[0]![1])
  expect(asked[1]![1]).toMatchObject({ refreshType: 'pull_up', sessionId: 's1', pageNum: 2 })
  expect(asked[3]![1]).toMatchObject({ refreshType: 'init', sessionId: '' })
})
