import type { DatabaseSyncInstance } from '@photostructure/sqlite'
import { columns, columnsOf } from './columns'
import { allKinds } from './kind'

const atOnce = 1000
/** Larger records are read one by one: a thousand of them may be more than memory holds. */
const largest = 16_384

interface Row {
  rowid: number
  kind: string
  body: string | null
}

/** Makes the columns of all records anew: another build may have filled them differently. */
export function checkColumns(database: DatabaseSyncInstance) {
  const page = database.prepare(`
    SELECT rowid, kind, CASE WHEN octet_length(body) <= ${largest} THEN body END AS body
    FROM records WHERE rowid > ? ORDER BY rowid LIMIT ${atOnce}`)
  const columnsIn = readColumns(database)
  const places = columns.map((_, index) => `?${index + 2}`)
  const mend = database.prepare(`
    UPDATE records SET (${columns.join()}) = (${places.join()})
    WHERE rowid = ?1 AND (${columns.join()}) IS NOT (${places.join()})`)
  const tell = progress(database)
  for (let last = 0, rows: Row[]; (rows = page.all(last) as Row[]).length; tell(last)) {
    database.exec('BEGIN IMMEDIATE')
    for (const row of rows) {
      const made = columnsIn(row)
      if (made) mend.run(row.rowid, ...made)
    }
    database.exec('COMMIT')
    last = rows.at(-1)!.rowid
  }
}

/** Nothing where a record can't be read, or is of a kind that this build doesn't know. */
function readColumns(database: DatabaseSyncInstance) {
  const kinds = new Map(allKinds().map((kind) => [kind.name, kind]))
  const bodyOf = database.prepare('SELECT body FROM records WHERE rowid = ?')
  return ({ rowid, kind: name, body }: Row) => {
    const kind = kinds.get(name)
    if (!kind) return
    try {
      const text = body ?? (bodyOf.get(rowid) as { body: string }).body
      return columnsOf(kind, JSON.parse(text) as never)
    } catch (error) {
      console.error(`Record ${rowid}, a ${name}, can't be read and stays as it is:`, error)
    }
  }
}

/** A million records take half a minute, in which nothing else is seen of the service. */
function progress(database: DatabaseSyncInstance) {
  const newest = database.prepare('SELECT max(rowid) AS rowid FROM records').get() as Row
  let next = Date.now() + 3000
  return (last: number) => {
    if (Date.now() < next) return
    next = Date.now() + 10_000
    const part = Math.floor((100 * last) / newest.rowid)
    console.log(`The records of another build are prepared for this one: ${part} %`)
  }
}
