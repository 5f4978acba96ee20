import type { LocaleCode } from '@/i18n'
import { spokenIn, wordsIn } from '../../frame/words'
import type { CastRole } from '../premise'
import type { Suggested } from '../turn'
import { storyLines } from './lines'

/** What a reader could do in any story: one thing of each kind, others in the next turn. */
export function usualSuggestions(
  language: LocaleCode,
  turn: number,
  about: CastRole | undefined,
): Suggested[] {
  const name = about ? wordsIn(language, about.name) : '…'
  return Object.entries(storyLines[spokenIn(language)].suggestions).map(([kind, texts]) => ({
    kind: kind as Suggested['kind'],
    text: texts[turn % texts.length]!.replaceAll('{name}', () => name),
  }))
}
