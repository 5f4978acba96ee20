/*
 * Turns what a model wrote into an Outcome, checking each part by itself, so that one bad change
 * costs neither the other changes nor the suggestions. Roles and stats are both looked up by
 * called, in lists of the names a model may use for them.
 */
import { isRecord } from '../../frame/fields'
import { wordsIn } from '../../frame/words'
import { findJson } from '../../model/json'
import { numberIn } from '../../model/numberIn'
import { textsIn } from '../../model/texts'
import { keyOfStat, nameForModel } from '../stats'
import type { Suggested } from '../turn'
import { namesIn, spelled } from './namesIn'
import type { Outcome, StoryTask } from './storyWriter'
import { usualSuggestions } from './suggestions'

/** A model that forgot it leaves the story as it was, and the reader with the usual suggestions. */
export function outcomeIn(written: string, task: StoryTask): Outcome {
  const read = findJson(written)
  const { suggestions, changes, goalReached } = isRecord(read) ? read : {}
  const { language, premise, earlier } = task
  const { cast, statSystems, storyGoal } = premise
  const suggested = suggestedIn(suggestions)
  const known = namesIn(task)
  const systems = statSystems.map((system) => ({
    system,
    names: [nameForModel(system), wordsIn(language, system.name)].flatMap((name) =>
      spelled(language, name),
    ),
  }))
  const wasReached = earlier.some((turn) => turn.isGoalReached)
  return {
    // An empty list would be copied from then on.
    suggestions: suggested.length
      ? suggested
      : usualSuggestions(language, earlier.length + 1, cast[0]),
    changes: recordsIn(changes).flatMap(({ name, stat, by }) => {
      const role = called(name, known)?.role
      const system = called(stat, systems)?.system
      const change = numberIn(by)
      if (!role || !system || change === undefined) return []
      const { roleId } = role
      // Kept under the stat’s key, not the name the model used, and within the range that the
      // prompt asks for: 40 becomes 15.
      return { roleId, stat: keyOfStat(system), by: Math.max(-15, Math.min(15, change)) }
    }),
    isGoalReached: goalReached === true && !wasReached && !!storyGoal,
  }
}

/**
 * Only the model’s side is put in small letters here, so the lists must already hold names in that
 * form.
 */
const called = <Named extends { names: string[] }>(name: unknown, known: Named[]) =>
  typeof name === 'string'
    ? known.find(({ names }) => names.includes(name.trim().toLowerCase()))
    : undefined

/** Records with a text and its kind, plain texts, or the texts by their kinds. */
function suggestedIn(value: unknown): Suggested[] {
  // {"ask": ["Who?"]} becomes a row with the text “Who?” and the kind ask. A single value becomes
  // a list of one. Rows with an unknown kind, or none, end as do.
  const rows = isRecord(value)
    ? Object.entries(value).flatMap(([kind, texts]) =>
        textsIn(texts).map((text) => ({ text, kind })),
      )
    : [value].flat()
  return rows.flatMap((row) => {
    const kind = isRecord(row) ? row.kind : undefined
    return textsIn([row]).map((text) => ({ text, kind: isKind(kind) ? kind : 'do' }))
  })
}

const kinds = ['do', 'ask', 'wait', 'feel']
const isKind = (kind: unknown): kind is Suggested['kind'] => kinds.includes(kind as string)

const recordsIn = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : [])
