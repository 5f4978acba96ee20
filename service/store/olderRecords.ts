import type Database from 'libsql'
import { countedBy } from './counts'
import { allKinds, ownerOf } from './kind'

export function updateOlderRecords(database: Database.Database) {
  const has = (column: string) =>
    database.prepare(`SELECT 1 FROM pragma_table_info('records') WHERE name = ?`).get(column)
  if (!has('counts_for')) database.exec('ALTER TABLE records ADD COLUMN counts_for TEXT')
  if (!has('owner_kind')) nameOwners(database)
}

/** Records of an older build name their owner without its kind, or name none. */
function nameOwners(database: Database.Database) {
  database.exec(`
    BEGIN IMMEDIATE;
    ALTER TABLE records ADD COLUMN owner_kind TEXT;
    ALTER TABLE records ADD COLUMN goes_with_kind TEXT;
    ALTER TABLE records ADD COLUMN goes_with TEXT;
    DROP INDEX by_owner;`)
  const addKind = database.prepare(
    `UPDATE records SET owner_kind = ? WHERE kind = ? AND owner <> ''`,
  )
  const unsettled = database.prepare(
    'SELECT rowid FROM records WHERE kind = ? AND owner_kind IS NULL',
  )
  const bodyOf = database.prepare('SELECT body FROM records WHERE rowid = ?')
  const settle = database.prepare(
    'UPDATE records SET owner_kind = ?, owner = ?, goes_with_kind = ?, goes_with = ? WHERE rowid = ?',
  )
  for (const { name, owner, goesWith } of allKinds()) {
    if (owner === 'nobody') continue
    // Most records are messages and the like, and done in one stroke.
    if (typeof owner.kind === 'string' && !goesWith) addKind.run(owner.kind, name)
    for (const { rowid } of unsettled.all(name) as { rowid: number }[]) {
      const record = JSON.parse((bodyOf.get(rowid) as { body: string }).body) as never
      settle.run(...ownerOf(record, owner), ...ownerOf(record, goesWith), rowid)
    }
  }
  database.exec('COMMIT')
}

/** Call it once counts are kept: they move with what changes here. */
export function countOlderRecords(database: Database.Database) {
  mendNames(database)
  for (const kind of allKinds()) if (kind.countsFor) countOlder(database, kind)
}

/** Older builds kept names with half a character, which end the process that reads them. */
function mendNames(database: Database.Database) {
  const broken = database.prepare(String.raw`
    SELECT rowid, counts_for AS names FROM records WHERE counts_for LIKE '%\ud%' AND kind IN (
      SELECT kind FROM counts
      WHERE counted GLOB '*' || char(0xfffd) || '*' AND NOT instr(CAST(counted AS BLOB), x'efbfbd'))`)
  const mend = database.prepare('UPDATE records SET counts_for = ? WHERE rowid = ?')
  for (const { rowid, names } of broken.all() as { rowid: number; names: string }[])
    mend.run(countedBy(JSON.parse(names)), rowid)
}

/** Records that were stored before anybody wanted their number. An empty name tells that it's done. */
function countOlder(
  database: Database.Database,
  { name, countsFor }: ReturnType<typeof allKinds>[0],
) {
  const mark = database.prepare(`INSERT INTO counts VALUES (?, '', 0) ON CONFLICT DO NOTHING`)
  database.exec('BEGIN IMMEDIATE')
  if (mark.run(name).changes) {
    const count = database.prepare('UPDATE records SET counts_for = ? WHERE rowid = ?')
    const older = database.prepare('SELECT rowid, body FROM records WHERE kind = ?')
    for (const { rowid, body } of older.all(name) as { rowid: number; body: string }[])
      count.run(countedBy(countsFor!(JSON.parse(body) as never)), rowid)
  }
  database.exec('COMMIT')
}
