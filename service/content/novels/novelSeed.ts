/*
 * Builds translations and scene lines from four texts in fixed order, English, Chinese, Japanese,
 * Korean; swapped texts still compile.
 */
import type { Emotion, SceneLine } from './novel'
import type { Translations } from '../../frame/words'

type Texts = [en: string, chinese: string, ja: string, ko: string]

export const words = (...[en, chinese, ja, ko]: Texts): Translations => ({
  en,
  'zh-Hans': chinese,
  ja,
  ko,
})

/** A line that somebody says: `say('hina smile', …)`. */
export function say(speaker: string, ...texts: Texts): SceneLine {
  // 'emil smile' gives 'emil' and 'smile', 'emil' alone gets 'normal'. The cast hides a misspelt
  // emotion from the compiler.
  const [who, emotion = 'normal'] = speaker.split(' ') as [string, Emotion?]
  return { who, emotion, words: words(...texts) }
}

export const tell = (...texts: Texts): SceneLine => ({ words: words(...texts) })

/** The line opens a picture. */
export const show = (cg: string, line: SceneLine): SceneLine => ({ ...line, cg })
