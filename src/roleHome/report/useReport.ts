import { reactive, ref } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { post } from '@/api/post'
import { uploadFile } from '@/api/upload'
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { navigateBack, usePage } from '@/platform/pages'
import { modal } from '@/ui/dialogs/dialog'
import { useTyped } from '@/ui/drafts/useTyped'
import { loadingManager } from '@/ui/dialogs/loading'
import { toggled } from '@/ui/controls/toggled'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'

export const reportReasons = [1, 2, 3, 4, 5, 6].map(
  (n) => `chat.report_reason${n as 1 | 2 | 3 | 4 | 5 | 6}` as const,
)
export const mostPictures = 5

/** A report on a role, or on one of its messages. A failure leaves all that was typed and picked. */
export function useReport({ roleId = '', messageContent = '' }: Record<string, string>) {
  const page = usePage()
  /** The texts of the reasons, as the user reads them, in the order of their choice. */
  const reasons = ref<string[]>([])
  const description = useTyped(`report ${roleId}`)
  const pictures = ref<string[]>([])
  /** Addresses of the pictures that the service has by now. */
  const sent = new Map<string, string>()

  const toggleReason = (reason: string) => void (reasons.value = toggled(reasons.value, reason))

  /** Answers what went wrong, if anything did. */
  async function sendAll(): Promise<string | undefined> {
    const paths = [...new Set(pictures.value)]
    if (paths.length > mostPictures) return t('chat.report_image_limit')
    for (const file of paths.filter((path) => !sent.has(path))) {
      const answer = await uploadFile(requestUrl.cosputFile, { file, name: 'image' }).catch(
        () => undefined,
      )
      const url = answer?.statusCode === 200 && answer.data?.url
      if (!url) return answer?.data?.error || t('common.networkError')
      sent.set(file, url)
    }
    const outcome = await post(requestUrl.reportProblem, {
      roleId,
      type: reasons.value.join(','),
      description: description.value,
      imageUrl: paths.map((path) => sent.get(path)).join(','),
      messageContent,
    })
    return outcome.ok ? undefined : outcome.data?.error || t('common.networkError')
  }

  const [submit, isSending] = useOneAtATime(async () => {
    if (!reasons.value.length) return modal.alert(t('chat.report_reason_required'))
    const wait = loadingManager.show(t('main.load_and_load'))
    const fault = await sendAll().finally(() => loadingManager.hide(wait))
    if (fault) return modal.alert(fault)
    description.value = ''
    pageEventBus.emit('reportProblem')
    await modal.alert(t('chat.report_success'))
    if (page.visible) await navigateBack()
  })

  return reactive({
    messageContent,
    reasons,
    toggleReason,
    description,
    pictures,
    submit,
    isSending,
  })
}
