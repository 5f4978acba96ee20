import { shallowRef } from 'vue'
import { untilLoaded } from '@/platform/untilLoaded'
import { locale } from './tables'

const convert = shallowRef<(text: string) => string>()
let loading = false

/**
 * Shows what people wrote in Simplified Chinese in the Traditional script, while that is the UI
 * language. Call it where the text is drawn: the converter is loaded by the first call, and
 * whatever was drawn before follows when it is there.
 *
 * Marks and joined letters without a space are divided invisibly: a browser sets them anew for each
 * line, and thousands of them would stop the page for minutes.
 */
export function tify(text: string): string {
  // What was stored may be no text.
  if (typeof text !== 'string') return text
  return inReadersScript(text.replace(/[^\s!-~\p{S}ぁ-鿿가-힣]{300}(?!\p{M})/gu, '$&\u200b\u200c'))
}

/** The same for what is copied or chosen: that leaves the page, and gets no signs that nobody wrote. */
export function inReadersScript(text: string): string {
  if (locale.value !== 'zh-Hant' || !text) return text
  if (!convert.value && !loading) void load()
  return convert.value?.(text) ?? text
}

async function load() {
  loading = true
  convert.value = (await untilLoaded(() => import('./traditional'))).toTraditional
}
