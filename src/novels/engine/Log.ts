import type { HistoryRow, Line } from '../records'
import { scriptOfRow } from './lines'
import type { NovelClient } from '../client'

export interface LogEntry {
  /** "user" for what the player chose or wrote; empty for narration. */
  character: string
  characterName: string
  text: string
}

/** Entries that came together. */
interface Chapter {
  /** Absent: lines from before the first turn. */
  turn?: number
  entries: LogEntry[]
  /** Its first entries made room for newer ones. */
  isTorn?: true
}

export interface LogView {
  /** Oldest first. */
  chapters: Chapter[]
  hasMore: boolean
  isLoading: boolean
}

export const newLogView = (): LogView => ({ chapters: [], hasMore: false, isLoading: false })

const firstRows = 3
const moreRows = 20
const mostEntries = 100

export const entryOf = ({ characterId = '', characterName = '', text = '' }: Line): LogEntry => ({
  character: characterId,
  characterName,
  text,
})

/**
 * What was read so far. Every turn has one place in it, whether it was read here or comes from the
 * service, so that none stands twice.
 */
export class Log {
  /** The turns that the service had already when this play began stand in the log as a whole. */
  #stored = new Set<number>()

  constructor(
    readonly view: LogView,
    readonly client: Pick<NovelClient, 'getChatHistory'>,
    readonly sessionId: string,
  ) {}

  get entries(): LogEntry[] {
    return this.view.chapters.flatMap(({ entries }) => entries)
  }

  /** Adds what belongs to a turn, or to the time before the first. */
  add(turn: number | undefined, ...entries: LogEntry[]) {
    if (turn !== undefined && this.#stored.has(turn)) return
    const last = this.view.chapters.at(-1)
    if (last && last.turn === turn) last.entries.push(...entries)
    else this.view.chapters.push({ turn, entries })
    this.#makeRoom(entries.length)
  }

  /** What the player answered to a turn isn't in the service's copy of it. */
  addAnswer(turn: number, text: string) {
    const answer = { character: 'user', characterName: '', text }
    const chapter = this.view.chapters.findLast((one) => one.turn === turn)
    if (chapter) chapter.entries.push(answer)
    else this.view.chapters.push({ turn, entries: [answer] })
    this.#makeRoom(1)
  }

  /** What drops out can be loaded again. */
  #makeRoom(added: number) {
    const { chapters } = this.view
    for (let dropped = 0; dropped < added && this.entries.length > mostEntries; dropped++) {
      const first = chapters.find(({ entries }) => entries.length)!
      first.entries.shift()
      first.isTorn = true
      if (first.turn !== undefined) this.view.hasMore = true
    }
    this.view.chapters = chapters.filter(({ entries }) => entries.length)
  }

  /** A turn that failed leaves nothing behind. */
  forget(turn: number) {
    this.view.chapters = this.view.chapters.filter((chapter) => chapter.turn !== turn)
  }

  /** The opening and the latest turns. A failure rejects; what is missing can be loaded later. */
  async loadFirst() {
    this.view.isLoading = true
    this.view.hasMore = true
    try {
      const page = await this.client.getChatHistory(this.sessionId, firstRows, 0)
      const chapters = (page?.chatHistory ?? []).map(chapterOf).reverse()
      this.view.chapters = [...openingOf(page?.openingDialogues), ...chapters]
      this.view.hasMore = page?.hasMore ?? false
      for (const { turn } of chapters) if (turn !== undefined) this.#stored.add(turn)
    } finally {
      this.view.isLoading = false
    }
  }

  /** Older turns, which stand between the opening and those that are known. */
  async loadMore(latestTurn: number) {
    const { view } = this
    if (view.isLoading || !view.hasMore) return
    view.isLoading = true
    try {
      const whole = view.chapters.filter(({ turn, isTorn }) => turn !== undefined && !isTorn)
      const oldest = whole[0]?.turn ?? latestTurn + 1
      // One row more than needed: the latest turn may not be counted there yet.
      const offset = Math.max(0, latestTurn - oldest)
      const page = await this.client.getChatHistory(this.sessionId, moreRows, offset)
      const rows = page?.chatHistory ?? []
      if (!rows.length) return
      const older = rows
        .map(chapterOf)
        .reverse()
        .filter(({ turn }) => turn === undefined || turn < oldest)
      for (const { turn, entries } of older) {
        if (turn !== undefined) this.#stored.add(turn)
        const torn = view.chapters.find((chapter) => chapter.turn === turn)
        entries.push(...(torn?.entries ?? []).filter(({ character }) => character === 'user'))
      }
      const known = view.chapters.filter(({ turn }) => turn === undefined)
      const opening = known.length ? known : openingOf(page?.openingDialogues)
      const newer = view.chapters.filter(({ turn }) => turn !== undefined && turn >= oldest)
      view.chapters = [...opening, ...older, ...newer]
      view.hasMore = page?.hasMore ?? false
    } catch (error) {
      console.warn('No history:', error)
    } finally {
      view.isLoading = false
    }
  }
}

const openingOf = (lines: Line[] = []): Chapter[] =>
  lines.length ? [{ entries: lines.map(entryOf) }] : []

function chapterOf(row: HistoryRow): Chapter {
  const { kind, lines } = scriptOfRow(row)
  if (kind === 'turn') return { turn: row.turnNumber, entries: lines.map(entryOf) }
  const { characterId = '', message = '' } = row
  const entries = message ? [{ character: characterId, characterName: '', text: message }] : []
  return { turn: row.turnNumber, entries }
}
