import { t } from '@/i18n'
import { NoAnswerError } from '@/platform/transfer'

/** How a call shows itself. The user interface stands above this folder, so it is handed in. */
export interface Feedback<Handle = unknown> {
  toast(text: string): void
  showLoading(text: string): Handle
  hideLoading(handle: Handle): void
}

export interface FeedbackOptions {
  /** A call that the user didn't start: no overlay and no toast. */
  background?: boolean
  showLoading?: boolean
  loadingText?: string
  /** The toast when no answer comes. */
  errorMsg?: string
}

let feedback: Feedback = { toast() {}, showLoading() {}, hideLoading() {} }

/** Called once, at the start of the app. */
export function installFeedback<Handle>(installed: Feedback<Handle>) {
  feedback = installed as Feedback
}

/** Runs a call behind its own overlay, and tells the user when no answer came. */
export async function withFeedback<Answer>(options: FeedbackOptions, call: () => Promise<Answer>) {
  const { background = false, showLoading = !background } = options
  const hide = showLoading ? showOverlay(options.loadingText) : () => {}
  try {
    return await call()
  } catch (error) {
    const stopped = error instanceof NoAnswerError && error.reason === 'abort'
    if (!background && !stopped) feedback.toast(options.errorMsg ?? t('common.networkError'))
    throw error
  } finally {
    hide()
  }
}

function showOverlay(text?: string) {
  const handle = feedback.showLoading(text || t('common.loading'))
  return () => feedback.hideLoading(handle)
}
