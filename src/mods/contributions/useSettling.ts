/*
 * Carries out the author's decision on a proposal and tells the outcome. Applying and declining
 * both hand a request to settle, which turns each kind of failure into its own message. Only a
 * request that went through, or whose effect shows in the inbox, clears the stored choices.
 * Applying first fetches the merge plan again and stops if it differs from the one on the page.
 */
import type { ShallowRef } from 'vue'
import { loginCheck } from '@/account'
import { t, type TextKey } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import { forgetTyped } from '@/ui/drafts/useTyped'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import {
  applyContribution,
  getContributionInbox,
  getMergePlan,
  rejectContribution,
} from '../client/contributions'
import { isUndecided, ModRequestError } from '../client/modRequest'
import { modToast } from '../modToast'
import { MOD_DIRECTIVE_MAX, MOD_MAIN_PROMPT_MAX } from '../source/document'
import { readMergePlan, type MergePlan, type Resolution } from './mergePlan'
import type { Proposal } from './proposal'
import { isSettledAlready } from './proposalFailure'
import { choicesFor } from './useResolutions'
import { failureText } from '../client/failureText'

/**
 * One shared object, because settle recognises it by identity and not by its text.
 */
const planChanged = new Error('The mod has another version by now')

const isTooLong = (error: unknown) =>
  error instanceof ModRequestError && error.code === 'mod_rules_too_long'

const longRules = () =>
  t('mod.contributionReview.rulesTooLong', {
    main: MOD_MAIN_PROMPT_MAX,
    directives: MOD_DIRECTIVE_MAX,
  })

/** Applies a proposal or declines it. Whatever goes wrong, the author's choices stay. */
export function useSettling(
  { contributionId, modId }: Proposal,
  plan: ShallowRef<MergePlan | 'loading' | 'failed'>,
  leave: () => void,
) {
  const [settle, isSettling] = useOneAtATime(
    async (send: () => Promise<unknown>, done: TextKey) => {
      if (!loginCheck('page')) return
      try {
        await send()
      } catch (error) {
        if (error === planChanged)
          return toast({ text: t('mod.contributionReview.planChanged'), duration: 5000 })
        // The page is left here too, but without a success message and with the choices still
        // stored.
        if (isSettledAlready(error)) {
          toast(t('mod.contributionReview.settledElsewhere'))
          return leave()
        }
        if (isTooLong(error)) return toast({ text: longRules(), duration: 5000 })
        // An undecided error is shown only if the inbox still lists the proposal or can't be read.
        // If the proposal is gone from there, the code runs on to the success steps below.
        if (!isUndecided(error) || (await isWaiting()))
          return modToast(failureText(error, 'mod.contribution.actionFailed'))
      }
      forgetTyped(choicesFor(contributionId))
      modToast(t(done))
      leave()
    },
  )

  /** Without an answer nobody knows, except the inbox. */
  const isWaiting = () =>
    getContributionInbox(modId).then(
      (inbox) => inbox.some((one) => one.contributionId === contributionId),
      () => true,
    )

  /** Choices name places in the plan, and another version of the mod has another plan. */
  async function requireSamePlan() {
    const latest = readMergePlan(await getMergePlan(contributionId))
    // While the plan is still 'loading' or 'failed' the texts differ as well, so the fetched plan
    // takes its place and nothing is applied.
    if (JSON.stringify(latest) === JSON.stringify(plan.value)) return
    plan.value = latest
    throw planChanged
  }

  // The plan is checked within the request, so that planChanged lands in the catch of settle.
  const apply = (choices: { contributionId: string; resolutions: Resolution[] }) =>
    settle(
      () => requireSamePlan().then(() => applyContribution(choices)),
      'mod.contributionReview.applySuccess',
    )

  async function decline() {
    const answer = await askDialog({
      title: t('mod.contributionReview.rejectConfirmTitle'),
      content: t('mod.contributionReview.rejectConfirmBody'),
      dangerous: true,
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    // No plan is compared here, since declining sends no resolutions.
    await settle(() => rejectContribution(contributionId), 'mod.contributionReview.rejectSuccess')
  }

  return { isSettling, apply, decline }
}
