import { mkdirSync } from 'node:fs'
import Database from 'libsql'
import { ownerOf, type Kind } from './kind'
import { lockFolder } from './lock'
import { updateOlderRecords } from './olderRecords'

export interface ListOptions {
  owner?: string
  limit?: number
  offset?: number
}

/** A change that the disk didn't take, most often because it is full. */
export class NotStored extends Error {
  constructor(cause: unknown) {
    super(`Nothing can be stored: ${(cause as Error).message}`, { cause })
  }
}

type Value = string | number | null

/** All records of the service, as JSON in one table. */
export class Store {
  readonly #database: Database.Database
  readonly #unlock: () => void = () => {}

  constructor(dataDir: string) {
    const inMemory = dataDir === ':memory:'
    if (!inMemory) {
      mkdirSync(dataDir, { recursive: true })
      this.#unlock = lockFolder(dataDir)
    }
    this.#database = new Database(inMemory ? dataDir : `${dataDir}/velmora.db`)
    this.#database.exec(`
      PRAGMA busy_timeout = 5000;
      PRAGMA journal_mode = WAL;
      PRAGMA synchronous = NORMAL;
      CREATE TABLE IF NOT EXISTS records (
        kind TEXT, id TEXT, owner_kind TEXT, owner TEXT, goes_with_kind TEXT, goes_with TEXT,
        time REAL, body TEXT, PRIMARY KEY (kind, id));`)
    updateOlderRecords(this.#database)
    this.#database.exec(`
      CREATE INDEX IF NOT EXISTS by_time ON records (kind, time);
      CREATE INDEX IF NOT EXISTS of_owner ON records (owner, kind, time);
      CREATE INDEX IF NOT EXISTS taken_along ON records (goes_with) WHERE goes_with IS NOT NULL;`)
  }

  get<T>(kind: Kind<T>, id: string): T | undefined {
    const row = this.#query('SELECT body FROM records WHERE kind = ? AND id = ?', kind.name, id)[0]
    return row && JSON.parse(row.body)
  }

  /** Adds the record, or replaces the one with its id. */
  put<T>(kind: Kind<T>, record: T): T {
    this.#insert(
      kind,
      record,
      `UPDATE SET owner_kind = excluded.owner_kind, owner = excluded.owner,
         goes_with_kind = excluded.goes_with_kind, goes_with = excluded.goes_with,
         time = excluded.time, body = excluded.body`,
    )
    return record
  }

  /** Adds the record unless there is one with its id, which then stays as it is. */
  add<T>(kind: Kind<T>, record: T) {
    this.#insert(kind, record, 'NOTHING')
  }

  #insert<T>(kind: Kind<T>, record: T, onConflict: string) {
    this.#run(
      `INSERT INTO records
         (kind, id, owner_kind, owner, goes_with_kind, goes_with, time, body)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?) ON CONFLICT DO ${onConflict}`,
      kind.name,
      kind.id(record),
      ...ownerOf(record, kind.owner),
      ...ownerOf(record, kind.goesWith),
      kind.time?.(record) ?? 0,
      JSON.stringify(record),
    )
  }

  delete<T>(kind: Kind<T>, id: string) {
    this.#run('DELETE FROM records WHERE kind = ? AND id = ?', kind.name, id)
  }

  /** Removes a record with all that belongs to it, and all that belongs to that: messages with their chat. */
  forget<T>(kind: Kind<T>, id: string) {
    this.#run(
      `WITH RECURSIVE gone (kind, id) AS (
         VALUES (?, ?)
         UNION SELECT records.kind, records.id FROM gone JOIN records
           ON records.owner = gone.id AND records.owner_kind = gone.kind
         UNION SELECT records.kind, records.id FROM gone JOIN records
           ON records.goes_with = gone.id AND records.goes_with_kind = gone.kind)
       DELETE FROM records WHERE (kind, id) IN gone`,
      kind.name,
      id,
    )
  }

  /** Newest first. */
  list<T>(kind: Kind<T>, { owner, limit = -1, offset = 0 }: ListOptions = {}): T[] {
    const ofOwner = owner === undefined ? [] : [owner]
    const rows = this.#query(
      `SELECT body FROM records WHERE kind = ? ${ofOwner.length ? 'AND owner = ?' : ''}
       ORDER BY time DESC, rowid DESC LIMIT ? OFFSET ?`,
      kind.name,
      ...ofOwner,
      limit,
      offset,
    )
    return rows.map((row) => JSON.parse(row.body))
  }

  count<T>(kind: Kind<T>, owner: string): number {
    const sql = 'SELECT COUNT(*) AS count FROM records WHERE kind = ? AND owner = ?'
    return (this.#statement(sql).get(kind.name, owner) as { count: number }).count
  }

  /** All of the work's changes are kept, or none when it throws. */
  transaction<T>(work: () => T): T {
    if (this.#database.inTransaction) return work()
    this.#run('BEGIN IMMEDIATE')
    try {
      const result = work()
      this.#run('COMMIT')
      return result
    } catch (error) {
      // A full disk has ended it already, and is the error to be told.
      if (this.#database.inTransaction) this.#run('ROLLBACK')
      throw error
    }
  }

  close() {
    this.#database.close()
    this.#unlock()
  }

  readonly #statements = new Map<string, Database.Statement>()

  #statement(sql: string) {
    let statement = this.#statements.get(sql)
    if (!statement) this.#statements.set(sql, (statement = this.#database.prepare(sql)))
    return statement
  }

  #query(sql: string, ...values: Value[]) {
    return this.#statement(sql).all(...values) as { body: string }[]
  }

  #run(sql: string, ...values: Value[]) {
    try {
      this.#statement(sql).run(...values)
    } catch (error) {
      throw new NotStored(error)
    }
  }
}
