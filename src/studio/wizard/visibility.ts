import { useSession } from '@/account'
import { t } from '@/i18n'
import type { RoleDraft } from '../draft'

type Shown = Pick<RoleDraft, 'roleVisibility' | 'isR18'>

/** Who may chat with a role, in words; empty for a state that no author chooses. */
export function visibilityText({ roleVisibility, isR18 }: Shown): string {
  if (roleVisibility === 'unlisted') return t('rolePreviewNew.unlistedDesc')
  if (roleVisibility === 'private') return t('rolePreviewNew.privateAuthorOnly')
  if (roleVisibility !== 'public') return ''
  const isFound = !isR18 || useSession().userInfo.enableNsfw
  return t(isFound ? 'rolePreviewNew.publicSquareVisible' : 'rolePreviewNew.publicByLink')
}

/** The service keeps a role private that didn't pass. */
export const isHeldBack = ({
  reviewStatus = '',
  roleVisibility,
}: Pick<RoleDraft, 'reviewStatus' | 'roleVisibility'>) =>
  ['rejected', 'suggest_r18'].includes(reviewStatus) && roleVisibility === 'private'

/** Its author had wanted others to see it. */
export const asWanted = (stored: RoleDraft): RoleDraft =>
  isHeldBack(stored) ? { ...stored, roleVisibility: 'public' } : stored

/** What an author can choose. */
export const visibilityChoices = (role: Shown) =>
  (['public', 'private'] as const).map((value) => ({
    value,
    name:
      visibilityText({ ...role, roleVisibility: value }) +
      (value === role.roleVisibility ? ' ✓' : ''),
  }))
