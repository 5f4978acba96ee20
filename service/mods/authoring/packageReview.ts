/*
 * Sorts the content of a package into groups, gives each a count and a disposition, and sums them
 * up. It works from its argument alone and saves nothing.
 */
import type { ModPackageContent, PackageReview } from '@/mods/client/packages'
import { listOf, recordOf } from '@/mods/client/values'

/** What an import would do, part by part. */
export function reviewOf({
  metadata,
  mediaManifest,
  worldbookSnapshot,
}: ModPackageContent): PackageReview {
  const pictures = Object.values(recordOf(mediaManifest)).filter((slot) => recordOf(slot).present)
  const lore = listOf(worldbookSnapshot?.entries)
  const groups: PackageReview['groups'] = [
    {
      groupId: 'metadata',
      disposition: 'apply',
      count: Object.values(metadata).filter(Boolean).length,
    },
    { groupId: 'source', disposition: 'apply', count: 1 },
    {
      groupId: 'marketplace',
      disposition: 'create_private_draft',
      count: 1,
      reasonCode: 'commerce_review_only',
    },
    {
      groupId: 'media',
      disposition: pictures.length ? 'rebind_required' : 'empty',
      count: pictures.length,
    },
    {
      groupId: 'worldbook',
      disposition: lore.length ? 'create_private_draft' : 'empty',
      count: lore.length,
    },
  ]
  // Groups that need a rebind or are empty don't count as importable. With 4 filled metadata
  // fields, 1 picture and 10 lore entries that makes 4 + 1 + 1 + 10 = 16 in four groups, while the
  // picture goes into `attentionCount`.
  const applicable = groups.filter(({ disposition }) =>
    ['apply', 'create_private_draft'].includes(disposition),
  )
  return {
    canApply: true,
    importableCount: applicable.reduce((sum, { count }) => sum + count, 0),
    attentionCount: pictures.length,
    errorCount: 0,
    applicableGroupCount: applicable.length,
    groups,
  }
}
