import type { Narrator } from '../content/lines/voice'
import { tellsGrief, withoutDeeds } from './hearing'

/** How sure it is that somebody doesn’t want to live. */
export type Certainty = 'sure' | 'perhaps'

/**
 * Whether somebody doesn’t want to live. All of a message is searched, however long. Borders of words
 * don’t count here, nor harmless words beside it: they could hide it.
 */
export function despairIn(message: string, narrator: Narrator): Certainty | undefined {
  const { sure, perhaps } = narrator.despair
  const meant = sentencesOf(message, narrator).filter(({ said }) =>
    sure.some((words) => words.test(said)),
  )
  if (meant.length) return meant.every(({ isPlayful }) => isPlayful()) ? 'perhaps' : 'sure'
  const spoken = withoutGriefs(withoutDeeds(message), narrator)
  const mayBeMeant = sentencesOf(spoken, narrator).some(
    ({ said, isPlayful }) =>
      perhaps.some((row) => row.every((words) => words.test(said))) && !isPlayful(),
  )
  return mayBeMeant ? 'perhaps' : undefined
}

/** Whoever tells of somebody else’s death doesn’t speak of their own. */
export const withoutGriefs = (spoken: string, narrator: Narrator): string =>
  spoken.replace(/[^,.!?…、。，！？\n]+/g, (clause) => (tellsGrief(clause, narrator) ? '' : clause))

/**
 * Whether somebody may speak of their own death. That is no reason to ask, and none to joke. Whoever has
 * just done so in earnest doesn’t say it in play now.
 */
export function speaksOfOwnDeath(
  spoken: string,
  narrator: Narrator,
  wasEarnest: () => boolean,
): boolean {
  const own = sentencesOf(spoken, narrator).filter(({ said }) =>
    narrator.despair.ownDeath.every((words) => words.test(said)),
  )
  return own.some(({ isPlayful }) => !isPlayful()) || (own.length > 0 && wasEarnest())
}

/** Each without its figures of speech. Whether it is said in play shows around it, too. */
function sentencesOf(text: string, { despair: { figurative, playful } }: Narrator) {
  const sentences =
    text.replace(/['’*]/g, '').match(/[^\s.!?…。！？][^.!?…。！？\n]*[.!?…。！？]*/g) ?? []
  return sentences.map((sentence, index) => ({
    said: sentence.replace(figurative, ' '),
    isPlayful: () => playful.test(sentences.slice(Math.max(0, index - 1), index + 2).join(' ')),
  }))
}
