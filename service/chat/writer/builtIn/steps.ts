import { randomOf } from '../../../content/random'
import type { Translations } from '../../../frame/words'
import { narrators } from '../../../content/lines/narrators'
import type { Voices } from '../../../content/lines/voice'
import { ageOf } from './fresh'

type Language = keyof Translations

/** Something that happens next, in every language: whoever changes theirs goes on in the same story. */
type Step = Record<Language, string>

/** The story of a voice in its order, then the events that can happen anywhere. */
export function stepsOf(voices: Voices, roleId: string): Step[] {
  const story = voices.en.story.map((_, index) =>
    inEvery((language) => {
      const [happens, says] = voices[language].story[index]!
      return `*${happens}*\n\n${says}`
    }),
  )
  const rank = (index: number) => randomOf(`${roleId} ${index}`)()
  const events = [...narrators.en.events.keys()].sort((one, other) => rank(one) - rank(other))
  return [
    ...story,
    ...events.map((index) => inEvery((language) => `*${narrators[language].events[index]!}*`)),
  ]
}

const inEvery = (textIn: (language: Language) => string): Step => ({
  en: textIn('en'),
  'zh-Hans': textIn('zh-Hans'),
  ja: textIn('ja'),
  ko: textIn('ko'),
})

/** The first that wasn't told, else the one told longest ago. */
export function nextOf(steps: Step[], told: string[]): Step {
  const ages = steps.map((step) =>
    Math.min(...Object.values(step).map((text) => ageOf(text, told))),
  )
  return steps[ages.indexOf(Math.max(...ages))]!
}

export const isStepIn = (reply: string, steps: Step[]): boolean =>
  steps.some((step) => Object.values(step).some((text) => reply.includes(text)))
