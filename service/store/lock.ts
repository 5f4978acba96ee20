import Database from 'libsql'
import { CannotStart } from './cannotStart'

/** A service that is just ending gets this long. */
const patience = 3000

/**
 * Keeps a second service away from the records: it would settle the replies that the first one is
 * still writing. The system releases the lock when the process ends, even by a crash. Returns what
 * releases it earlier.
 */
export function lockFolder(folder: string): () => void {
  const lock = new Database(`${folder}/lock.db`)
  try {
    lock.exec(`PRAGMA busy_timeout = ${patience}; BEGIN EXCLUSIVE`)
  } catch (error) {
    lock.close()
    if ((error as { code?: string }).code !== 'SQLITE_BUSY') throw error
    const inUse = `Another service uses the data folder "${folder}". End it, or set DATA_DIR.`
    throw new CannotStart(inUse, { cause: error })
  }
  return () => lock.close()
}
