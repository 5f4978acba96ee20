import type { DatabaseSyncInstance } from '@photostructure/sqlite'
import { allKinds } from './kind'
import { wholeText } from './wholeText'

/** Triggers keep the counts right, whatever changes records and however many at once. */
export function keepCounts(database: DatabaseSyncInstance) {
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
  // An empty name tells older builds that a kind is counted: else they read all records at once.
  const mark = database.prepare(`INSERT INTO counts VALUES (?, '', 0) ON CONFLICT DO NOTHING`)
  for (const { name, countsFor } of allKinds()) if (countsFor) mark.run(name)
}

const change = (row: 'OLD' | 'NEW', by: number) => `
  INSERT INTO counts SELECT ${row}.kind, value, ${by} FROM json_each(${row}.counts_for) WHERE TRUE
    ON CONFLICT DO UPDATE SET number = number + ${by};`

/** Deletes counts that have come to 0: their names may hold the id of an account that has left. */
const takeBack = `${change('OLD', -1)}
  DELETE FROM counts WHERE kind = OLD.kind AND number = 0
    AND counted IN (SELECT value FROM json_each(OLD.counts_for));`

/** Empty where a record counts for nothing, as most do. */
export const countedBy = (names: string[] = []) =>
  names.length ? JSON.stringify(names.map(wholeText)) : null
