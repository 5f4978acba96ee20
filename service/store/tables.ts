import { createHash } from 'node:crypto'
import type Database from 'libsql'
import { keepCounts } from './counts'
import { allKinds } from './kind'
import { countOlderRecords, updateOlderRecords } from './olderRecords'

export const placeIn = (place: string) => `json_extract(body, '$.${place}')`

/** Makes the table of a new store, and gives an older one what this build reads by. */
export function prepareTables(database: Database.Database) {
  database.exec(`
    PRAGMA busy_timeout = 5000;
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = NORMAL;
    PRAGMA secure_delete = ON;
    PRAGMA cache_size = -64000;
    CREATE TABLE IF NOT EXISTS records (
      kind TEXT, id TEXT, owner_kind TEXT, owner TEXT, goes_with_kind TEXT, goes_with TEXT,
      time REAL, counts_for TEXT, body TEXT, PRIMARY KEY (kind, id));`)
  const isOlder = versionOf(database) !== version()
  if (isOlder && database.prepare('SELECT 1 FROM records LIMIT 1').get())
    console.log('The records of an older build are prepared for this one. Many take some minutes.')
  updateOlderRecords(database)
  keepCounts(database)
  countOlderRecords(database)
  database.exec(`
    CREATE INDEX IF NOT EXISTS by_time ON records (kind, time);
    CREATE INDEX IF NOT EXISTS of_owner ON records (owner, kind, time);
    CREATE INDEX IF NOT EXISTS taken_along ON records (goes_with) WHERE goes_with IS NOT NULL;`)
  for (const { name, foundBy = [] } of allKinds())
    for (const place of foundBy)
      database.exec(
        `CREATE INDEX IF NOT EXISTS "${name}.${place}" ON records (${placeIn(place)}, time)
           WHERE kind = '${name}'`,
      )
  if (isOlder) database.exec(`PRAGMA user_version = ${version()}`)
}

/** Another one wherever another build indexes or counts something else. */
function version() {
  const kept = allKinds().map(({ name, foundBy, countsFor }) => [name, foundBy, !!countsFor])
  return createHash('sha256').update(JSON.stringify(kept)).digest().readInt32BE()
}

const versionOf = (database: Database.Database) =>
  (database.prepare('PRAGMA user_version').get() as { user_version: number }).user_version
