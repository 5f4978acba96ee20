/*
 * Turns the text of a model, as it streams in, into calls on a pen. Records cuts the text into
 * records; the first one opens the turn, those with a text become lines, and the options gather in
 * a list. One game state, cloned from the latest turn, serves the whole turn: open changes it, and
 * the lines written later take their place from it.
 */
import { applyStateChanges, newGameState } from '@/novels/engine/gameState'
import type { Choice, GameState, Line } from '@/novels/records'
import type { Emotion, Novel } from '../../content/novels/novel'
import { isRecord } from '../../frame/fields'
import { wordsIn, type Translations } from '../../frame/words'
import { numberIn } from '../../model/numberIn'
import { textsIn } from '../../model/texts'
import type { NovelPen, NovelTask } from './novelWriter'
import { Records } from './Records'

/** What a model writes is checked piece by piece: an unknown name must not reach the stage. */
export function turnReader(
  { novel, language, told: [latest], message }: NovelTask,
  pen: Pick<NovelPen, 'open' | 'write'>,
) {
  const records = new Records()
  const state = structuredClone(latest?.gameState ?? newGameState())
  let isOpen = false
  const choices: Choice[] = []

  function open(scene: Record<string, unknown>) {
    // An unknown place leaves the story where it was, or at the novel's opening if it was nowhere
    // yet.
    const here = knownKey(novel.locations, scene.place) ?? state.currentLocation
    const locationId = here ?? novel.opening.at
    applyStateChanges(state, { ...changesOf(scene, state, novel), currentLocation: locationId })
    pen.open({ locationId, gameState: state, ending: knownKey(novel.endings, scene.ending) })
    isOpen = true
    if (message) pen.write([{ characterId: novel.protagonist.id, text: message, locationId }])
  }

  function read(record: Record<string, unknown>) {
    // A model may skip the opening record and begin with a line. The turn then opens with an empty
    // scene, so that the pen still hears open before write.
    if (!isOpen) open('text' in record ? {} : record)
    if (typeof record.text === 'string') pen.write([lineOf(record, novel, language, state)])
    for (const text of textsIn(record.choices).slice(0, 4)) choices.push({ text })
  }
  // The list is the very array that read adds to, so it is complete only after the last piece was
  // taken.
  return { take: (text: string) => records.take(text).forEach(read), choices }
}

const times = ['morning', 'dusk', 'night']

function changesOf(
  { time, affection }: Record<string, unknown>,
  { characterAffection }: GameState,
  novel: Novel,
): Partial<GameState> {
  // Names that fit no character are dropped, and so are amounts of zero or without a number. An
  // affection of 3 with "+1" is handed on as the total 4.
  const grown = Object.entries(isRecord(affection) ? affection : {}).flatMap(([name, more]) => {
    const id = knownKey(novel.characters, name)
    const change = numberIn(more)
    return id && change ? [[id, (characterAffection[id] ?? 0) + change]] : []
  })
  return {
    timeOfDay: times.find((one) => one === time),
    characterAffection: Object.fromEntries(grown),
  }
}

const emotions: Emotion[] = ['normal', 'smile', 'calm', 'grin', 'stern', 'shy']

function lineOf(
  { who, emotion, text, cg }: Record<string, unknown>,
  novel: Novel,
  language: NovelTask['language'],
  state: GameState,
): Line {
  const speaker = knownKey(novel.characters, who)
  const cgId = knownKey(novel.cgs, cg)
  return {
    text: String(text),
    locationId: state.currentLocation,
    ...(speaker && {
      characterId: speaker,
      characterName: wordsIn(language, novel.characters[speaker]!.name),
      emotion: emotions.find((one) => one === emotion) ?? 'normal',
    }),
    ...(cgId && {
      showCGAfter: true,
      cgId,
      cgName: wordsIn(language, novel.cgs[cgId]!.name),
    }),
  }
}

/** Small models write a name in place of an id, or an id as people would. */
function knownKey(table: Record<string, { name: Translations } | string>, told: unknown) {
  if (typeof told !== 'string' || !plainly(told)) return undefined
  // Gives back the key of the table and not what was told. If a name fits several entries, the
  // first one wins.
  return Object.keys(table).find((id) => {
    const known = table[id]!
    const names = typeof known === 'string' ? [] : Object.values(known.name)
    return [id, ...names].some((name) => plainly(name) === plainly(told))
  })
}

/**
 * Both "Kazehama Shore" and "kazehama-shore" become "kazehamashore". Letters of every script are
 * kept, so names that aren't in Latin letters can be compared too.
 */
const plainly = (name: string) => name.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '')
