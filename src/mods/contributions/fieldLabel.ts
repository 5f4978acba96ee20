import { t } from '@/i18n'

const labels = {
  card: 'mod.contributionReview.field.card',
  params: 'mod.contributionReview.field.params',
  'industryFields.mainPrompt': 'mod.contributionReview.field.mainPrompt',
  'industryFields.prefixRules': 'mod.contributionReview.field.prefixRules',
  'industryFields.suffixRules': 'mod.contributionReview.field.suffixRules',
} as const

/** What an author calls a place in the source of a mod. Old sources have numbered sections. */
export function fieldLabel(path: string, position: number): string {
  if (Object.hasOwn(labels, path)) return t(labels[path as keyof typeof labels])
  const section = /^hook\[(\d+)\]\.content$/.exec(path)?.[1] ?? position
  return t('mod.contributionReview.directiveField', { index: Number(section) + 1 })
}
