import type { ModSource } from '../source/document'
import {
  normalizeImportResult,
  type ImportedEntry,
  type ImportReport,
} from '../source/importResult'
import { attemptHeader } from './attemptKeys'
import { safeAuthorTier, type AuthorTier } from './authorTier'
import type { CreatorMediaState } from './creatorImages'
import type { ModPlan, ModTexts } from './marketCard'
import { sendModRequest } from './modRequest'
import { asNumber, asText, isRecord, listOf, recordOf } from './values'
import type { MarketTag, ModCategory } from './vocabulary'

/** A mod as its author reads it back. */
export interface AuthorMod extends ModTexts {
  modId: string
  icon?: string
  category: ModCategory
  /** Open collaboration: everybody may read its rules and build on it. */
  implementationPublic?: boolean
  avatarImageId?: string | number
  backgroundImageId?: string | number
  avatarUrl?: string
  backgroundUrl?: string
  avatarModerationState?: CreatorMediaState
  backgroundModerationState?: CreatorMediaState
  /** A document, or its JSON text. */
  sourceJson?: string | object
  /** 0 draft, 1 in review, 2 published, 3 rejected, 4 delisted. */
  status: 0 | 1 | 2 | 3 | 4
  version?: string
  lastPublishedVersion?: string
  rejectReason?: string
  adminDelisted?: boolean
  adminDelistedNotice?: string
  isOfficial?: boolean
  installCount?: number
  /** How its state card is drawn: a record, or its JSON text. */
  renderSpec?: unknown
  renderSpecJson?: unknown
  hasOpenAncestor?: boolean
  /** The public world book of the official template that the mod was made from. */
  systemWorldbookBinding?: {
    sourceModId: string
    name: string
    entryCount: number
    visibility: 'public'
    readOnly: true
  }
}

/** What a save answers. The next write names the candidate's version. */
export interface SavedMod {
  modId: string
  candidateVersion: string
  lastPublishedVersion: string
  releaseChanged: boolean
  commerceChanged: boolean
  reviewStatus: string
}

export interface MarketplaceSettings {
  collaborationMode: 'open' | 'closed'
  commerceMode: 'free' | 'points'
  tags: MarketTag[]
  plans: ModPlan[]
}

interface ImportedDraft {
  sourceJson: Pick<ModSource, 'industryFields'>
  worldBookEntries: ImportedEntry[]
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/mod/mine': { data?: { items: AuthorMod[] } }
    'GET /ai/mod/list': { data?: { items: AuthorMod[] } }
    'GET /ai/mod/detail': { data?: AuthorMod }
    'POST /ai/character/mod/industryImport': { data?: ImportReport & { draft?: ImportedDraft } }
    'POST /ai/mod/author/save': { data?: SavedMod }
    'GET /ai/mod/author/marketplace': { data?: MarketplaceSettings }
    'PUT /ai/mod/author/marketplace': { data?: MarketplaceSettings }
    'GET /ai/mod/author/tier': { data?: AuthorTier }
  }
}

const itemsOf = <Item>(payload: unknown) => listOf<Item>(recordOf(payload).items)

export const listAuthorMods = async () =>
  itemsOf<AuthorMod>(await sendModRequest('GET', '/ai/mod/mine'))

export async function listOfficialMods() {
  const payload = await sendModRequest('GET', '/ai/mod/list', { data: { page: 1, size: 50 } })
  return itemsOf<AuthorMod>(payload).filter(({ isOfficial }) => isOfficial)
}

export async function getModDetail(modId: string): Promise<AuthorMod> {
  const payload = await sendModRequest('GET', '/ai/mod/detail', { data: { modId } })
  return readAuthorMod(payload)
}

export function readAuthorMod(payload: unknown): AuthorMod {
  const { systemWorldbookBinding: binding, ...mod } = recordOf(payload)
  const kept = isRecord(binding) ? readBinding(binding) : binding
  return { ...mod, ...(kept !== undefined && { systemWorldbookBinding: kept }) } as AuthorMod
}

function readBinding({ sourceModId, name, entryCount, visibility }: Record<string, unknown>) {
  const [id, title] = [asText(sourceModId).trim(), asText(name).trim()]
  if (!id || !title || visibility !== 'public') return undefined
  const count = Math.max(0, Math.trunc(asNumber(entryCount)) || 0)
  return { sourceModId: id, name: title, entryCount: count, visibility, readOnly: true }
}

/** Repeated under the same key, a save is done once and answered alike. */
export const saveAuthorMod = (payload: object, attemptKey: string) =>
  sendModRequest('POST', '/ai/mod/author/save', {
    data: payload,
    header: attemptHeader(attemptKey),
  })

/** Gives everybody who has the mod for a time the right to keep it. */
export const startAuthorPermanentizeJob = (modId: string, expectedVersion: string) =>
  sendModRequest('POST', '/ai/mod/author/permanentize-job', {
    data: { modId: modId.trim(), expectedVersion: expectedVersion.trim() },
  })

/** Reads rules out of a preset file of other tools. The file's text goes as it stands. */
export async function importIndustryMod(modId: string, fileText: string) {
  const path = `/ai/character/mod/industryImport?modId=${encodeURIComponent(modId)}`
  return normalizeImportResult(await sendModRequest('POST', path, { data: fileText }))
}

export const getAuthorMarketplaceSettings = (modId: string) =>
  sendModRequest('GET', '/ai/mod/author/marketplace', { data: { modId } })

export const saveAuthorMarketplaceSettings = (settings: object) =>
  sendModRequest('PUT', '/ai/mod/author/marketplace', { data: settings })

export const getAuthorTier = async () =>
  safeAuthorTier(await sendModRequest('GET', '/ai/mod/author/tier'))
