/*
 * Holds the state of the review sheet for one role and carries a decision from the first tap to
 * the service. Opening refills the sheet from the role and fetches persona and history on the
 * side. Passing and rejecting both go through a confirmation to decide, the one place that sends.
 * If the service wants limited distribution acknowledged, a second dialog leads back to decide.
 * Success closes the sheet, announces the decision and leaves the pages.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { t, type TextKey } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { pageStack } from '@/platform/pages'
import type { RoleDetail } from '@/roles'
import { askDialog, modal } from '@/ui/dialogs/dialog'
import { useTyped } from '@/ui/drafts/useTyped'
import { leavePages } from '@/ui/page/leavePage'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { loadPersona, loadReviewHistory, sendDecision } from './client'
import { stricterRating } from './contentRating'
import { initialRatings } from './initialRatings'
import {
  buildReviewRejectPayload,
  buildRoleReviewReasonSummary,
  reviewReasonFault,
} from './reasons'
import { describeReviewHistoryEntry } from './reviewHistory'

declare module '@/platform/events' {
  interface PageEvents {
    /** A decision was taken on a role or on its page. */
    checkRole: { check: boolean }
  }
}

/** The console lies below, or else the room from which the role's home was opened. */
export async function leaveReview() {
  // With no page below, the path is undefined and two pages are asked to be left, as for any page
  // other than the console.
  const below = pageStack().at(-2)
  await leavePages(below?.route.path === 'pages/mine/checkRole' ? 1 : 2)
}

/** An administrator's decision on whether a role is published. */
export function useManualReview(role: () => RoleDetail, roleId: string) {
  const isOpen = ref(false)
  // With nothing to go by, both ratings are G until the sheet is opened.
  const ratings = ref(initialRatings(undefined, {}))
  const codes = ref<string[]>([])
  // Opening resets the codes but not the note. It is emptied once a decision has gone through, so
  // typed text outlasts a failed call.
  const note = useTyped(`review of ${roleId}`)
  const fault = ref<TextKey>()
  const isRejecting = ref(false)
  const persona = ref('')
  // The word "failed" tells a failed load from an empty history. The list is replaced as a whole,
  // so a shallow ref is enough.
  const history = shallowRef<ReturnType<typeof describeReviewHistoryEntry>[] | 'failed'>([])

  const overall = computed(() => stricterRating(ratings.value.text, ratings.value.image))

  function open() {
    const { aiModeration, isR18, characterRoleId = roleId, ...saved } = role()
    // Each part is settled by itself: if AI rated only the image, the text takes its saved rating,
    // and without one R18 or G after isR18.
    ratings.value = initialRatings(aiModeration, saved, !!isR18)
    codes.value = []
    fault.value = undefined
    isRejecting.value = false
    persona.value = ''
    history.value = []
    isOpen.value = true
    // Neither load is awaited, so the sheet is open before they end. A persona that fails to load
    // just stays empty.
    loadPersona(String(characterRoleId)).then(
      (text) => (persona.value = text),
      () => {},
    )
    loadReviewHistory(String(characterRoleId)).then(
      (logs) => (history.value = logs.map(describeReviewHistoryEntry)),
      () => (history.value = 'failed'),
    )
  }

  /** The first tap asks for the reasons. */
  async function reject() {
    // This tap only sets the flag; the next one checks the reasons and goes on.
    if (!isRejecting.value) return void (isRejecting.value = true)
    // A sound reason also clears the fault of an earlier try.
    fault.value = reviewReasonFault({ codes: codes.value, text: note.value })
    if (!fault.value) await confirm('private')
  }

  async function confirm(roleVisibility: 'public' | 'private') {
    const values = {
      textRating: ratings.value.text,
      imageRating: ratings.value.image,
      overallRating: overall.value,
    }
    const reason = buildRoleReviewReasonSummary({ codes: codes.value, note: note.value })
    const content =
      roleVisibility === 'public'
        ? t('roleDetail.manualReviewConfirm', { action: t('main.audit_tg'), ...values })
        : t('roleDetail.manualReviewRejectConfirm', {
            action: t('main.audit_btg'),
            ...values,
            reason,
          })
    const answer = await askDialog({
      title: t('roleDetail.manualReview'),
      content,
      maskClosable: true,
    })
    // Any other answer, such as closing the dialog, sends nothing and leaves the sheet as it is.
    if (answer === 'confirmed') await decide(roleVisibility)
  }

  // The acknowledgement is false on the first try and becomes true only through askForConsent.
  const [decide, isDeciding] = useOneAtATime(
    async (roleVisibility: 'public' | 'private', isAcknowledged: boolean = false) => {
      // For a public role the spread gets false and adds no fields, so a reason typed earlier is
      // not sent along with a pass.
      const outcome = await sendDecision({
        roleVisibility,
        characterRoleId: roleId,
        acknowledgeLimitedDistribution: isAcknowledged,
        textContentRating: ratings.value.text,
        imageContentRating: ratings.value.image,
        ...(roleVisibility === 'private' &&
          buildReviewRejectPayload({ codes: codes.value, text: note.value })),
      })
      // Returning leaveReview keeps this run pending until the pages have been left.
      if (outcome.ok) {
        isOpen.value = false
        note.value = ''
        pageEventBus.emit('checkRole', { check: true })
        const isPass = roleVisibility === 'public'
        toast.success(t(isPass ? 'roleReview.historyPass' : 'roleReview.historyReject'))
        return leaveReview()
      }
      const { requiresDistributionAcknowledgement, distributionWarning, error } = outcome.data ?? {}
      // A rejection never leads to the question about distribution. Without an error text from the
      // service the general network message is shown.
      if (roleVisibility === 'private' || !requiresDistributionAcknowledgement)
        return modal.alert(error || t('common.networkError'))
      // Not awaited, because the dialog calls decide again: this run can end first instead of
      // enclosing the next.
      void askForConsent(distributionWarning || error)
    },
  )

  async function askForConsent(warning?: string) {
    const answer = await askDialog({
      title: t('roleSetting.limitedDistributionTitle'),
      content: warning || t('roleSetting.limitedDistributionDesc'),
      cancelText: t('roleSetting.limitedDistributionCancel'),
      confirmText: t('roleSetting.limitedDistributionConfirm'),
      maskClosable: true,
    })
    if (answer === 'confirmed') await decide('public', true)
  }

  // Reactive unwraps the refs, so users read and set the fields without value. Taking plain fields
  // out by destructuring would cut them off from later changes.
  return reactive({
    isOpen,
    open,
    ratings,
    overall,
    codes,
    note,
    fault,
    isRejecting,
    persona,
    history,
    reject,
    // Passing has no reasons to check and goes straight to the confirmation.
    pass: () => confirm('public'),
    isDeciding,
  })
}

export type ManualReview = ReturnType<typeof useManualReview>
