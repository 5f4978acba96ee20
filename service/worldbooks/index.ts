import type {} from '@/stories/worldbook'
import { pageOf } from '../discover/paging'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { count, text } from '../frame/fields'
import { wordsIn } from '../roles/words'
import { noWorldbook } from './texts'
import { worldbooks } from './worldbook'

const list = endpoint(
  'GET',
  '/ai/character/worldbook/list',
  { account: 'required', fields: { pageNum: count, pageSize: count } },
  ({ fields, store, account, language }) => {
    const own = store.list(worldbooks, { owner: account.accountId })
    return {
      list: pageOf(own, fields).page.map(({ worldbookId, name, entries }) => ({
        worldbookId,
        name: wordsIn(language, name),
        entryCount: entries.length,
      })),
      total: own.length,
    }
  },
)

/** Readers of a story see what its book is called. */
const detail = endpoint(
  'GET',
  '/ai/character/worldbook/detail',
  { fields: { worldbookId: text } },
  ({ fields: { worldbookId }, store, language }) => {
    const { name } = store.get(worldbooks, worldbookId) ?? fail(404, noWorldbook)
    return { name: wordsIn(language, name) }
  },
)

export const worldbookEndpoints = [list, detail]
