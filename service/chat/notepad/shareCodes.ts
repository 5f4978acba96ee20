/*
 * Lets the owner of a notepad template hand it out by a code, and others look at it or take a
 * copy. `share` and `revoke` go through `requireTemplate`, so only the owner gets past them.
 * `preview` and `importCopy` go through `sharedTemplate` instead, where an active code is enough.
 * Revoking marks the record and keeps it.
 */
import { randomInt } from 'node:crypto'
import {
  ALPHABET,
  checkSymbolOf,
  SHARE_CODE_TYPE_NOTEPAD,
  validateShareCodeInput,
} from '@/chat/room/panels/notepad/shareCode'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'
import { addTemplate, requireTemplate, templates, type Template } from './templates'
import { noCode } from './texts'

interface ShareCode {
  code: string
  templateId: string
  /**
   * Kept on the record so that a revoked code can be told from one that never existed.
   */
  isRevoked: boolean
}

/**
 * Owned by the template and not by the account, which is what lets `share` list the codes of one
 * template.
 */
const shareCodes = defineKind<ShareCode>({
  name: 'shareCode',
  id: ({ code }) => code,
  owner: { kind: 'notepadTemplate', id: ({ templateId }) => templateId },
})

const folder = '/ai/character/notepad/template/share'

const share = endpoint(
  'POST',
  folder,
  { account: 'required', fields: { templateId: text } },
  ({ fields: { templateId }, ...call }) => {
    requireTemplate(call, templateId)
    const known = call.store.list(shareCodes, { owner: templateId })
    // Revoked codes are passed over: after a revocation the next share makes a fresh code, and the
    // old one stays dead.
    const active = known.find(({ isRevoked }) => !isRevoked)
    const { code } =
      active ?? call.store.put(shareCodes, { code: newCode(), templateId, isRevoked: false })
    return { code }
  },
)

const revoke = endpoint(
  'POST',
  `${folder}/revoke`,
  { account: 'evenBanned', fields: { code: text } },
  ({ fields: { code }, ...call }) => {
    const known = call.store.get(shareCodes, code) ?? fail(404, noCode)
    // The code alone gives no right to revoke; the caller must own the template it leads to.
    requireTemplate(call, known.templateId)
    call.store.put(shareCodes, { ...known, isRevoked: true })
  },
)

const preview = endpoint(
  'GET',
  '/ai/character/share/preview',
  { account: 'required', fields: { code: text } },
  ({ fields: { code }, store }) => {
    const { title, content } = sharedTemplate(store, code)
    return { title, content }
  },
)

const importCopy = endpoint(
  'POST',
  '/ai/character/share/import',
  { account: 'evenBanned', fields: { code: text } },
  ({ fields: { code }, ...call }) => {
    const { title, content } = sharedTemplate(call.store, code)
    // The copy gets its own id and the importer as owner, so later revoking or deleting the
    // original does not touch it. It counts towards the importer's limit of templates.
    addTemplate(call, title, content)
  },
)

function newCode(): string {
  // `randomInt` leaves out its upper bound, so each index lies within `ALPHABET`. The check symbol
  // is worked out from the eight drawn ones and must be taken from the same `body`.
  const body = Array.from({ length: 8 }, () => ALPHABET[randomInt(ALPHABET.length)]).join('')
  return `VX-${SHARE_CODE_TYPE_NOTEPAD}-${body}${checkSymbolOf(body)}`
}

/**
 * Each refusal is a 404 with the same text; `messageKey` alone tells the reasons apart. The
 * look-up uses the canonical form from the validator, not the input as typed. A known code whose
 * template is gone counts as not found.
 */
function sharedTemplate(store: Store, code: string): Template {
  const refuse = (reason: string) => fail(404, noCode, { messageKey: `shareCode.${reason}` })
  const read = validateShareCodeInput(code)
  if (read.status === 'ok' && read.codeType !== SHARE_CODE_TYPE_NOTEPAD) refuse('errUnknownType')
  const known = store.get(shareCodes, read.canonical) ?? refuse('errNotFound')
  if (known.isRevoked) refuse('errRevoked')
  return store.get(templates, known.templateId) ?? refuse('errNotFound')
}

export const shareCodeEndpoints = [share, revoke, preview, importCopy]
