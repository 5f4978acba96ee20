/*
 * Plays a novel from its written scenes. The latest turn and the player's choice lead to a scene,
 * and that scene becomes the draft. The game state takes the changes of the choice first, then
 * those of the scene, then its time, place and pictures.
 */
import { isChoiceAvailable } from '@/novels/engine/choice'
import { applyStateChanges, newGameState } from '@/novels/engine/gameState'
import type { Choice, GameState, Line } from '@/novels/records'
import type { Changes, Novel, SceneLine } from '../../content/novels/novel'
import type { Draft } from '../session'
import { wordsIn } from '../../frame/words'
import type { NovelTask } from './novelWriter'

/** Tells the next scene as the author wrote it. */
export function tellScene(task: NovelTask): Draft {
  const { novel, language, message, told } = task
  const [latest] = told
  const { id, changes } = findNext(task)
  const scene = novel.scenes[id]!
  // A clone, because applyStateChanges alters the object it is given, and the turn already told
  // must keep its own state.
  const gameState = structuredClone(latest?.gameState ?? newGameState())
  change(gameState, changes)
  change(gameState, scene.changes)
  const cgs = scene.lines.flatMap(({ cg }) => cg ?? [])
  applyStateChanges(gameState, {
    timeOfDay: scene.time,
    currentLocation: scene.at,
    unlockedCGs: cgs,
  })
  const own: Line[] = message ? [{ characterId: novel.protagonist.id, text: message }] : []
  const lines = [...own, ...scene.lines.map((line) => lineOf(line, novel, language))]
  // The place goes on whichever line comes first: the player's own words if there are any, else
  // the first line of the scene.
  lines[0] = { ...lines[0]!, locationId: scene.at }
  const choices: Choice[] = (scene.choices ?? []).map(({ words, condition }) => ({
    text: wordsIn(language, words),
    ...(condition && { condition, required: true }),
  }))
  return { scene: id, locationId: scene.at, lines, choices, gameState, ending: scene.ending }
}

/** What was chosen; for words of the player's own, whatever the story allows first. */
function findNext({ novel, told: [latest], choice }: NovelTask) {
  const scene = novel.scenes[latest?.scene ?? '']
  if (!latest || !scene) return { id: Object.keys(novel.scenes)[0]!, changes: undefined }
  const allowed = (scene.choices ?? []).filter((one) =>
    isChoiceAvailable({ text: '', ...one }, latest.gameState),
  )
  // The choice is looked for in all languages, since it may have been offered in another one than
  // is asked for now. Words that match no option take the first that is allowed.
  const chosen = allowed.find(({ words }) => Object.values(words).includes(choice)) ?? allowed[0]
  if (chosen) return { id: chosen.to, changes: chosen.changes }
  // With no option allowed and no next scene, the story starts over at its first scene.
  return { id: scene.next ?? Object.keys(novel.scenes)[0]!, changes: undefined }
}

export function lineOf(
  { who, emotion, words, cg, leaves }: SceneLine,
  novel: Novel,
  language: NovelTask['language'],
): Line {
  return {
    ...(who && {
      characterId: who,
      characterName: wordsIn(language, novel.characters[who]!.name),
      emotion,
    }),
    text: wordsIn(language, words),
    ...(cg && {
      showCGAfter: true,
      cgId: cg,
      cgName: wordsIn(language, novel.cgs[cg]!.name),
    }),
    ...(leaves && { exitCharacters: leaves }),
  }
}

function change(state: GameState, { affection = {}, flags, items = [] }: Changes = {}) {
  const { characterAffection, inventory } = state
  // The changes hold amounts to add, but totals are handed on: 3 with 2 more gives 5, and a
  // character not met before starts from 0.
  const grown = Object.entries(affection).map(([id, more]) => [
    id,
    (characterAffection[id] ?? 0) + more,
  ])
  applyStateChanges(state, {
    characterAffection: Object.fromEntries(grown),
    flags,
    inventory: [...new Set([...inventory, ...items])],
  })
}
