import type Database from 'libsql'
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
