import { wordsIn } from '../../frame/words'
import type { CastRole } from '../premise'
import type { StoryTask } from './storyWriter'

/** What a model may call somebody: it shortens names. One that fits two of the cast means neither. */
export function namesOf(role: CastRole, { language, premise }: StoryTask): string[] {
  const shortNamesOf = ({ name }: CastRole) => shortNames(wordsIn(language, name))
  const others = premise.cast.filter((one) => one !== role).flatMap(shortNamesOf)
  const own = shortNamesOf(role).filter((name) => !others.includes(name))
  return [wordsIn(language, role.name), ...own]
}

/** Dr. Nora Finch is Nora Finch and Dr. Finch, too, and each of these words. */
function shortNames(name: string): string[] {
  const words = name
    .toLowerCase()
    .split(/[^\p{L}\p{M}\p{N}.’'-]+/u)
    // “7:30” is no speech of Agent 7, and “A: …” none of Agent A.
    .filter((word) => /^(?![a-z]$)\p{L}/u.test(word))
  return words.flatMap((word) => [word, `${word} ${words.at(-1)}`])
}
