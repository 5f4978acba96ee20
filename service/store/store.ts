import { mkdirSync } from 'node:fs'
import Database from 'libsql'
import { lockFolder } from './lock'

/** Names one sort of record and says where its columns come from. */
export interface Kind<T> {
  name: string
  id: (record: T) => string
  /** Lists can be asked for one owner's records: an account, a conversation, a role. */
  owner?: (record: T) => string
  /** Lists are ordered by it, newest first; without it by the order of arrival. */
  time?: (record: T) => number
}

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
        kind TEXT, id TEXT, owner TEXT, time REAL, body TEXT, PRIMARY KEY (kind, id));
      CREATE INDEX IF NOT EXISTS by_time ON records (kind, time);
      CREATE INDEX IF NOT EXISTS by_owner ON records (kind, owner, time);`)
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
      'UPDATE SET owner = excluded.owner, time = excluded.time, body = excluded.body',
    )
    return record
  }

  /** Adds the record unless there is one with its id, which then stays as it is. */
  add<T>(kind: Kind<T>, record: T) {
    this.#insert(kind, record, 'NOTHING')
  }

  #insert<T>(kind: Kind<T>, record: T, onConflict: string) {
    this.#run(
      `INSERT INTO records VALUES (?, ?, ?, ?, ?) ON CONFLICT DO ${onConflict}`,
      kind.name,
      kind.id(record),
      kind.owner?.(record) ?? '',
      kind.time?.(record) ?? 0,
      JSON.stringify(record),
    )
  }

  delete<T>(kind: Kind<T>, id: string) {
    this.#run('DELETE FROM records WHERE kind = ? AND id = ?', kind.name, id)
  }

  /** Removes all that belongs to an owner, and all that belongs to that: messages with their chat. */
  forget(owner: string) {
    this.#run(
      `WITH RECURSIVE gone (id) AS (
         VALUES (?) UNION SELECT records.id FROM records JOIN gone ON records.owner = gone.id)
       DELETE FROM records WHERE id IN gone OR owner IN gone`,
      owner,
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

  #query(sql: string, ...values: (string | number)[]) {
    return this.#statement(sql).all(...values) as { body: string }[]
  }

  #run(sql: string, ...values: (string | number)[]) {
    try {
      this.#statement(sql).run(...values)
    } catch (error) {
      throw new NotStored(error)
    }
  }
}
