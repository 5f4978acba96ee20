import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { locale, t } from '@/i18n'
import { usePage } from '@/platform/pages'
import { confirmDiscard } from '@/ui/drafts/confirmDiscard'
import { useTyped } from '@/ui/drafts/useTyped'
import { holdOverlay } from '@/ui/dialogs/holdOverlay'
import { useModelCall } from '@/ui/useModelCall'
import type { RoleDraft } from '../draft'
import { tell } from '../wizard/client'

/**
 * Has a description written to draw by, from what is known of the role. Whoever has asked for it waits,
 * and hears why there is none. What they had typed goes only if they agree.
 */
export function usePromptSuggestion() {
  const page = usePage()
  const call = useModelCall()
  /** The last one for this role, which nobody has typed: after a reload, too. */
  const suggested = useTyped(`suggested prompt ${page.query.roleId}`)

  return async ({ roleName = '', roleDesc = '' }: RoleDraft, isWanted: boolean, prompt: string) => {
    const isTyped = prompt.trim() && prompt !== suggested.value
    if (isWanted && isTyped && !(await confirmDiscard())) return
    const hideOverlay = isWanted ? holdOverlay(page, t('common.generating')) : undefined
    const data = { roleName, roleDetailDesc: roleDesc, language: locale.value }
    const answer = await http
      .post(requestUrl.generateSDPrompt, { data, background: true, ...call })
      .catch(() => undefined)
      .finally(hideOverlay)
    if (call.signal.aborted) return
    if (answer?.statusCode === 200) return (suggested.value = answer.data.prompt ?? '')
    if (answer || isWanted) void tell(answer?.data.error ?? t('common.networkError'))
  }
}
