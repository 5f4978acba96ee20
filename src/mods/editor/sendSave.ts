import { createModAttemptKey } from '../client/attemptKeys'
import { saveAuthorMod, type SavedMod } from '../client/authorMods'
import { isUndecided } from '../client/modRequest'

interface Attempt {
  payload: object
  key: string
}

/**
 * Sends saves so that none is done twice. One without an answer may have arrived: the next first
 * repeats it as it was, and `take` learns the version from which to go on.
 */
export function createSaveSender(take: (saved: SavedMod) => void) {
  let unanswered: Attempt | undefined

  async function send(attempt: Attempt) {
    unanswered = attempt
    try {
      take(await saveAuthorMod(attempt.payload, attempt.key))
      unanswered = undefined
    } catch (error) {
      if (!isUndecided(error)) unanswered = undefined
      throw error
    }
  }

  async function settle() {
    const attempt = unanswered
    if (!attempt) return
    // A refusal says that nothing was saved then.
    await send(attempt).catch((error: unknown) => {
      if (unanswered) throw error
    })
  }

  /** `payload` is asked for after the former save has settled, and names its version. */
  return async (payload: () => object) => {
    await settle()
    await send({ payload: payload(), key: createModAttemptKey('mod_save') })
  }
}
