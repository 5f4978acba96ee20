/*
 * Takes a typed share code through three steps: it is checked on the device while typing, its
 * template is fetched for a look, and a copy is imported on request. The fetched template is held
 * together with its code, so the import depends on what was looked at and not on the input. A
 * refusal at either request shows a toast and keeps the state.
 */
import { computed, ref, shallowRef } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { outcomeOf, post } from '@/api/post'
import { shareCodeStatusMessageKey, validateShareCodeInput } from './shareCode'
import { templateRefusal } from './templateRefusal'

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
  // Empty for a valid code and for no input, since neither has a message key.
  const fault = computed(() => {
    const key = shareCodeStatusMessageKey(code.value.status)
    return key && t(key)
  })
  const shared = shallowRef<SharedTemplate>()

  const [preview, isPreviewing] = useOneAtATime(async () => {
    // Filled only when the status is ok. It is read before the request, so the result keeps the
    // code that was asked for even if the input changes meanwhile.
    const { canonical } = code.value
    const call = { data: { code: canonical }, background: true }
    const answer = await outcomeOf<PreviewAnswer>(http.get(requestUrl.shareCodePreview, call))
    if (!answer.ok) return toast(templateRefusal(answer, 'template.loadFailed'))
    const { title, content = '' } = answer.data
    shared.value = { code: canonical, title: title || t('template.untitled'), content }
  })

  const [importShared, isImporting] = useOneAtATime(async () => {
    // The code of the preview, not of the input, which may have been edited since.
    const answer = await post(requestUrl.shareCodeImport, {
      code: shared.value?.code,
    })
    if (!answer.ok) return toast(templateRefusal(answer, 'template.saveFailed'))
    toast(t('template.imported'))
    // Both are reset only after success, before whenImported tells the caller.
    shared.value = undefined
    input.value = ''
    whenImported()
  })

  return { input, code, fault, shared, preview, isPreviewing, importShared, isImporting }
}
