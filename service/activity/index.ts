/*
 * Tells everybody's announcements, and clears the notice that is meant for one account. The list
 * puts the host's files together with the scripted notice, cuts out the page that was asked for,
 * and only then picks the words in the reader's language. The inbox endpoints join these in one
 * list.
 */
import { accounts } from '../frame/account'
import { paging, pageOf } from '../frame/paging'
import { endpoint } from '../frame/endpoint'
import { wordsIn } from '../frame/words'
import { configuredModel } from '../model/languageModel'
import { announcementsIn } from './announcements'
import { inboxEndpoints } from './inbox'
import { scripted } from './scripted'

const list = endpoint(
  'GET',
  '/ai/character/notice/list',
  { fields: paging },
  async ({ fields, store, language }) => {
    // The files are read at each request, so a new or changed one shows without a restart.
    const written = await announcementsIn(store.dataDir)
    // Joined before the page is cut, so the scripted notice stands at the head of the first page
    // and counts towards its size. The model is looked up each time, so the notice goes as soon as
    // one is configured.
    const told = configuredModel() ? written : [scripted, ...written]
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
