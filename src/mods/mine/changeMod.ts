/*
 * Asks the user to confirm a change to where a mod stands, sends the request and shows a toast if
 * it fails. `changeOf` picks the texts and the request for an action, and `changeMod` carries them
 * out. The answer is false when the user doesn't confirm and true once a request was tried,
 * whether or not it succeeded.
 */
import { t, type TextKey } from '@/i18n'
import { askDialog } from '@/ui/dialogs/dialog'
import { modToast } from '../modToast'
import type { AuthorMod } from '../client/authorMods'
import { deleteAuthorMod, submitAuthorMod, unpublishAuthorMod } from '../client/publishing'
import { recordOf } from '../client/values'
import { hasPendingUpdate, type ModAction } from './modActions'
import { failureText } from '../client/failureText'

type Change = Exclude<ModAction, 'edit' | 'view' | 'readOnly'>

/** Asks, and changes where a mod stands. Answers whether the list may be out of date since. */
export async function changeMod(mod: AuthorMod, action: Change): Promise<boolean> {
  const { title, content, isHarmful, work, failed } = changeOf(mod, action)
  const question = { title: t(title), content: t(content), dangerous: isHarmful }
  if ((await askDialog({ ...question, maskClosable: true })) !== 'confirmed') return false
  // The failure ends here as a toast, so the caller still gets true and can load the list again.
  await work().catch((error: unknown) => {
    // A code without an entry in `refusals` gives undefined, and the action's own `failed` text is
    // used instead.
    const reason = refusals[String(recordOf(error).code)]
    modToast(reason ? t(reason) : failureText(error, failed))
  })
  return true
}

interface Plan {
  title: TextKey
  content: TextKey
  isHarmful?: boolean
  /**
   * A function, so that making the plan sends nothing before the user has confirmed.
   */
  work: () => Promise<unknown>
  failed: TextKey
}

function changeOf(mod: AuthorMod, action: Change): Plan {
  const { modId, version = '' } = mod
  if (action === 'delete')
    return {
      title: 'mod.author.deleteConfirmTitle',
      content: 'mod.author.deleteConfirmBody',
      isHarmful: true,
      work: () => deleteAuthorMod(modId),
      failed: 'mod.author.deleteFailed',
    }
  if (action === 'unpublish')
    return {
      title: 'mod.author.unpublishConfirmTitle',
      content: 'mod.author.unpublishConfirmBody',
      isHarmful: true,
      work: () => unpublishAuthorMod(modId),
      failed: 'mod.author.unpublishFailed',
    }
  // Submitting, resubmitting and publishing an update share one request. Only the question
  // differs, and it follows the state of the mod, not the action.
  const work = () => submitAuthorMod(modId, version)
  const failed = 'mod.author.submitFailed'
  return hasPendingUpdate(mod)
    ? {
        title: 'mod.author.publishUpdateConfirmTitle',
        content: 'mod.author.publishUpdateConfirmBody',
        work,
        failed,
      }
    : {
        title: 'mod.author.submitConfirmTitle',
        content: 'mod.author.submitConfirmBody',
        work,
        failed,
      }
}

const refusals: Record<string, TextKey | undefined> = {
  mod_release_immutable: 'mod.author.nothingToPublish',
  admin_delisted: 'mod.author.adminDelisted',
  mod_status_conflict: 'mod.author.error.statusConflict',
}
