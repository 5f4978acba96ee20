/*
 * Checks when a followed role carries the mark of an update, and how a visit removes it before the
 * service has answered. Each test starts with a fresh store, fills its lists by hand and reads the
 * mark through `hasUpdate`. Only the call to the service is replaced, so the real steps of marking
 * and taking back run.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { useSession } from '@/account'
import { http } from '@/api/http'
import { markRoleViewed, useChatFollow } from '.'
import { dedupRoleListByRoleId } from './chatFollow'

const seen = '2026-01-01T00:00:00.000Z'
const edited = '2026-01-02T00:00:00.000Z'

let follow: ReturnType<typeof useChatFollow>
beforeEach(() => {
  vi.stubGlobal('localStorage', { getItem: () => null, setItem() {}, removeItem() {} })
  setActivePinia(createPinia())
  follow = useChatFollow()
})

const answer = (statusCode: number) => ({ statusCode, data: {}, header: {} }) as never

test.each([
  ['edited after the last visit', { lastViewedAt: seen, contentLastEditedAt: edited }, true],
  ['updated after the last visit', { lastViewedAt: seen, lastUpdateTime: edited }, true],
  ['edited before the last visit', { lastViewedAt: edited, contentLastEditedAt: seen }, false],
  ['never visited', { contentLastEditedAt: edited }, false],
  ['never changed', { lastViewedAt: seen }, false],
])('a role that was %s is marked: %s', (_, times, marked) => {
  follow.setFollowList({ list: [{ characterRoleId: 'mei', ...times }] })
  expect(follow.hasUpdate('mei')).toBe(marked)
})

test('the mark goes when the role opens, and comes back when the service refuses', async () => {
  const changed = { lastViewedAt: seen, contentLastEditedAt: edited }
  follow.setFollowList({ list: [{ characterRoleId: 'mei', ...changed }] })
  follow.setUpdateStripList([{ roleId: 'mei', ...changed }])
  const post = vi.spyOn(http, 'post')

  // A refusal comes either as an answer other than 200 or as a rejected request; both must lead to
  // the same taking back.
  for (const refusal of [answer(500), Promise.reject(new Error('offline'))]) {
    post.mockReturnValueOnce(Promise.resolve(refusal))
    const marking = markRoleViewed('mei')
    // Read before the await: the visit is noted in the same call, while the request is still under
    // way.
    expect(follow.hasUpdate('mei')).toBe(false)
    await marking
    expect(follow.hasUpdate('mei')).toBe(true)
    expect(follow.updateStripList[0]!.lastViewedAt).toBe(seen)
  }

  post.mockResolvedValueOnce(answer(200))
  await markRoleViewed('mei')
  expect(follow.hasUpdate('mei')).toBe(false)
})

test('a visit is taken back once', () => {
  follow.setFollowList({ list: [{ characterRoleId: 'mei', lastViewedAt: seen }] })
  follow.optimisticMarkViewed({ roleId: 'mei', fromTime: seen })
  follow.revertOptimisticMarkViewed({ roleId: 'mei' })
  // The first taking back also forgets the saved time. If it were kept, the second would put
  // `seen` over this newer value.
  follow.followList[0]!.lastViewedAt = edited
  follow.revertOptimisticMarkViewed({ roleId: 'mei' })
  expect(follow.followList[0]!.lastViewedAt).toBe(edited)
})

test('nothing of it outlives the session', () => {
  follow.setFollowList({ list: [{ characterRoleId: 'mei' }], sortOrder: 'roleName' })
  follow.setUpdateStripList([{ roleId: 'mei' }])
  // The store watches the session with a sync flush, so the lists are empty as soon as this
  // returns.
  useSession().logout()
  expect([follow.followList, follow.updateStripList, follow.sortOrder]).toEqual([
    [],
    [],
    'followedAt',
  ])
})

test('a list holds a role once, by whichever id it brings', () => {
  // Ids are compared as text, so 1 and '1' are one role; the two records without an id both stay.
  const roles = [{ characterRoleId: 1 }, { roleId: '1' }, { id: 2 }, {}, {}]
  expect(dedupRoleListByRoleId(roles)).toEqual([{ characterRoleId: 1 }, { id: 2 }, {}, {}])
})
