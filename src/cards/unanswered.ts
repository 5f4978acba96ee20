import { t, tify } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'

/** A form without an answer sends nothing. Whoever tries to learns what it asks. */
export function tellUnanswered(questions: string[]) {
  const names = questions.map(tify).join(' · ')
  if (names) toast(t('themeV3.html.unanswered', { names }))
}
