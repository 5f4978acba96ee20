/*
 * Sends the role in the making and turns the outcome into dialogs, toasts, analytics and a switch
 * of tab. A tap first waits for a submission that is running, then goes to follow, which sends and
 * hands the result to act or to a failure handler. A verdict can ask for consent, and a yes starts
 * another round: through publish for limited distribution, straight through follow for the adult
 * rating. The rounds share running, which holds the content being sent and a promise of its end.
 */
import { computed, shallowRef } from 'vue'
import { t } from '@/i18n'
import { switchTab } from '@/platform/pages'
import { NoAnswerError } from '@/platform/transfer'
import { ModerationTaskError, type ModerationResult } from '@/review'
import { askDialog } from '@/ui/dialogs/dialog'
import { loadingManager } from '@/ui/dialogs/loading'
import { toast } from '@/ui/dialogs/toast'
import { useNextShow } from '@/ui/page/useNextShow'
import { roleDraft } from '../../draft'
import { tell } from '../client'
import { reportException, reportFailure, reportVerdict } from './reports'
import { contentOf, type PublishRequest } from './request'
import { isAccepted, promoteRole, submitRole } from './submission'

type Consent = Pick<PublishRequest, 'acknowledgeLimitedDistribution'>

/** Publishes the role in the making, and does what the verdict asks for while its page shows. */
export function usePublishing() {
  const nextShow = useNextShow()
  const running = shallowRef<{ content: string; ended: Promise<unknown> }>()

  /** Another tap waits for what runs already, and sends only what has changed since. */
  async function publish(consent?: Consent) {
    const { draftId } = roleDraft()
    const wait = loadingManager.show(t('main.load_and_load'))
    try {
      // Several taps can wait for one submission, and the first to go on may start the next before
      // the others look again, hence a loop.
      while (running.value) {
        const { content, ended } = running.value
        await ended
        if (content === contentOf(roleDraft())) return
      }
    } finally {
      loadingManager.hide(wait)
    }
    // Its author has gone on with another role.
    if (roleDraft().draftId !== draftId) return
    await follow(() => submitRole(consent), explain)
  }

  async function follow(
    submit: () => Promise<ModerationResult>,
    tellFailure: (error: unknown) => unknown,
  ) {
    const wait = loadingManager.show(t('main.load_and_load'))
    // Taken before sending, to tell later edits apart. The role's id is no part of it, so an id
    // learned on the way doesn't count as a change.
    const content = contentOf(roleDraft())
    // Both outcomes become a function to run later, so this promise doesn't reject and a waiting
    // tap needs no handler for another's failure.
    const ended = submit().then(
      (verdict) => () => act(verdict, content),
      (error: unknown) => () => tellFailure(error),
    )
    running.value = { content, ended }
    const goOn = await ended
    // Cleared before goOn, which may call publish again. That call would otherwise find this
    // finished submission, see the same content, and return without sending the consent.
    running.value = undefined
    loadingManager.hide(wait)
    await nextShow()
    await goOn()
  }

  async function act(verdict: ModerationResult, content = contentOf(roleDraft())) {
    // Questions come before the report, so a verdict that asks for consent counts neither as
    // success nor as failure.
    if (verdict.requiresDistributionAcknowledgement) return askForLimitedDistribution(verdict)
    if (verdict.canPublishAsNSFW && !roleDraft().isR18) return askForAdultRating(verdict)
    reportVerdict(verdict)
    if (verdict.moderation === 'rejected') return tell(verdict.error || t('rolePreview.rejected'))
    // What was changed meanwhile is still to be published.
    if (!isAccepted(verdict) || content !== contentOf(roleDraft())) return
    if (verdict.moderation === 'to_human_review') toast(t('rolePreview.enteredManualReview'))
    await switchTab('/pages/create/main')
  }

  async function askForLimitedDistribution({ distributionWarning, error }: ModerationResult) {
    const answer = await askDialog({
      title: t('roleSetting.limitedDistributionTitle'),
      content: distributionWarning || error || t('roleSetting.limitedDistributionDesc'),
      cancelText: t('roleSetting.limitedDistributionCancel'),
      confirmText: t('roleSetting.limitedDistributionConfirm'),
      maskClosable: true,
    })
    if (answer === 'confirmed') await publish({ acknowledgeLimitedDistribution: true })
  }

  async function askForAdultRating({ error }: ModerationResult) {
    const answer = await askDialog({
      content: error || t('mine.role.publishAsNSFW'),
      confirmText: t('roleSetting.publishAsNSFW'),
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    // The submission writes the id into the draft before its verdict or refusal gets here, so even
    // a new role can have one by now.
    const { characterRoleId } = roleDraft()
    if (!characterRoleId) return toast(t('rolePreview.roleInfoUnavailable'))
    await follow(() => promoteRole(characterRoleId), explainPromotion)
  }

  function explainPromotion(error: unknown) {
    const isChanged = error instanceof ModerationTaskError && error.statusCode === 409
    if (!isChanged) console.error('The role was not promoted:', error)
    toast(t(isChanged ? 'rolePreview.cardStatusChanged' : 'rolePreview.upgradeFailed'))
  }

  function explain(error: unknown) {
    // Of a session that has ended the app tells by itself.
    if (error instanceof NoAnswerError && error.reason === 'abort') return
    const { code, data, statusCode } = error as Partial<ModerationTaskError>
    if (code === 'SUBMIT_ERROR') {
      // A refusal with status 400 can carry the same questions as a verdict, so act asks them here
      // too.
      if (
        statusCode === 400 &&
        (data?.canPublishAsNSFW || data?.requiresDistributionAcknowledgement)
      )
        return act(data)
      const sentence = data?.error || t('rolePreview.submitFailed')
      reportFailure(sentence)
      return tell(sentence)
    }
    if (code === 'TASK_EXPIRED') {
      reportFailure('task_expired')
      return toast(t('rolePreview.reviewTaskExpired'))
    }
    // A code in the table is reported in lower case, TASK_TIMEOUT as task_timeout; anything else
    // is reported as text, logged, and told with the general message.
    const known = code && interruptions[code as keyof typeof interruptions]
    reportException(known ? code.toLowerCase() : String(error))
    if (!known) console.error('The role was not published:', error)
    toast(t(known || 'rolePreview.submitFailed'))
  }

  return { publish: () => publish(), isPublishing: computed(() => !!running.value) }
}

const interruptions = {
  TASK_ORPHANED: 'rolePreview.serviceInterrupted',
  TASK_TIMEOUT: 'rolePreview.reviewTimeAbnormal',
  SERVER_RESPONSE_INVALID: 'rolePreview.systemError',
} as const
