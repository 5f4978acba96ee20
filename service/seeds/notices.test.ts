/*
 * Checks that retellNotices brings an older store to the present announcements. Both tests spoil a
 * seeded store by hand, run the function, and then look at the outcome, once through the service's
 * own answers and once in the store.
 */
import { expect, test } from 'vitest'
import { notices } from '../activity/notice'
import { testClient } from '../testing/testClient'
import { retellNotices } from './notices'

test.each(['en', 'zh-Hans', 'ja', 'ko'])(
  'whom the newest announcement names in %s is found, in an older store, too',
  async (language) => {
    const { store, get } = testClient()
    const [newest] = store.list(notices, { limit: 1 })
    store.put(notices, { ...newest!, subtitle: 'Twelve new characters' })
    retellNotices(store)
    const read = async (path: string) => (await get(`/ai/character/${path}`, { language })).data
    const { noticeList } = await read('notice/list?pageNum=1&pageSize=2')
    const { roleName } = await read('role/detail?roleId=mei-lantern')
    expect(noticeList[1].subtitle).toContain(roleName)
    expect(noticeList[1].content).toContain(roleName)
  },
)

test('22 announcements of an older store become the last two, under the ids that devices know', () => {
  const { store } = testClient()
  const before = store.list(notices)
  for (let release = 1; release <= 22; release++) {
    const id = `release-${release}`
    // Releases 21 and 22 keep the time they were seeded with, because retelling does not touch
    // createTime and the comparison at the end includes it. The other twenty have to be gone.
    const { createTime = '' } = store.get(notices, id) ?? {}
    store.put(notices, { id, createTime, title: `What is new in 1.${release}`, content: 'Speed' })
  }
  retellNotices(store)
  expect(store.list(notices)).toEqual(before)
})
