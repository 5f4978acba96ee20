/*
 * Gives each suggestion a text and one of the four kinds, guessing from the words where none was
 * sent.
 */
import type { Suggestion } from '../session/timeline'

export const suggestionColors = {
  do: '#F5C542',
  ask: '#6E83FF',
  wait: '#B08AFF',
  feel: '#FF7EAA',
} as const
export type SuggestionKind = keyof typeof suggestionColors

/** Words that tell what an AI meant when it didn't say so. */
const hints: [SuggestionKind, string[]][] = [
  ['ask', ['問', '問題', '?', '？', '怎麼', '為什麼']],
  ['wait', ['等', '觀察', '不動', '稍候', '靜靜']],
  ['feel', ['感覺', '心', '愛', '溫柔', '擁抱', '安心', '害怕', '心動']],
]

export function parsedSuggestions(suggestions: Suggestion[]) {
  return suggestions.map((suggestion) => {
    const { text = '', kind } = typeof suggestion === 'string' ? { text: suggestion } : suggestion
    // An unknown kind such as 'run' becomes 'do' without a look at the text; only a missing or
    // empty one is guessed.
    return { text, kind: isKind(kind) ? kind : kind ? 'do' : guessKind(text) }
  })
}

const isKind = (kind?: string): kind is SuggestionKind =>
  !!kind && Object.hasOwn(suggestionColors, kind)

/**
 * Earlier rows win: '安心？' is 'ask', not 'feel'.
 */
const guessKind = (text: string): SuggestionKind =>
  hints.find(([, words]) => words.some((word) => text.includes(word)))?.[0] ?? 'do'
