import { t } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'

/** What the AI doesn't do for authors yet. No page has a button for it. */
export const onAIComplete = () => toast(t('sc.aiCompleteComingSoon'))
export const onAIGenerateCover = () => toast(t('sc.aiCoverComingSoon'))
