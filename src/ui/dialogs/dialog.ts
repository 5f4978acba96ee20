import { shallowRef } from 'vue'
import { t } from '@/i18n'
import { loadingManager } from './loading'
import { toast } from './toast'

export type DialogAnswer = 'confirmed' | 'cancelled' | 'dismissed'

export interface DialogOptions {
  title?: string
  content?: string
  confirmText?: string
  cancelText?: string
  /** False leaves one button. */
  showCancel?: boolean
  /** The confirm button warns in red, and what it does is final. */
  dangerous?: boolean
  /** An answer spends points or loses something for good: it waits until the taps rest. */
  isFinal?: boolean
  /** A tap beside the dialog dismisses it. */
  maskClosable?: boolean
  /** It is about the whole app, and stays when another page shows. */
  outlivesPage?: boolean
}

interface ShownDialog extends DialogOptions {
  id: number
  settle: (answer: DialogAnswer) => void
}

const current = shallowRef<ShownDialog>()
let asked = 0

/** The question on the screen, drawn by VelmModalContainer. */
export const shownDialog = () => current.value

/**
 * Asks the user and always answers: a question that makes room for a newer one, or whose page is
 * left, is dismissed.
 */
export function askDialog(options: DialogOptions): Promise<DialogAnswer> {
  answerDialog('dismissed')
  return new Promise((settle) => (current.value = { ...options, id: ++asked, settle }))
}

export function answerDialog(answer: DialogAnswer) {
  const answered = current.value
  current.value = undefined
  answered?.settle(answer)
}

/** Resolves when the user confirms. Everything else rejects, without a reason. */
async function confirm(question: DialogOptions | string): Promise<void> {
  const answer = await askDialog(typeof question === 'string' ? { content: question } : question)
  if (answer !== 'confirmed') await Promise.reject()
}

/** A notice with one button. Resolves when it is gone. */
async function alert(notice: DialogOptions | string): Promise<void> {
  const options = typeof notice === 'string' ? { content: notice } : notice
  const confirmText = options.confirmText || t('modal.ok')
  await askDialog({ ...options, confirmText, showCancel: false, dangerous: false })
}

export const modal = { confirm, alert, toast, loading: loadingManager }

type Question = Pick<DialogOptions, 'title' | 'content' | 'confirmText' | 'cancelText'>

/** The questions of a page. A title of its own counts beside a plain text only. */
export function useCustomDialog() {
  return {
    async $customConfirm(question: Question | string, title?: string) {
      await confirm(pageDialog(question, title))
    },
    async $customAlert(notice: Question | string, title?: string) {
      await askDialog({ ...pageDialog(notice, title), showCancel: false })
    },
  }
}

function pageDialog(question: Question | string, ownTitle?: string): DialogOptions {
  if (typeof question === 'string')
    return { content: question, title: ownTitle, maskClosable: true }
  const { title, content, confirmText, cancelText } = question
  return { title, content, confirmText, cancelText, maskClosable: true }
}
