import { accounts } from '../frame/account'
import { paging, pageOf } from '../frame/paging'
import { endpoint } from '../frame/endpoint'
import { wordsIn } from '../frame/words'
import { configuredModel } from '../model/languageModel'
import { inboxEndpoints } from './inbox'
import { notices } from './notice'
import { scripted } from './scripted'

const list = endpoint(
  'GET',
  '/ai/character/notice/list',
  { fields: paging },
  ({ fields, store, language }) => {
    const told = [...(configuredModel() ? [] : [scripted]), ...store.list(notices)]
    return {
      noticeList: pageOf(told, fields).page.map((notice) => ({
        id: notice.id,
        title: wordsIn(language, notice.title),
        subtitle: notice.subtitle && wordsIn(language, notice.subtitle),
        content: wordsIn(language, notice.content),
        createTime: notice.createTime,
      })),
    }
  },
)

/** The notice that is meant for this account alone, and told until it is read. */
const readOwnNotice = endpoint(
  'POST',
  '/ai/character/updateHasReadNotive',
  { account: 'evenBanned' },
  ({ store, account }) => void store.put(accounts, { ...account, unreadNotice: undefined }),
)

export const activityEndpoints = [list, readOwnNotice, ...inboxEndpoints]
