import { shallowRef } from 'vue'

export interface ToastOptions {
  text: string
  type?: 'none' | 'success' | 'error' | 'info'
  /** Milliseconds. */
  duration?: number
}

const current = shallowRef<ToastOptions>()
let timer: ReturnType<typeof setTimeout> | undefined

/** The toast on the screen. It belongs to the app: a change of page leaves it where it is. */
export const shownToast = () => current.value

/** Shows a short notice in place of the one before. */
function show(toast: ToastOptions | string) {
  const options = typeof toast === 'string' ? { text: toast } : toast
  if (!options.text) return
  clearTimeout(timer)
  current.value = options
  timer = setTimeout(() => (current.value = undefined), options.duration ?? 2000)
}

/** For whatever says more than the toast did. */
export const hideToast = () => void (current.value = undefined)

export const toast = Object.assign(show, {
  success: (text: string) => show({ text, type: 'success' }),
  error: (text: string) => show({ text, type: 'error' }),
  info: (text: string) => show({ text, type: 'info' }),
})
