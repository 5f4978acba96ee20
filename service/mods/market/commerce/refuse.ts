/*
 * Ends a request with a failure that bears one general text in five languages and, for the app, an
 * error code made of mod_commerce_ and the reason.
 */
import { fail } from '../../../frame/failure'
import type { Text } from '../../../frame/language'

/** The app has words of its own for each reason. */
const notPossible: Text = {
  en: 'This isn’t possible at present.',
  'zh-Hans': '目前无法办理。',
  'zh-Hant': '目前無法辦理。',
  ja: '現在はご利用いただけません。',
  ko: '지금은 할 수 없어요.',
}

export interface Refusal {
  status: number
  reason: string
  retryAfterSeconds?: number
}

/**
 * Typed as never, so it can stand after ?? and leave the value before it defined.
 */
export const refuse = (status: number, reason: string, retryAfterSeconds?: number): never =>
  fail(status, notPossible, { errorCode: `mod_commerce_${reason}`, retryAfterSeconds })
