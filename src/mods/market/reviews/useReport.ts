/*
 * Keeps the state of one report form and sends what is in it. `open` sets the target and clears
 * what an earlier report left; a successful `send` takes the target away again, and then a toast
 * and a notice confirm it. A failed one keeps target, reason and details beside the error, so the
 * user can try again.
 */
import { onScopeDispose, ref, shallowRef } from 'vue'
import { t } from '@/i18n'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { failureText } from '../../client/failureText'
import { reportMarketplaceContent } from '../../client/reviews'
import { modToast } from '../../modToast'

type Report = Parameters<typeof reportMarketplaceContent>[0]
export type ReportTarget = Pick<Report, 'targetType' | 'reviewId'>

export const reportReasons = [
  'safety',
  'privacy',
  'policy',
  'rights',
  'marketplace_integrity',
  'legal',
  'other',
] as const satisfies Report['reason'][]

const noticeShows = 6000

/** What is wrong with a mod, its author or a review. */
export function useReport(modId: string) {
  const target = shallowRef<ReportTarget>()
  const reason = ref<Report['reason']>('policy')
  const details = ref('')
  const error = ref('')
  /** Counts what was sent while the notice of it shows; 0 without one. */
  const notice = ref(0)

  let timer: ReturnType<typeof setTimeout> | undefined
  onScopeDispose(() => clearTimeout(timer))

  function open(opened: ReportTarget) {
    target.value = opened
    reason.value = 'policy'
    details.value = ''
    error.value = ''
    notice.value = 0
  }

  const [send, isSending] = useOneAtATime(async () => {
    if (!target.value) return
    error.value = ''
    const report = { ...target.value, modId, reason: reason.value, details: details.value }
    try {
      await reportMarketplaceContent(report)
    } catch (failure) {
      console.warn('A report was not sent:', failure)
      error.value = failureText(failure, 'mod.marketplaceV2.reportError')
      return
    }
    target.value = undefined
    modToast(t('mod.marketplaceV2.reportSent'))
    notice.value++
    // The countdown starts afresh with each report. When one is sent at 0 s and another at 4 s,
    // the notice stays until 10 s; the first timer would have cleared it at 6 s.
    clearTimeout(timer)
    timer = setTimeout(() => (notice.value = 0), noticeShows)
  })

  // Does nothing while a report is being sent, so that a failure still has its form to appear in.
  const close = () => isSending.value || (target.value = undefined)

  return { target, reason, details, error, notice, isSending, open, send, close }
}

export type ReportState = ReturnType<typeof useReport>
