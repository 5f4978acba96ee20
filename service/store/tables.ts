import type { DatabaseSyncInstance } from '@photostructure/sqlite'
import { thisBuild } from './build'
import { checkColumns } from './checkColumns'
import { columns } from './columns'
import { keepCounts } from './counts'
import { allKinds } from './kind'

export const placeIn = (place: string) => `json_extract(body, '$.${place}')`

/**
 * Makes the table of a new store, and gives an older one what this build reads by. Answers which
 * build had written last.
 */
export function prepareTables(database: DatabaseSyncInstance): number {
  database.exec(`
    PRAGMA busy_timeout = 5000;
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = NORMAL;
    PRAGMA secure_delete = ON;
    PRAGMA cache_size = -64000;
    PRAGMA temp_store = MEMORY;
    CREATE TABLE IF NOT EXISTS records (
      kind TEXT, id TEXT, owner_kind TEXT, owner TEXT, goes_with_kind TEXT, goes_with TEXT,
      time REAL, counts_for TEXT, body TEXT, PRIMARY KEY (kind, id));`)
  addMissingColumns(database)
  keepCounts(database)
  const writer = writerOf(database)
  if (writer !== thisBuild) {
    // The writer is build 0 until all records are checked: if that is interrupted, any build checks
    // them again, also the previous one.
    database.exec('PRAGMA user_version = 0')
    checkColumns(database)
  }
  database.exec(`
    CREATE INDEX IF NOT EXISTS by_time ON records (kind, time);
    CREATE INDEX IF NOT EXISTS of_owner ON records (owner, kind, time);
    CREATE INDEX IF NOT EXISTS taken_along ON records (goes_with) WHERE goes_with IS NOT NULL;`)
  for (const { name, indexes = [] } of allKinds())
    for (const place of indexes)
      database.exec(
        `CREATE INDEX IF NOT EXISTS "${name}.${place}" ON records (${placeIn(place)}, time)
           WHERE kind = '${name}'`,
      )
  return writer
}

/** Stores of the first builds lack some columns. */
function addMissingColumns(database: DatabaseSyncInstance) {
  const known = database.prepare(`SELECT name FROM pragma_table_info('records')`).all() as {
    name: string
  }[]
  const missing = columns.filter((column) => !known.some(({ name }) => name === column))
  for (const column of missing) database.exec(`ALTER TABLE records ADD COLUMN ${column} TEXT`)
  database.exec('DROP INDEX IF EXISTS by_owner')
}

/** The number of the build that wrote last. Older builds keep theirs in the same place. */
const writerOf = (database: DatabaseSyncInstance) =>
  (database.prepare('PRAGMA user_version').get() as { user_version: number }).user_version
