import { applyStateChanges, newGameState } from '@/novels/engine/gameState'
import type { Choice, GameState, Line } from '@/novels/records'
import type { Emotion, Novel } from '../../content/novels/novel'
import { wordsIn } from '../../frame/words'
import { isRecord } from '../../frame/fields'
import { streamAnswer } from '../../model/answer'
import { findJson } from '../../model/json'
import type { LanguageModel } from '../../model/languageModel'
import type { NovelPen, NovelTask, NovelWriter } from './novelWriter'
import { novelPrompt } from './novelPrompt'

/** Has a language model write the turns. It answers in records, one a line. */
export const modelNovels =
  (model: LanguageModel): NovelWriter =>
  (task, pen) => {
    const request = new AbortController()
    write(model, task, pen, request.signal).catch((error) => {
      if (request.signal.aborted) return
      console.error('The turn failed', error)
      pen.fail()
    })
    return () => request.abort()
  }

async function write(model: LanguageModel, task: NovelTask, pen: NovelPen, signal: AbortSignal) {
  const read = recordReader(task, pen)
  let rest = ''
  const question = { ...novelPrompt(task), signal, isFinal: true }
  for await (const { text = '' } of streamAnswer(model, question)) {
    if (signal.aborted) return
    const lines = (rest + text).split('\n')
    rest = lines.pop()!
    for (const line of lines) read(line)
  }
  read(rest)
  if (!signal.aborted) pen.finish(read.choices)
}

/** What a model writes is checked piece by piece: an unknown name must not reach the stage. */
function recordReader({ novel, language, told: [latest], message }: NovelTask, pen: NovelPen) {
  const state = structuredClone(latest?.gameState ?? newGameState())
  let isOpen = false
  const choices: Choice[] = []

  function open(scene: Record<string, unknown>) {
    const here = knownKey(novel.locations, scene.place) ?? state.currentLocation
    const locationId = here ?? novel.opening.at
    applyStateChanges(state, { ...changesOf(scene, state, novel), currentLocation: locationId })
    pen.open({ locationId, gameState: state, ending: knownKey(novel.endings, scene.ending) })
    isOpen = true
    if (message) pen.write([{ characterId: novel.protagonist.id, text: message, locationId }])
  }

  function read(text: string) {
    const record = findJson(text)
    // Fences and remarks stand around the records.
    if (!isRecord(record)) return
    if (!isOpen) open('text' in record ? {} : record)
    if (typeof record.text === 'string') pen.write([lineOf(record, novel, language, state)])
    if (Array.isArray(record.choices))
      for (const choice of record.choices.slice(0, 4))
        if (typeof choice === 'string') choices.push({ text: choice })
  }
  return Object.assign(read, { choices })
}

const times = ['morning', 'dusk', 'night']

function changesOf(
  { time, affection }: Record<string, unknown>,
  { characterAffection }: GameState,
  novel: Novel,
): Partial<GameState> {
  const grown = Object.entries((affection as Record<string, unknown>) ?? {}).flatMap(
    ([id, more]) =>
      knownKey(novel.characters, id) && typeof more === 'number'
        ? [[id, (characterAffection[id] ?? 0) + more]]
        : [],
  )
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

const knownKey = (table: object, key: unknown) =>
  typeof key === 'string' && Object.hasOwn(table, key) ? key : undefined
