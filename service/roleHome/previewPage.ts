/*
 * Defines the page that an author designs for a role, and serves it in the reader's language.
 * `inLanguage` walks through the stored document and replaces the texts before either endpoint
 * sends it. Everybody gets a page once it is published, while those who may edit the role get it
 * in any state, together with its status.
 */
import type { LocaleCode } from '@/i18n'
import type { PreviewRating } from '@/review/previewReview'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { defineKind } from '../store/kind'
import { isLiving, mayEdit, requireRole } from '../roles/access'
import { noRole } from '../roles/texts'
import { wordsIn, type Words } from '../frame/words'

/** A piece of a designed page. Texts may stand there in every language. */
export type DocNode = { [field: string]: unknown }

/** The page that an author designed for a role. */
export interface PreviewPage {
  characterRoleId: string
  doc: DocNode
  skinId: string
  /** 0 is a draft, 3 was rejected. */
  status: 0 | 1 | 2 | 3
  /** Grows with every change; 1 when absent. */
  version?: number
  aiModeration?: PreviewRating
}

export const published = 2

/**
 * The role's id is also the page's id, so a role has at most one page.
 */
export const previewPages = defineKind<PreviewPage>({
  name: 'previewPage',
  id: ({ characterRoleId }) => characterRoleId,
  owner: { kind: 'role', id: ({ characterRoleId }) => characterRoleId },
  indexes: ['status'],
})

/**
 * An object with both `en` and `ja` counts as a text. A node of the document must not use these
 * two as field names, or it would be replaced as a whole.
 */
const isWords = (value: object): value is Exclude<Words, string> => 'en' in value && 'ja' in value

/** The document with all texts in the reader's language. */
export function inLanguage(language: LocaleCode, node: unknown): unknown {
  // Arrays go first, since they are objects too and would come back as plain objects with the keys
  // 0, 1, 2. Null must be sorted out before `isWords`, where `in` would throw.
  if (Array.isArray(node)) return node.map((part) => inLanguage(language, part))
  if (typeof node !== 'object' || node === null) return node
  if (isWords(node)) return wordsIn(language, node)
  const parts = Object.entries(node).map(([name, part]) => [name, inLanguage(language, part)])
  return Object.fromEntries(parts)
}

const forEverybody = endpoint(
  'GET',
  '/ai/character/role/previewPage/get',
  { fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => {
    const { characterRoleId } = requireRole(reader, roleId)
    const page = reader.store.get(previewPages, characterRoleId)
    // A missing page, a draft and a rejected one all give the same answer.
    if (page?.status !== published) return fail(404, noRole)
    return { doc: inLanguage(reader.language, page.doc), skinId: page.skinId }
  },
)

const forItsAuthor = endpoint(
  'GET',
  '/ai/character/role/previewPage/mine',
  { account: 'required', fields: { roleId: text } },
  ({ fields: { roleId }, ...reader }) => {
    const role = requireRole(reader, roleId)
    // Becomes false for a deleted role or a reader who may not edit it, and both then end in the
    // same 404 as a missing page.
    const page =
      isLiving(role) &&
      mayEdit(role, reader) &&
      reader.store.get(previewPages, role.characterRoleId)
    if (!page) return fail(404, noRole)
    return {
      doc: inLanguage(reader.language, page.doc),
      skinId: page.skinId,
      status: page.status,
    }
  },
)

export const previewPageEndpoints = [forEverybody, forItsAuthor]
