import { computed, ref, shallowRef } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { hasText, t } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { post } from '@/api/post'
import { shareCodeStatusMessageKey, validateShareCodeInput } from './shareCode'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/share/preview': PreviewAnswer
    'POST /ai/character/share/import': PreviewAnswer
  }
}

interface SharedTemplate {
  code: string
  title: string
  content: string
}
interface PreviewAnswer {
  title?: string
  content?: string
  messageKey?: string
}

/** A template that somebody else shares: its code is typed, its text looked at, a copy kept. */
export function useSharedTemplate(whenImported: () => void) {
  const input = ref('')
  const code = computed(() => validateShareCodeInput(input.value))
  const fault = computed(() => {
    const key = shareCodeStatusMessageKey(code.value.status)
    return key && t(key)
  })
  const shared = shallowRef<SharedTemplate>()

  const [preview, isPreviewing] = useOneAtATime(async () => {
    const { canonical } = code.value
    const answer = await http
      .get(requestUrl.shareCodePreview, {
        data: { code: canonical },
        background: true,
      })
      .catch((error: unknown) => console.warn('The share code got no answer:', error))
    if (answer?.statusCode !== 200 || !answer.data) return toast(refusalOf(answer?.data))
    const { title, content = '' } = answer.data
    shared.value = { code: canonical, title: title || t('template.untitled'), content }
  })

  const [importShared, isImporting] = useOneAtATime(async () => {
    const answer = await post(requestUrl.shareCodeImport, {
      code: shared.value?.code,
    })
    if (!answer.ok) return toast(refusalOf(answer.data))
    toast(t('template.imported'))
    shared.value = undefined
    input.value = ''
    whenImported()
  })

  return { input, code, fault, shared, preview, isPreviewing, importShared, isImporting }
}

function refusalOf(answer: PreviewAnswer | undefined): string {
  const key = answer?.messageKey ?? ''
  return t(hasText(key) ? key : 'shareCode.errNotFound')
}
