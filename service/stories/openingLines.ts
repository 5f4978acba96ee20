/*
 * Turns a story's stored opening into the items a reader gets, in one language. One function keeps
 * the character ids as they are stored; the other first replaces each speaker's id with that of
 * the role of the same name, then passes the lines on to the first.
 */
import type { LocaleCode } from '@/i18n'
import type { StoryOpeningItem } from '@/stories/premise'
import { wordsIn, type Words } from '../frame/words'
import type { DeletedStory } from './deletedStory'
import type { OpeningLine } from './premise'

/** As the author wrote them. */
export const openingLinesFor = (language: LocaleCode, opening: OpeningLine[]) =>
  opening.flatMap(({ speaker, characterId = '', text }): StoryOpeningItem[] => {
    const said = wordsIn(language, text)
    if (!said) return []
    if (speaker === undefined) return [{ type: 'narration', text: said }]
    const characterName = wordsIn(language, speaker)
    return [{ type: 'dialogue', characterId, characterName, text: said }]
  })

/**
 * Words can be a plain string or a table by language, so they are compared as JSON. Two tables
 * match only with the same languages in the same order.
 */
const isSame = (one: Words, other: Words) => JSON.stringify(one) === JSON.stringify(other)

/** As they are played: a speaker of the cast is known by the id of the role. */
export const playedOpening = (language: LocaleCode, { opening, cast }: DeletedStory) =>
  openingLinesFor(
    language,
    opening.map((line) => {
      // A speaker who matches no role loses the stored id as well: the undefined set below becomes
      // '' in openingLinesFor.
      const { speaker } = line
      if (speaker === undefined) return line
      const role = cast.find(({ name }) => isSame(name, speaker))
      return { ...line, characterId: role?.roleId }
    }),
  )
