/*
 * Picks the text for a group by its id first and its count second; an id that has no branch of its
 * own is worded as a world book.
 */
import { t, tc } from '@/i18n'
import type { PackageReview } from '../../client/packages'

/** What a group of a package comes to, in a few words. */
export function groupMeta({ groupId, count, reasonCode }: PackageReview['groups'][number]): string {
  if (groupId === 'metadata')
    return count === 1
      ? t('mod.packageV2.meta.fieldsOne')
      : t('mod.packageV2.meta.fields', { count: count ?? 0 })
  if (groupId === 'source') return t('mod.packageV2.meta.sourceV7')
  if (groupId === 'marketplace')
    return reasonCode === 'commerce_review_only'
      ? t('mod.packageV2.meta.marketplaceCommerceSafe')
      : t('mod.packageV2.meta.marketplaceDraft')
  // This has to stay below the metadata branch, which words a count of 0 or none as a number of
  // fields.
  if (!count) return t('mod.packageV2.meta.empty')
  if (groupId === 'media') return tc('mod.packageV2.meta.media', count)
  return count === 1
    ? t('mod.packageV2.meta.worldbookOne')
    : t('mod.packageV2.meta.worldbook', { count })
}
