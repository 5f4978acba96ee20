import { shallowRef } from 'vue'
import { untilLoaded } from '@/platform/untilLoaded'
import { locale } from './tables'

const convert = shallowRef<(text: string) => string>()
let loading = false

/**
 * Shows what people wrote in Simplified Chinese in the Traditional script, while that is the UI
 * language. Call it where the text is drawn: the converter is loaded by the first call, and
 * whatever was drawn before follows when it is there.
 */
export function tify(text: string): string {
  if (locale.value !== 'zh-Hant' || !text) return text
  if (!convert.value && !loading) void load()
  return convert.value?.(text) ?? text
}

async function load() {
  loading = true
  convert.value = (await untilLoaded(() => import('./traditional'))).toTraditional
}
