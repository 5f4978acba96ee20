import { DatabaseSync } from '@photostructure/sqlite'
import { CannotStart } from './cannotStart'

/** SQLite's number for what somebody else has locked. */
const busy = 5

/** A service that is just ending gets this long. */
const patience = 3000

/**
 * Keeps a second service away from the records: it would settle the replies that the first one is
 * still writing. The system releases the lock when the process ends, even by a crash. Returns what
 * releases it earlier.
 */
export function lockFolder(folder: string): () => void {
  const lock = new DatabaseSync(`${folder}/lock.db`)
  try {
    lock.exec(`PRAGMA busy_timeout = ${patience}; BEGIN EXCLUSIVE`)
  } catch (error) {
    lock.close()
    if ((error as { errcode?: number }).errcode !== busy) throw error
    const inUse = `Another service uses the data folder "${folder}". End it, or set DATA_DIR.`
    throw new CannotStart(inUse, { cause: error })
  }
  return () => lock.close()
}
