/*
 * One Traditional Chinese text, the name for the preset voices.
 */
import type en from './en'

export default {
  'roleAudio.presetVoices': '內建聲音',
} satisfies Partial<Record<keyof typeof en, string>>
