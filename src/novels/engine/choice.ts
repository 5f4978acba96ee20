import type { Choice, GameState } from '../records'

/** Whether the story so far allows a choice. Values must be the same in type too. */
export function isChoiceAvailable({ condition }: Choice, state: Partial<GameState>): boolean {
  const { affection = {}, flags = {}, variables = {}, items = [] } = condition ?? {}
  const { characterAffection = {}, inventory = [] } = state
  return (
    Object.entries(affection).every(([id, least]) => (characterAffection[id] ?? 0) >= least) &&
    holdsAll(state.flags, flags) &&
    holdsAll(state.variables, variables) &&
    items.every((item) => inventory.includes(item))
  )
}

const holdsAll = (held: Record<string, unknown> = {}, wanted: Record<string, unknown>) =>
  Object.entries(wanted).every(([name, value]) => Object.hasOwn(held, name) && held[name] === value)
