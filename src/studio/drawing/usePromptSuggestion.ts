import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { locale, t } from '@/i18n'
import { usePage } from '@/platform/pages'
import { holdOverlay } from '@/ui/dialogs/holdOverlay'
import { useModelCall } from '@/ui/useModelCall'
import type { RoleDraft } from '../draft'
import { tell } from '../wizard/client'

/**
 * Has a description written to draw by, from what is known of the role. Whoever has asked for it waits,
 * and hears why there is none.
 */
export function usePromptSuggestion() {
  const page = usePage()
  const call = useModelCall()
  return async ({ roleName = '', roleDesc = '' }: RoleDraft, isWanted: boolean) => {
    const hideOverlay = isWanted ? holdOverlay(page, t('common.generating')) : undefined
    const data = { roleName, roleDetailDesc: roleDesc, language: locale.value }
    const answer = await http
      .post(requestUrl.generateSDPrompt, { data, background: true, ...call })
      .catch(() => undefined)
      .finally(hideOverlay)
    if (call.signal.aborted) return
    if (answer?.statusCode === 200) return answer.data.prompt
    if (answer || isWanted) void tell(answer?.data.error ?? t('common.networkError'))
  }
}
