/*
 * Stores notebook texts under an account, so that they can be used apart from a single
 * conversation. The endpoints list, read, add and delete them; there is no change in place, as
 * each save makes a new template. `requireTemplate` and `addTemplate` are also used by the share
 * codes, so that ownership and the limit hold there too.
 */
import { randomUUID } from 'node:crypto'
import { countUnicodeCodePoints } from '@/ui/format/codePoints'
import { endpoint, type Call } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import type { Account } from '../../frame/account'
import { defineKind } from '../../store/kind'
import { maxLength } from './notepad'
import { noTemplate, refused, tooLong } from './texts'

/** A notebook text that its owner can use in any conversation. */
export interface Template {
  templateId: string
  accountId: string
  title: string
  content: string
  createTime: string
}

export const templates = defineKind<Template>({
  name: 'notepadTemplate',
  id: ({ templateId }) => templateId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  // `createTime` is an ISO string, and the store is given its milliseconds.
  time: ({ createTime }) => Date.parse(createTime),
})

const maxCount = 30
const maxTitle = 60
const folder = '/ai/character/notepad/template'

type Owner = Pick<Call<object, Account>, 'account' | 'store'>

/**
 * A template of another account gets the same 404 as one that does not exist, so the answer does
 * not give away which ids are in use.
 */
export function requireTemplate({ account, store }: Owner, templateId: string): Template {
  const template = store.get(templates, templateId)
  return template?.accountId === account.accountId ? template : fail(404, noTemplate)
}

/**
 * Checks the count alone. `save` checks title and length before it calls this, and an import takes
 * both from a template that is already stored. A new caller with other text must check it first.
 */
export function addTemplate({ account, store }: Owner, title: string, content: string) {
  const { accountId } = account
  // With 29 stored one more is added, with 30 the next is refused.
  if (store.list(templates, { owner: accountId }).length >= maxCount)
    fail(400, refused, { errorCode: 'TEMPLATE_LIMIT_REACHED' })
  const createTime = new Date().toISOString()
  store.put(templates, { templateId: randomUUID(), accountId, title, content, createTime })
}

/**
 * Gives the length in place of the content, which `read` fetches for one template at a time.
 */
const list = endpoint('GET', `${folder}s`, { account: 'required' }, ({ account, store }) => ({
  list: store
    .list(templates, { owner: account.accountId })
    .map(({ templateId, title, content }) => ({
      templateId,
      title,
      contentRunes: countUnicodeCodePoints(content),
    })),
}))

const read = endpoint(
  'GET',
  folder,
  { account: 'required', fields: { templateId: text } },
  ({ fields: { templateId }, ...call }) => ({ content: requireTemplate(call, templateId).content }),
)

const save = endpoint(
  'POST',
  `${folder}/save`,
  { account: 'evenBanned', fields: { title: text, content: text } },
  ({ fields: { title, content }, ...call }) => {
    // A title of blanks alone is refused. One of 60 UTF-16 units passes and one of 61 does not;
    // the content below is counted in code points instead.
    if (!title.trim() || title.length > maxTitle)
      fail(400, refused, { errorCode: 'TEMPLATE_TITLE_INVALID' })
    // The notepad's own limit, so that a template is never too long to be saved as a notebook.
    if (countUnicodeCodePoints(content) > maxLength)
      fail(400, tooLong, { errorCode: 'TEMPLATE_TOO_LONG' })
    addTemplate(call, title, content)
  },
)

const remove = endpoint(
  'POST',
  `${folder}/delete`,
  { account: 'evenBanned', fields: { templateId: text } },
  ({ fields: { templateId }, ...call }) => {
    // The delete goes by id alone, so the owner must be checked first.
    requireTemplate(call, templateId)
    call.store.delete(templates, templateId)
  },
)

export const templateEndpoints = [list, read, save, remove]
