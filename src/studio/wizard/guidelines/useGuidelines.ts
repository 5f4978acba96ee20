import { ref, watch, type Ref } from 'vue'
import { useSession } from '@/account'
import { onUnload } from '@/platform/pages'
import { acknowledge, mustAcknowledge } from './acknowledgement'

/** The page that opens settles first. */
const checkDelay = 600

/**
 * The review guidelines of a page: "forced" until they are acknowledged, "open" when the author
 * asked for them. They come by themselves once `isReady`, so never over another question.
 */
export function useGuidelines(isReady: Ref<boolean>) {
  const session = useSession()
  const state = ref<'closed' | 'open' | 'forced'>('closed')
  const isSaving = ref(false)
  let isAnswered = false
  let timer: ReturnType<typeof setTimeout> | undefined

  watch(
    isReady,
    (ready) => {
      if (ready) timer = setTimeout(check, checkDelay)
    },
    { immediate: true },
  )
  onUnload(() => clearTimeout(timer))

  async function check() {
    const isMissing = await mustAcknowledge(session.accountId)
    if (isMissing && !isAnswered) state.value = 'forced'
  }

  async function confirm() {
    if (isSaving.value) return
    isSaving.value = true
    await acknowledge(session.accountId)
    isAnswered = true
    isSaving.value = false
    state.value = 'closed'
  }

  return {
    state,
    isSaving,
    confirm,
    open: () => void (state.value = 'open'),
    close() {
      if (state.value === 'open') state.value = 'closed'
    },
  }
}
