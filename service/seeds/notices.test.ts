import { expect, test } from 'vitest'
import { notices } from '../activity/notice'
import { testClient } from '../testing/testClient'
import { retellNewest } from './notices'

test.each(['en', 'zh-Hans', 'ja', 'ko'])(
  'whom the newest announcement names in %s is found, in an older store, too',
  async (language) => {
    const { store, get } = testClient()
    const [newest] = store.list(notices, { limit: 1 })
    store.put(notices, { ...newest!, subtitle: 'Twelve new characters' })
    retellNewest(store)
    const read = async (path: string) => (await get(`/ai/character/${path}`, { language })).data
    const { noticeList } = await read('notice/list?pageNum=1&pageSize=1')
    const { roleName } = await read('role/detail?roleId=mei-lantern')
    expect(noticeList[0].subtitle).toContain(roleName)
    expect(noticeList[0].content).toContain(roleName)
  },
)
