import { attemptHeader } from './attemptKeys'
import type { AuthorMod } from './authorMods'
import type { ModTexts } from './marketCard'
import { sendModRequest } from './modRequest'
import { asText, isRecord, recordOf } from './values'
import type { MarketTag } from './vocabulary'

/** What a package carries of a mod. The service makes it and reads it again. */
export interface ModPackageContent {
  metadata: ModTexts & Pick<AuthorMod, 'icon' | 'category'>
  sourceJson: object
  releaseSettings: { collaborationMode: 'open' | 'closed'; tags: MarketTag[] }
  /** Whether the mod had pictures, which its new owner has to choose again. */
  mediaManifest: Record<'avatar' | 'background', { present: boolean }>
  worldbookSnapshot?: { name: string; description: string; entries: object[] }
  /** The open mod that it was made from. */
  derivedFrom?: string
}

export interface ModPackage {
  kind: 'velmora.mod.package'
  packageVersion: 2
  module: ModPackageContent
}

interface PackageGroup {
  groupId: 'metadata' | 'source' | 'marketplace' | 'media' | 'worldbook'
  disposition: 'apply' | 'create_private_draft' | 'empty' | 'rebind_required'
  count: number
  reasonCode?: string
}

/** What an import would do. */
export interface PackageReview {
  canApply: boolean
  importableCount: number
  attentionCount: number
  errorCount: number
  applicableGroupCount: number
  groups: PackageGroup[]
}

export interface ModPackagePreview {
  draft: ModPackageContent
  review: PackageReview
  /** Names the content that was read. */
  fingerprint: string
  creation: { mode: 'create' | 'derive' }
}

interface AppliedPackage {
  /** Of the new draft. */
  modId: string
  /** Empty when there was no lore. */
  worldbookId: string
  mediaRebindRequired: boolean
  fingerprint: string
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/mod/author/package/export': { data?: { package: ModPackage } }
    'POST /ai/mod/author/package/preview': { data?: ModPackagePreview }
    'POST /ai/mod/author/package/apply': { data?: AppliedPackage }
  }
}

/** A refusal of a package, by the code of its reason. */
export class PackageError extends Error {
  constructor(readonly code: string) {
    super(code)
  }
}

function requireShape(isRight: boolean) {
  if (!isRight) throw new PackageError('mod_package_v2_invalid_response')
}

export async function exportModPackageV2(modId: string): Promise<ModPackage> {
  const data = { modId: modId.trim() }
  const { package: sent } = await sendModRequest('GET', '/ai/mod/author/package/export', { data })
  requireShape(sent?.kind === 'velmora.mod.package' && sent.packageVersion === 2)
  return sent
}

/** The file's text goes as it stands: the service says what is wrong with it. */
export async function previewModPackageV2(fileText: string): Promise<ModPackagePreview> {
  const preview = await sendModRequest('POST', '/ai/mod/author/package/preview', { data: fileText })
  const { groups } = recordOf(preview.review)
  const isNamed = /^sha256:[0-9a-f]{64}$/.test(asText(preview.fingerprint))
  requireShape(isRecord(preview.draft) && Array.isArray(groups) && isNamed)
  return preview
}

/** Repeated under the same key, it creates no second draft. */
export async function applyModPackageV2(
  modPackage: unknown,
  fingerprint: string,
  attemptKey: string,
) {
  const applied = await sendModRequest('POST', '/ai/mod/author/package/apply', {
    data: { package: modPackage, fingerprint: fingerprint.trim() },
    header: attemptHeader(attemptKey),
  })
  const modId = asText(applied.modId).trim()
  const isAnswered = applied.fingerprint === fingerprint.trim()
  requireShape(!!modId && isAnswered && typeof applied.mediaRebindRequired === 'boolean')
  return { ...applied, modId, worldbookId: asText(applied.worldbookId).trim() }
}
