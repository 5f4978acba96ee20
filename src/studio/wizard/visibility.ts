import { t } from '@/i18n'
import type { RoleDraft } from '../draft'

/** Who may chat with a role, in words; empty for a state that no author chooses. */
export function visibilityText(visibility: string | undefined): string {
  if (visibility === 'public') return t('rolePreviewNew.publicSquareVisible')
  if (visibility === 'unlisted') return t('rolePreviewNew.unlistedDesc')
  return visibility === 'private' ? t('rolePreviewNew.privateAuthorOnly') : ''
}

/** The service keeps a role private that didn't pass. */
export const isHeldBack = ({ reviewStatus = '', roleVisibility }: RoleDraft) =>
  ['rejected', 'suggest_r18'].includes(reviewStatus) && roleVisibility === 'private'

/** Its author had wanted others to see it. */
export const asWanted = (stored: RoleDraft): RoleDraft =>
  isHeldBack(stored) ? { ...stored, roleVisibility: 'public' } : stored

/** What an author can choose. */
export const visibilityChoices = (current: string | undefined) =>
  (['public', 'private'] as const).map((value) => ({
    value,
    name: visibilityText(value) + (value === current ? ' ✓' : ''),
  }))
