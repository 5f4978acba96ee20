import { proseOf } from './prose'
import type { StoryState } from './state'
import { readStats, valueOf, type CharacterStats } from './stats'
import {
  markContinuations,
  readChange,
  readItem,
  storyEntry,
  type SentItem,
  type StatChange,
  type StoryEntry,
  type StoryItem,
  type Suggestion,
} from './timeline'

/** Words that have come and stand in the timeline with the next frame. */
interface Writing {
  item: StoryItem
  written: string
}

/** The story's answer to one turn, while it is written. */
export class LiveAnswer {
  /** By the number of the message. */
  readonly #writings = new Map<number | undefined, Writing>()
  readonly #unshown = new Set<Writing>()
  #entry?: StoryEntry
  isGoalReached = false

  /** Until the answer changes them, they may still be loading. */
  #statsBefore?: CharacterStats

  constructor(readonly state: StoryState) {}

  get isEmpty() {
    return !this.#entry
  }

  begin({ index, ...sent }: SentItem & { index?: number }) {
    const item = this.add({ ...sent, type: sent.type || 'narration', text: '' })
    this.#writings.set(index, { item, written: '' })
  }

  write(index: number | undefined, text: string) {
    const writing = this.#writings.get(index)
    if (!writing) return
    writing.written += text
    this.#unshown.add(writing)
  }

  /** Whole messages: a chapter, a change of scene. */
  add(sent: SentItem): StoryItem {
    const { items } = this.#entryOf()
    items.push(readItem({ ...sent, type: sent.type || 'narration' }, this.state.cast))
    markContinuations(items)
    return items.at(-1)!
  }

  /** Puts what was written since the last time into the timeline. */
  show() {
    for (const { item, written } of this.#unshown) item.text = proseOf(written)
    this.#unshown.clear()
  }

  suggest(suggestions: Suggestion[] = []) {
    if (this.#entry) this.#entry.suggestions = suggestions
  }

  changeStats({
    characterStats,
    statDeltas = [],
  }: {
    characterStats?: unknown
    statDeltas?: Partial<StatChange>[]
  }) {
    const before = this.state.stats
    this.#statsBefore ??= before
    this.state.stats = readStats(characterStats) ?? before
    if (!statDeltas.length) return
    const deltas = statDeltas.map((sent) => {
      const change = readChange(sent)
      const value = change.value ?? change.delta
      return { ...change, value, delta: value - valueOf(before, change.characterId, change.name) }
    })
    this.add({ type: 'stat-delta', deltas })
  }

  reachGoal() {
    // Whoever has closed the notice doesn't see it again with the second try.
    if (!this.isGoalReached) this.state.isGoalShown = true
    this.isGoalReached = true
  }

  /** The whole answer takes the place of what there is of it. */
  replace(entry: StoryEntry) {
    this.drop()
    this.state.timeline.push(entry)
  }

  drop() {
    const { timeline } = this.state
    const index = timeline.findIndex(({ id }) => id === this.#entry?.id)
    if (index >= 0) timeline.splice(index, 1)
    this.state.stats = this.#statsBefore ?? this.state.stats
    this.#statsBefore = undefined
    this.#entry = undefined
    this.#writings.clear()
    this.#unshown.clear()
  }

  #entryOf(): StoryEntry {
    if (!this.#entry) {
      const { timeline } = this.state
      timeline.push(storyEntry([]))
      this.#entry = timeline.at(-1) as StoryEntry
    }
    return this.#entry
  }
}
