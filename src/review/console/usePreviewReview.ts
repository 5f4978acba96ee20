/*
 * Holds the state and steps of one page review: load the page, start from its ratings, then
 * approve it or reject it with reasons. Both decisions pass through decide, which sends them with
 * the loaded version. Success announces the check and leaves the page; a conflict loads it anew.
 * The caller has to call load, as nothing here does so at the start.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { t, type TextKey } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { navigateBack } from '@/platform/pages'
import { useTyped } from '@/ui/drafts/useTyped'
import { toast } from '@/ui/dialogs/toast'
import { useDelayedBack } from '@/ui/page/useDelayedBack'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { initialRatings } from '../initialRatings'
import {
  approvePreview,
  loadPreviewDetail,
  previewApprovalFault,
  rejectPreview,
  type PreviewDetail,
} from '../previewReview'
import { reviewReasonFault } from '../reasons'

const pause = 600

/** The review of one designed page. */
export function usePreviewReview(roleId: string) {
  const leaveAfter = useDelayedBack(navigateBack)
  const state = ref<'loading' | 'failed' | 'ready'>('loading')
  const detail = shallowRef<PreviewDetail>()
  // Gives fault a text and an image rating to read before the page has loaded.
  const ratings = ref(initialRatings(undefined, {}))
  const isRejecting = ref(false)
  const codes = ref<string[]>([])
  const note = useTyped(`review of page ${roleId}`)
  const reasonFault = ref<TextKey>()

  // Follows the ratings and the loaded page. approve stops while it is set; reject doesn't ask it.
  const fault = computed(() =>
    previewApprovalFault(ratings.value.text, ratings.value.image, detail.value?.isR18),
  )

  async function load() {
    state.value = 'loading'
    try {
      detail.value = await loadPreviewDetail(roleId)
      const { aiModeration, isR18, ...saved } = detail.value
      // Also runs after a conflict, so ratings chosen for the old version give way to those of the
      // new one.
      ratings.value = initialRatings(aiModeration, saved, isR18)
      state.value = 'ready'
    } catch (error) {
      console.error('The page to be reviewed did not load:', error)
      state.value = 'failed'
    }
  }

  type Outcome = Awaited<ReturnType<typeof approvePreview>>
  const [decide, isDeciding] = useOneAtATime(
    async (send: () => Promise<Outcome>, done: TextKey) => {
      const outcome = await send()
      if (outcome.ok) {
        isRejecting.value = false
        // Cleared on success only, so after a failure or a conflict the typed note is still there
        // for the next try.
        note.value = ''
        toast.success(t(done))
        pageEventBus.emit('checkRole', { check: true })
        return leaveAfter(pause)
      }
      // A 409 reloads the page and with it the version that the next try sends. Other failures
      // change nothing and show the service's hint, or a general text without one.
      if (outcome.statusCode !== 409)
        return toast(outcome.data?.hint || t('previewReview.decisionFailed'))
      toast(t('previewReview.staleConflict'))
      await load()
    },
  )

  // Read as the request is sent, so a try after a reload carries the new version; 0 while no page
  // has loaded.
  const version = () => detail.value?.version ?? 0

  const approve = () =>
    fault.value
      ? toast(t(fault.value))
      : decide(() => approvePreview(roleId, version(), ratings.value), 'previewReview.approved')

  // Drops the codes and the fault of the last attempt, but keeps the note.
  function openReject() {
    codes.value = []
    reasonFault.value = undefined
    isRejecting.value = true
  }

  async function reject() {
    const reason = { codes: codes.value, text: note.value }
    reasonFault.value = reviewReasonFault(reason)
    if (reasonFault.value) return
    const send = () => rejectPreview(roleId, version(), ratings.value, reason)
    await decide(send, 'previewReview.rejected')
  }

  // reactive unwraps the refs, so callers read and write the fields without .value; taking plain
  // values out of it loses the link.
  return reactive({
    state,
    detail,
    ratings,
    fault,
    load,
    approve,
    isRejecting,
    openReject,
    codes,
    note,
    reasonFault,
    reject,
    isDeciding,
  })
}
