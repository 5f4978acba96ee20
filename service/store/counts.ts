import type Database from 'libsql'
import { allKinds } from './kind'
import { wholeText } from './wholeText'

/** Counts move with the records, whoever changes these and however many go at once. */
export function keepCounts(database: Database.Database) {
  database.exec(`
    CREATE TABLE IF NOT EXISTS counts (
      kind TEXT, counted TEXT, number INTEGER, PRIMARY KEY (kind, counted)) WITHOUT ROWID;
    CREATE TRIGGER IF NOT EXISTS count_new AFTER INSERT ON records WHEN NEW.counts_for IS NOT NULL
      BEGIN ${change('NEW', 1)} END;
    CREATE TRIGGER IF NOT EXISTS count_gone AFTER DELETE ON records WHEN OLD.counts_for IS NOT NULL
      BEGIN ${takeBack} END;
    CREATE TRIGGER IF NOT EXISTS count_changed AFTER UPDATE OF counts_for ON records
      WHEN OLD.counts_for IS NOT NEW.counts_for
      BEGIN ${takeBack} ${change('NEW', 1)} END;`)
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

const change = (row: 'OLD' | 'NEW', by: number) => `
  INSERT INTO counts SELECT ${row}.kind, value, ${by} FROM json_each(${row}.counts_for) WHERE TRUE
    ON CONFLICT DO UPDATE SET number = number + ${by};`

/** What nothing counts for any more goes: its name may tell of an account that has left. */
const takeBack = `${change('OLD', -1)}
  DELETE FROM counts WHERE kind = OLD.kind AND number = 0
    AND counted IN (SELECT value FROM json_each(OLD.counts_for));`

/** Empty where a record counts for nothing, as most do. */
export const countedBy = (names: string[] = []) =>
  names.length ? JSON.stringify(names.map(wholeText)) : null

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
