import type { Ref } from 'vue'
import { createModAttemptKey } from '../client/attemptKeys'
import { saveAuthorMod, type SavedMod } from '../client/authorMods'
import { isUndecided, sendTwice } from '../client/modRequest'
import type { Written } from './contentCopy'

/** What is saved, and of which mod. Of its prices only some may be sent. */
export interface Save {
  target: { operation: 'create' } | { operation: 'update'; modId: string; expectedVersion: string }
  written: Written
  prices: object
}

export interface Attempt extends Save {
  key: string
}

const ask = ({ target, written, prices, key }: Attempt) =>
  saveAuthorMod(
    {
      writeContractVersion: 'mod.author.save.v1',
      ...target,
      ...written,
      commerceSettings: prices,
    },
    key,
  )

/**
 * Sends saves so that none is done twice. One without an answer may have arrived: it is repeated as
 * it was before it counts as failed, and before the next one. `take` learns what was saved.
 */
export function createSaveSender(
  unanswered: Ref<Attempt | undefined>,
  take: (saved: SavedMod, written: Written) => void,
) {
  async function send(attempt: Attempt) {
    unanswered.value = attempt
    try {
      take(await sendTwice(() => ask(attempt)), attempt.written)
      unanswered.value = undefined
    } catch (error) {
      if (!isUndecided(error)) unanswered.value = undefined
      throw error
    }
  }

  async function settle() {
    const attempt = unanswered.value
    if (!attempt) return
    // A refusal says that nothing was saved then.
    await send(attempt).catch((error: unknown) => {
      if (unanswered.value) throw error
    })
  }

  /** `save` is asked for after the former one has settled, and names its version. */
  return async (save: () => Save) => {
    await settle()
    await send({ ...save(), key: createModAttemptKey('mod_save') })
  }
}
