import { t } from '@/i18n'

/** Who may chat with a role, in words; empty for a state that no author chooses. */
export function visibilityText(visibility: string | undefined): string {
  if (visibility === 'public') return t('rolePreviewNew.publicSquareVisible')
  if (visibility === 'unlisted') return t('rolePreviewNew.unlistedDesc')
  return visibility === 'private' ? t('rolePreviewNew.privateAuthorOnly') : ''
}

/** What an author can choose. */
export const visibilityChoices = (current: string | undefined) =>
  (['public', 'private'] as const).map((value) => ({
    value,
    name: visibilityText(value) + (value === current ? ' ✓' : ''),
  }))
