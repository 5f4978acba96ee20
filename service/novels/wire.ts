/*
 * Puts stored turns, lines and endings into the form that the app receives. turnFor serves the
 * live stream, with picture addresses in its lines, while rowFor serves the history and leaves
 * picture ids in them. Both take the ending from endingOf.
 */
import type { LocaleCode } from '@/i18n'
import type { EndingScene, GameState, HistoryRow, Line, Turn } from '@/novels/records'
import { addressOf } from '../frame/pictures'
import { wordsIn } from '../frame/words'
import type { Novel } from '../content/novels/novel'
import type { NovelTurn } from './session'

/** Whom an answer is for: pictures are named by the address that the caller knows. */
export interface Reader {
  language: LocaleCode
  origin: string
}

/**
 * An id that the novel doesn't list is used as the folder itself: "roof" at dusk gives
 * /pictures/places/roof/dusk.svg. An undefined time counts as morning.
 */
export const placePath = (novel: Novel, locationId: string, time = 'morning') =>
  `/pictures/places/${novel.locations[locationId] ?? locationId}/${time}.svg`
export const illustrationPath = (novel: Novel, id: string) =>
  `/pictures/illustrations/${novel.projectId}/${id}.svg`

/** Lines that are played as they arrive carry the addresses of their pictures. */
export const liveLines = (novel: Novel, lines: Line[], { timeOfDay }: GameState, to: Reader) =>
  lines.map((line) => ({
    ...line,
    ...(line.locationId && {
      backgroundUrl: addressOf(placePath(novel, line.locationId, timeOfDay), to.origin),
    }),
    ...(line.cgId && { cgUrl: addressOf(illustrationPath(novel, line.cgId), to.origin) }),
  }))

/**
 * Without an id, or with one that the novel doesn't know, the result is empty, so spreading it
 * adds no isEnding key at all.
 */
export function endingOf(novel: Novel, id: string | undefined, to: Reader): EndingScene {
  const ending = id && novel.endings[id]
  if (!ending) return {}
  return {
    isEnding: true,
    endingImage: addressOf(illustrationPath(novel, id), to.origin),
    endingText: wordsIn(to.language, ending.text),
  }
}

export const turnFor = (novel: Novel, turn: NovelTurn, to: Reader): Turn => ({
  turnNumber: turn.turnNumber,
  dialogues: liveLines(novel, turn.lines, turn.gameState, to),
  choices: turn.choices,
  gameState: turn.gameState,
  ...endingOf(novel, turn.ending, to),
})

/**
 * Unlike turnFor, this passes the lines on as stored and names the background by its id.
 */
export const rowFor = (novel: Novel, turn: NovelTurn, to: Reader): HistoryRow => ({
  role: 'assistant',
  turnNumber: turn.turnNumber,
  aiDialogues: turn.lines,
  aiChoices: turn.choices,
  message: '',
  aiBackgroundId: turn.locationId,
  gameState: turn.gameState,
  ...endingOf(novel, turn.ending, to),
})
