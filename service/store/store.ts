import { mkdirSync } from 'node:fs'
import {
  DatabaseSync,
  type DatabaseSyncInstance,
  type StatementSyncInstance,
} from '@photostructure/sqlite'
import { Changes } from './changes'
import { columns, columnsOf } from './columns'
import type { Kind } from './kind'
import { lockFolder } from './lock'
import { placeIn, prepareTables } from './tables'
import { wholeText } from './wholeText'

export interface ListOptions {
  owner?: string
  /** What a record holds at some places. Without `owner`, the kind’s `indexes` must name them. */
  where?: Record<string, string | number>
  /** Only what is later than this, and the oldest first. */
  after?: number
  /** Nothing that is later than this. */
  until?: number
  limit?: number
  offset?: number
  /** How many letters the records of one owner may have together. The first comes in any case. */
  letters?: number
}

type Within = Pick<ListOptions, 'owner' | 'after'>

/** A change that the disk didn't take, most often because it is full. */
export class NotStored extends Error {
  constructor(cause: unknown) {
    super(`Nothing can be stored: ${(cause as Error).message}`, { cause })
  }
}

type Value = string | number | null

/** Letters of all that a list of one owner holds: more than years of use leave, and less than memory. */
const mostListed = 40_000_000

interface Body {
  body: string
}

interface Count {
  counted: string
  number: number
}

interface Place {
  time: number
  rowid: number
}

interface Named {
  kind: string
  id: string
}

/** What belongs to a record, and all that goes with it. */
const owned = 'SELECT kind, id FROM records WHERE owner = ?1 AND owner_kind = ?2'
const below = `${owned}
  UNION ALL SELECT kind, id FROM records WHERE goes_with = ?1 AND goes_with_kind = ?2`

/** All records of the service, as JSON in one table. */
export class Store {
  readonly #database: DatabaseSyncInstance
  readonly #unlock: () => void = () => {}
  readonly #changes = new Changes()
  #writer: number

  constructor(readonly dataDir: string) {
    const inMemory = dataDir === ':memory:'
    if (!inMemory) {
      mkdirSync(dataDir, { recursive: true })
      this.#unlock = lockFolder(dataDir)
    }
    this.#database = new DatabaseSync(inMemory ? dataDir : `${dataDir}/velmora.db`)
    this.#writer = prepareTables(this.#database)
  }

  get<T>(kind: Kind<T>, id: string): T | undefined {
    const sql = 'SELECT body FROM records WHERE kind = ? AND id = ?'
    const row = this.#statement(sql).get(kind.name, wholeText(id)) as Body | undefined
    return row && JSON.parse(row.body)
  }

  /** Adds the record, or replaces the one with its id. */
  put<T>(kind: Kind<T>, record: T): T {
    this.#insert(
      kind,
      record,
      `UPDATE SET ${[...columns, 'body'].map((name) => `${name} = excluded.${name}`).join()}`,
    )
    return record
  }

  /** Adds the record unless there is one with its id, which then stays as it is. */
  add<T>(kind: Kind<T>, record: T) {
    this.#insert(kind, record, 'NOTHING')
  }

  #insert<T>(kind: Kind<T>, record: T, onConflict: string) {
    this.#run(
      `INSERT INTO records (kind, id, ${columns.join()}, body)
       VALUES (?, ?, ${columns.map(() => '?').join()}, ?) ON CONFLICT DO ${onConflict}`,
      kind.name,
      wholeText(kind.id(record)),
      ...columnsOf(kind, record),
      JSON.stringify(record),
    )
    this.#tell(kind.name, kind.id(record))
  }

  delete<T>(kind: Kind<T>, id: string) {
    this.#delete(kind.name, id)
  }

  #delete(kind: string, id: string) {
    this.#run('DELETE FROM records WHERE kind = ? AND id = ?', kind, wholeText(id))
    this.#tell(kind, id)
  }

  /** Removes a record with all that belongs to it, and all that belongs to that: messages with their chat. */
  forget<T>(kind: Kind<T>, id: string) {
    const gone = this.#run(
      `WITH RECURSIVE gone (kind, id) AS (
         VALUES (?, ?)
         UNION SELECT records.kind, records.id FROM gone JOIN records
           ON records.owner = gone.id AND records.owner_kind = gone.kind
         UNION SELECT records.kind, records.id FROM gone JOIN records
           ON records.goes_with = gone.id AND records.goes_with_kind = gone.kind)
       DELETE FROM records WHERE rowid IN (
         SELECT records.rowid FROM gone CROSS JOIN records
           ON records.kind = gone.kind AND records.id = gone.id)
       RETURNING kind, id`,
      kind.name,
      wholeText(id),
    ) as Named[]
    for (const one of gone) this.#tell(one.kind, one.id)
  }

  /**
   * Removes a single one of the records that `forget` removes, the innermost first: a message
   * before its chat. Answers whether more may be left.
   */
  forgetOne({ name }: { name: string }, id: string): boolean {
    const one = this.#innermost(below, name, id)
    this.#delete(one?.kind ?? name, one?.id ?? id)
    return !!one
  }

  /** Like `forgetOne`, but keeps the record itself, and what only names it in `deletedWith`. */
  emptyOne<T>({ name }: Kind<T>, id: string): boolean {
    const one = this.#innermost(owned, name, id)
    if (one) this.#delete(one.kind, one.id)
    return !!one
  }

  /** A record below this one with none below itself. A talk can lead any number of steps down. */
  #innermost(found: string, name: string, id: string): Named | undefined {
    const first = (sql: string, kind: string, id: string) =>
      this.#statement(`${sql} LIMIT 1`).get(id, kind) as Named | undefined
    let one = first(found, name, id)
    for (let next = one; next; next = first(below, next.kind, next.id)) one = next
    return one
  }

  /** Newest first. Of an owner's records, only the first are told where they are too much for memory. */
  list<T>(
    kind: Kind<T>,
    {
      owner,
      where = {},
      after,
      until,
      limit = -1,
      offset = 0,
      letters = mostListed,
    }: ListOptions = {},
  ): T[] {
    const conditions = [
      `kind = '${kind.name}'`,
      ...(owner === undefined ? [] : ['owner = ?']),
      ...Object.keys(where).map((place) => `${placeIn(place)} = ?`),
      ...(after === undefined ? [] : ['time > ?']),
      ...(until === undefined ? [] : ['time <= ?']),
    ]
    const order = after === undefined ? 'DESC' : 'ASC'
    const values = [
      ...(owner === undefined ? [] : [owner]),
      ...Object.values(where),
      ...(after === undefined ? [] : [after]),
      ...(until === undefined ? [] : [until]),
      limit,
      offset,
    ]
    const sql = `SELECT body FROM records WHERE ${conditions.join(' AND ')}
      ORDER BY time ${order}, rowid ${order} LIMIT ? OFFSET ?`
    const found: T[] = []
    let room = owner === undefined ? Infinity : letters
    try {
      for (const row of this.#statement(sql).iterate(...values.map(wholeText))) {
        const { body } = row as Body
        room -= body.length
        if (room < 0 && found.length) break
        found.push(JSON.parse(body))
      }
    } catch (error) {
      // A statement that has failed at a broken row would fail for the next caller, too.
      this.#statements.delete(sql)
      throw error
    }
    return found
  }

  /**
   * All records of a kind, or of one owner, the oldest first, where they may be too much to be held
   * at once. They may change and go meanwhile.
   */
  *each<T>(kind: Kind<T>, { owner, after = -Infinity }: Within = {}): Generator<T> {
    let page = this.#placesAfter(kind, { time: after, rowid: Infinity }, owner)
    while (page.length) {
      yield* this.#recordsAt(page)
      page = this.#placesAfter(kind, page.at(-1)!, owner)
    }
  }

  *#recordsAt(places: Pick<Place, 'rowid'>[]) {
    for (const { rowid } of places) {
      const row = this.#statement('SELECT body FROM records WHERE rowid = ?').get(rowid)
      if (row) yield JSON.parse((row as Body).body)
    }
  }

  /** Two queries, as many records may share a time: a single one would read past them each time. */
  #placesAfter<T>(kind: Kind<T>, { time, rowid }: Place, owner?: string): Place[] {
    const whose = owner === undefined ? [] : [wholeText(owner)]
    const places = (where: string, ...values: number[]) =>
      this.#statement(
        `SELECT time, rowid FROM records WHERE kind = ? ${whose.length ? 'AND owner = ?' : ''}
         AND ${where} ORDER BY time, rowid LIMIT 1000`,
      ).all(kind.name, ...whose, ...values) as Place[]
    const same = places('time = ? AND rowid > ?', time, rowid)
    return same.length ? same : places('time > ?', time)
  }

  /** Whether there is such a record, without reading it. */
  has<T>(kind: Kind<T>, id: string): boolean {
    const sql = 'SELECT 1 FROM records WHERE kind = ? AND id = ?'
    return !!this.#statement(sql).get(kind.name, wholeText(id))
  }

  /** Whose the record is, without reading all of it. */
  ownerOf<T>(kind: Kind<T>, id: string): string | undefined {
    const sql = 'SELECT owner FROM records WHERE kind = ? AND id = ?'
    const row = this.#statement(sql).get(kind.name, wholeText(id)) as { owner: string } | undefined
    return row?.owner
  }

  /** All that belongs to an id or goes with it, but for one kind. It may change and go meanwhile. */
  *eachBelow<T>(id: string, except: Kind<T>): Generator<Record<string, unknown>> {
    const sql = 'SELECT rowid FROM records WHERE (owner = ?1 OR goes_with = ?1) AND kind <> ?2'
    yield* this.#recordsAt(this.#statement(sql).all(id, except.name) as Place[])
  }

  /** How many records of the kind count for `counted`, such as follows for a role. */
  count<T>(kind: Kind<T>, counted: string): number {
    const sql = 'SELECT number FROM counts WHERE kind = ? AND counted = ?'
    const row = this.#statement(sql).get(kind.name, wholeText(counted)) as
      { number: number } | undefined
    return row?.number ?? 0
  }

  /** All counts whose names begin like this, by the rest of their names. */
  counts<T>(kind: Kind<T>, start = ''): Map<string, number> {
    const sql = `SELECT counted, number FROM counts
      WHERE kind = ? AND counted > ? AND counted < ? AND number > 0`
    const rows = this.#statement(sql).all(kind.name, start, `${start}\u{10ffff}`) as Count[]
    return new Map(rows.map(({ counted, number }) => [counted.slice(start.length), number]))
  }

  /** Hears the id of whatever is added to the kind, changed or removed, before it is read again. */
  onChange<T>(kind: Kind<T>, listener: (id: string) => void) {
    this.#changes.listen(kind.name, listener)
  }

  #tell(kind: string, id: string) {
    this.#changes.tell(kind, id, !this.#database.isTransaction)
  }

  /** All of the work's changes are kept, or none when it throws. */
  transaction<T>(work: () => T): T {
    if (this.#open.isTransaction) return work()
    this.#run('BEGIN IMMEDIATE')
    try {
      const result = work()
      this.#run('COMMIT')
      this.#changes.settled()
      return result
    } catch (error) {
      // A full disk has rolled back already: ROLLBACK would fail, and hide the real error.
      if (this.#database.isTransaction) this.#run('ROLLBACK')
      this.#changes.takenBack()
      throw error
    }
  }

  /** The build that was the last to bring all records up to date. */
  get writer(): number {
    return this.#writer
  }

  set writer(build: number) {
    this.#open.exec(`PRAGMA user_version = ${build}`)
    this.#writer = build
  }

  /** Moves what is in `velmora.db-wal` to `velmora.db`. Else the former keeps its largest size. */
  writeBack() {
    try {
      this.#database.exec('PRAGMA wal_checkpoint(TRUNCATE)')
    } catch (error) {
      console.error('The newest records stay in velmora.db-wal:', error)
    }
  }

  /** May be called again: in development, a service that didn't start leaves the ended one. */
  close() {
    if (!this.#database.isOpen) return
    this.writeBack()
    this.#database.close()
    this.#unlock()
  }

  /** Calls after the end shouldn't be told that the disk takes nothing, and to try again later. */
  get #open() {
    if (!this.#database.isOpen) throw new Error('The service has ended')
    return this.#database
  }

  readonly #statements = new Map<string, StatementSyncInstance>()

  #statement(sql: string) {
    const database = this.#open
    let statement = this.#statements.get(sql)
    if (!statement) this.#statements.set(sql, (statement = database.prepare(sql)))
    return statement
  }

  #run(sql: string, ...values: Value[]): unknown[] {
    const statement = this.#statement(sql)
    try {
      return statement.all(...values)
    } catch (error) {
      throw new NotStored(error)
    }
  }
}
