import { reactive } from 'vue'
import type { AuthorMod } from '../client/authorMods'
import { asText } from '../client/values'
import { isAdminDelisted } from '../mine/modActions'

/** What the service says of the mod in the editor. A new one has no id until its first save. */
export interface OpenMod {
  modId: string
  readonly: boolean
  status?: AuthorMod['status']
  /** The version that the next write names. */
  currentVersion: string
  lastPublishedVersion: string
  rejectReason: string
  /** The platform has taken it off the market. Otherwise its author did. */
  isAdminDelisted: boolean
  adminDelistedNotice: string
  /** It comes from an open mod, so it stays open and free. */
  hasOpenLineage: boolean
  /** The public world book of the official template that it was made from. */
  templateWorldbook?: AuthorMod['systemWorldbookBinding']
}

export const openMod = (modId: string, readonly = false): OpenMod =>
  reactive({
    modId,
    readonly,
    currentVersion: '',
    lastPublishedVersion: '',
    rejectReason: '',
    isAdminDelisted: false,
    adminDelistedNotice: '',
    hasOpenLineage: false,
  })

export function describeOpenMod(mod: OpenMod, sent: AuthorMod) {
  mod.status = sent.status
  mod.currentVersion = asText(sent.version)
  mod.lastPublishedVersion = asText(sent.lastPublishedVersion)
  mod.rejectReason = asText(sent.rejectReason)
  mod.isAdminDelisted = isAdminDelisted(sent)
  const notice = sent.adminDelistedNotice
  mod.adminDelistedNotice = typeof notice === 'string' ? notice : ''
  mod.hasOpenLineage = sent.isOfficial === true || sent.hasOpenAncestor === true
  mod.templateWorldbook = sent.systemWorldbookBinding
}

/** What is in the editor belongs to no mod any more: its next save makes a new one. */
export const beginAnew = (mod: OpenMod) =>
  Object.assign(mod, openMod(''), { status: undefined, hasOpenLineage: mod.hasOpenLineage })
