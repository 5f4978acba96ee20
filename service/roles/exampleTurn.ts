import type { LocaleCode } from '@/i18n'
import { oneOf, recordWith, text } from '../frame/fields'
import { keepWords, wordsIn, type Words } from '../frame/words'

/** A line of an example of how a role talks, as it is sent. */
export const exampleTurn = recordWith({ roleType: oneOf(['user', 'ai']), content: text })
export type SentTurn = ReturnType<typeof exampleTurn>

/** As it is stored: seeded roles have it in every language. */
export type ExampleTurn = Omit<SentTurn, 'content'> & { content: Words }

export const examplesIn = (language: LocaleCode, turns: ExampleTurn[] = []): SentTurn[] =>
  turns.map((turn) => ({ ...turn, content: wordsIn(language, turn.content) }))

/** Translations of the lines that their author leaves alone stay. */
export const keepExamples = (
  turns: ExampleTurn[] = [],
  sent: SentTurn[] | undefined,
  language: LocaleCode,
): ExampleTurn[] =>
  sent?.map((turn, index) => ({
    ...turn,
    content: keepWords(turns[index]?.content ?? '', turn.content, language),
  })) ?? turns
