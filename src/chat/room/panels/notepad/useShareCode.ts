/*
 * Asks the service for a share code for a template, holds it for display and copying, and
 * withdraws it on request. The one code held here ties the steps together: share fills it, copy
 * and revoke use it, and a successful revoke empties it. Refusals are shown as toasts and leave it
 * unchanged.
 */
import { ref } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { t } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { post } from '@/api/post'
import { templateRefusal } from './templateRefusal'
import type { NotepadTemplate } from './useTemplates'

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/notepad/template/share': { code?: string }
  }
}

/** The code under which one of the user's own templates can be had. */
export function useShareCode() {
  // Empty while there is no code to show.
  const shareCode = ref('')

  const [share] = useOneAtATime(async ({ templateId }: NotepadTemplate) => {
    const answer = await post(requestUrl.notepadTemplateShare, { templateId })
    if (!answer.ok) return toast(templateRefusal(answer, 'template.shareFailed'))
    shareCode.value = answer.data.code ?? ''
  })

  async function copy() {
    // Success is told only when copyText reports it.
    if (await copyText(shareCode.value)) toast(t('template.copied'))
  }

  async function revoke() {
    const answer = await askDialog({
      title: t('template.revoke'),
      content: t('template.revokeConfirm'),
      confirmText: t('template.revoke'),
      dangerous: true,
      maskClosable: true,
    })
    // Closing the dialog in any other way leaves the code valid.
    if (answer !== 'confirmed') return
    const revoked = await post(requestUrl.notepadTemplateShareRevoke, { code: shareCode.value })
    if (!revoked.ok) return toast(templateRefusal(revoked, 'template.revokeFailed'))
    toast(t('template.revoked'))
    // Only after the service has agreed. After a refusal the code is still here, so revoking can
    // be tried again.
    shareCode.value = ''
  }

  return { shareCode, share, copy, revoke }
}
