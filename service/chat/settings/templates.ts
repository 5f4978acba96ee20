/*
 * Lets people write example dialogues, keep them private or offer them for the library, where
 * others can take them over. A new template starts as waiting or private, and an administrator's
 * verdict makes it public or private. The library is sorted from a small outline of the public
 * templates, and full records are fetched only for the page that is asked for. Uses are counted by
 * comparing the turns that an account took over with the stored text, so both must be turned into
 * JSON alike.
 */
import { randomUUID } from 'node:crypto'
import type { LocaleCode } from '@/i18n'
import { tellVerdict } from '../../activity/tell'
import { tellOfWaiting } from '../../activity/tellAdministrators'
import { hashOf } from '../../content/random'
import { pageOf, paging } from '../../frame/paging'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { jsonOf, line, listOf, oneOf, text, textUpTo } from '../../frame/fields'
import { lettersIn } from '../../frame/lettersIn'
import { requireRoom } from '../../frame/room'
import { badFields, tooLarge } from '../../frame/texts'
import { spokenIn, type Translations } from '../../frame/words'
import { defineKind } from '../../store/kind'
import { outline } from '../../store/outline'
import type { Store } from '../../store/store'
import { noTemplate } from './texts'
import { exampleTurn, type SentTurn } from '../../roles/exampleTurn'

/** An example dialogue that people can take over. */
export interface DialogueTemplate {
  id: string
  accountId: string
  /**
   * Taken from the request that created the template, not from its text.
   */
  language: keyof Translations
  title: string
  description: string
  /** JSON text of a list of turns. */
  content: string
  state: 'waitReview' | 'private' | 'public'
  useCount: number
  createTime: string
}

export const dialogueTemplates = defineKind<DialogueTemplate>({
  name: 'dialogueTemplate',
  id: ({ id }) => id,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createTime }) => Date.parse(createTime),
  indexes: ['state'],
})

const folder = '/ai/character/talkex'
/** The form takes 1,500 letters. */
const mostLetters = 10_000

/**
 * Leaves out the author's account, the language and the time of creation, so readers of the
 * library don't get them.
 */
function answer({ page, ...rest }: ReturnType<typeof pageOf<DialogueTemplate>>) {
  const talkList = page.map(({ id, title, description, content, state, useCount }) => ({
    id,
    title,
    description,
    content,
    state,
    useCount,
  }))
  return { talkList, ...rest }
}

/**
 * Templates that aren't public give undefined and have no entry. A hash stands in for the content,
 * which can be long.
 */
const shared = outline(dialogueTemplates, ({ id, state, language, useCount, content }) =>
  state === 'public' ? { id, language, useCount, hash: hashOf(content) } : undefined,
)

/** An account has taken over these turns, which may be those of a template that somebody shared. */
export function countUse(store: Store, turns: SentTurn[], accountId: string) {
  // Has to give the same text as the one stored by create, down to the order of the keys, or no
  // template is found.
  const content = JSON.stringify(turns)
  const hash = hashOf(content)
  // The hash only narrows the search. Different texts can share one, so the full content is
  // compared before a use is counted. Several templates with the same turns each gain a use,
  // except those of the account itself.
  const alike = shared(store).filter((one) => one.hash === hash)
  for (const template of alike.flatMap(({ id }) => store.get(dialogueTemplates, id) ?? []))
    if (template.content === content && template.accountId !== accountId)
      store.put(dialogueTemplates, { ...template, useCount: template.useCount + 1 })
}

/** Shared templates, first those that the reader understands. */
function sharedFor(language: LocaleCode, store: Store) {
  const own = spokenIn(language)
  const rank = (template: { language: string }) => (template.language === own ? 0 : 1)
  // Language goes before popularity: a template in the reader's language with 2 uses stands above
  // a foreign one with 50. Sorting makes a copy and leaves the outline's list as it was.
  return shared(store).toSorted(
    (one, other) => rank(one) - rank(other) || other.useCount - one.useCount,
  )
}

const library = endpoint(
  'GET',
  `${folder}/publicList`,
  { fields: paging },
  ({ fields, store, language }) => {
    // The page is cut from the outline's entries, and their ids then lead to the full templates.
    // An id without a record is skipped.
    const { page, ...rest } = pageOf(sharedFor(language, store), fields)
    return answer({
      page: page.flatMap(({ id }) => store.get(dialogueTemplates, id) ?? []),
      ...rest,
    })
  },
)

const own = endpoint(
  'GET',
  `${folder}/list`,
  { account: 'required', fields: paging },
  ({ fields, store, account }) =>
    answer(pageOf(store.list(dialogueTemplates, { owner: account.accountId }), fields)),
)

const waiting = endpoint(
  'GET',
  `${folder}/waitReviewList`,
  { account: 'admin', fields: paging },
  ({ fields, store }) =>
    answer(pageOf(store.list(dialogueTemplates, { where: { state: 'waitReview' } }), fields)),
)

const create = endpoint(
  'POST',
  `${folder}/create`,
  {
    account: 'required',
    fields: {
      title: line,
      description: textUpTo(200),
      content: jsonOf(listOf(exampleTurn)),
      state: oneOf(['waitReview', 'private']),
    },
  },
  ({ fields, store, account: { accountId }, language }) => {
    // An empty list is valid JSON and passes the field check, so it is refused here.
    if (!fields.content.length) fail(400, badFields)
    if (lettersIn(fields.content) > mostLetters) fail(400, tooLarge)
    requireRoom(store, dialogueTemplates, accountId)
    store.put(dialogueTemplates, {
      ...fields,
      content: JSON.stringify(fields.content),
      id: randomUUID(),
      accountId,
      language: spokenIn(language),
      useCount: 0,
      createTime: new Date().toISOString(),
    })
    // Administrators hear of a template only if it is offered to the library, and only after it
    // has been stored.
    if (fields.state === 'waitReview')
      tellOfWaiting(store, fields.title, '/pages/mine/checkChatTemplate')
  },
)

const remove = endpoint(
  'POST',
  `${folder}/delete`,
  { account: 'evenBanned', fields: { id: text } },
  ({ fields: { id }, store, account }) => {
    const template = store.get(dialogueTemplates, id)
    // A missing template gives undefined here, which equals no account id, so it gets the same
    // answer as somebody else's.
    if (template?.accountId !== account.accountId) fail(404, noTemplate)
    store.delete(dialogueTemplates, id)
  },
)

const removeAny = endpoint(
  'POST',
  `${folder}/rootDelete`,
  { account: 'admin', fields: { id: text } },
  ({ fields: { id }, store }) => {
    if (!store.get(dialogueTemplates, id)) fail(404, noTemplate)
    store.delete(dialogueTemplates, id)
  },
)

const review = endpoint(
  'POST',
  `${folder}/changeState`,
  { account: 'admin', fields: { id: text, state: oneOf(['public', 'private']) } },
  ({ fields: { id, state }, store }) => {
    // The present state isn't asked for, so a public template can also be taken back to private.
    // Its author is told of the verdict either way.
    const template = store.get(dialogueTemplates, id) ?? fail(404, noTemplate)
    store.put(dialogueTemplates, { ...template, state })
    tellVerdict(store, template.accountId, { isPass: state === 'public', what: template.title })
  },
)

export const templateEndpoints = [library, own, waiting, create, remove, removeAny, review]
