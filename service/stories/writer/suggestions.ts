import type { LocaleCode } from '@/i18n'
import { spokenIn } from '../../frame/words'
import type { Suggested } from '../turn'
import { storyLines } from './lines'

/** What a reader could do in any story: one thing of each kind, others in the next turn. */
export const usualSuggestions = (language: LocaleCode, turn: number, name = '…'): Suggested[] =>
  Object.entries(storyLines[spokenIn(language)].suggestions).map(([kind, texts]) => ({
    kind: kind as Suggested['kind'],
    text: texts[turn % texts.length]!.replaceAll('{name}', () => name),
  }))
