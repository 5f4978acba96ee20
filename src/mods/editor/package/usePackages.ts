/*
 * Writes a mod to a JSON file and brings one back in. An import takes two steps: `choose` has a
 * file read and previewed into `review`, then `apply` sends that parsed content with the
 * fingerprint of its preview and opens the draft that comes of it. What the editor held until then
 * waits in `before`, so that `restore` can bring it back until a save lets go of it. Reading and
 * applying report their failures through `refuse`, which leaves the review open with its reason.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { loginCheck } from '@/account'
import { t, type TextKey } from '@/i18n'
import { saveFile } from '@/platform/download'
import { chooseFile, isCancelled } from '@/platform/pick'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { createModAttemptLifecycle } from '../../client/attemptKeys'
import { failureText } from '../../client/failureText'
import { ModRequestError, sendTwice } from '../../client/modRequest'
import {
  applyModPackageV2,
  exportModPackageV2,
  PackageError,
  previewModPackageV2,
  type ModPackagePreview,
} from '../../client/packages'
import type { OpenMod } from '../openMod'
import type { Slot } from '../pictures/slots'

/**
 * In bytes, 2,097,152 or 2 MiB. A file of exactly this size still passes.
 */
const largestFile = 2 ** 21

/**
 * Codes that have a text of their own. For all others `faultOf` decides between a bad file and a
 * failed request.
 */
const faults = new Map<unknown, TextKey>([
  ['mod_package_v2_unsupported_version', 'mod.packageV2.errorUnsupported'],
  ['mod_package_v2_body_too_large', 'mod.packageV2.errorTooLarge'],
  ['mod_package_v2_policy_blocked', 'mod.packageV2.errorPolicy'],
])

interface Host {
  mod: OpenMod
  /** Everything that is in the editor. What it answers puts it back. */
  remember: () => { restore: () => void; isChanged: boolean }
  /** Makes the editor that of the draft which an import has created. */
  open: (modId: string, preview: ModPackagePreview) => void
  hasPicture: (slot: Slot) => boolean
}

/** Takes whole mods in and out as files. */
export function usePackages({ mod, remember, open, hasPicture }: Host) {
  /** The file that the author is asked about. */
  const review = reactive({
    isOpen: false,
    fileName: '',
    preview: undefined as ModPackagePreview | undefined,
    errorKey: undefined as TextKey | undefined,
  })
  // The content of the file last parsed, which `apply` sends. It may outlast a later file that
  // fails to parse, but `review.preview` is empty then and `apply` stops.
  let parsed: unknown
  // Keeps the package of the last import from being applied again. `restore` empties it, after
  // which the same package may come in once more.
  let appliedFingerprint = ''
  const attempts = createModAttemptLifecycle('mod_package')
  /** What was in the editor before the last import. */
  const before = shallowRef<ReturnType<Host['remember']>>()
  // The slots for which the imported package names a picture. `tasks` drops a slot as soon as the
  // editor has a picture for it.
  const carried = ref<Slot[]>([])
  /** Pictures don't travel: they have to be chosen again. */
  const tasks = computed(() => carried.value.filter((slot) => !hasPicture(slot)))

  const [exportPackage, isExporting] = useOneAtATime(async () => {
    try {
      const sent = await exportModPackageV2(mod.modId)
      // A run of characters that file names can't hold becomes one dash, so "A:?B" gives "A-B". A
      // mod without a name is called "MOD".
      const name = (sent.module.metadata.name || 'MOD').replace(/[\\/:*?"<>|]+/g, '-').slice(0, 80)
      const file = new Blob([JSON.stringify(sent, null, 2)], {
        type: 'application/json;charset=utf-8',
      })
      saveFile(file, `${name}-mod-v2.json`)
      toast(t('mod.packageV2.exported'))
    } catch (error) {
      console.warn('A mod could not be exported:', error)
      toast(t('mod.packageV2.exportFailed'))
    }
  })

  async function choose() {
    if (!loginCheck('page')) return
    const file = await chooseFile(['json']).catch((error: unknown) => {
      // Backing out of the file picker is no failure: it gives no file, and nothing is read.
      if (!isCancelled(error)) throw error
      return undefined
    })
    if (file) await read(file)
  }

  const [read, isReading] = useOneAtATime(async (file: File) => {
    // The old preview goes before anything is awaited, so that it can't be applied under the new
    // file's name, nor after the new file has failed.
    Object.assign(review, {
      isOpen: true,
      fileName: file.name,
      preview: undefined,
      errorKey: undefined,
    })
    try {
      // Checked before the text is read, so that a huge file is neither loaded nor sent. The code
      // is one of those in `faults`.
      if (file.size > largestFile) throw new PackageError('mod_package_v2_body_too_large')
      const text = await file.text()
      parsed = JSON.parse(text)
      review.preview = await previewModPackageV2(text)
    } catch (error) {
      console.warn('A package could not be read:', error)
      refuse(faults.get(codeOf(error)) ?? faultOf(error))
    }
  })

  function refuse(key: TextKey, reason = t(key)) {
    review.errorKey = key
    toast(reason)
  }

  const [apply, isApplying] = useOneAtATime(async () => {
    const { preview } = review
    if (!preview || !loginCheck('page')) return
    const { fingerprint } = preview
    if (fingerprint === appliedFingerprint) return refuse('mod.packageV2.errorAlreadyApplied')
    try {
      // Taken outside the callback, so that a repeated request carries the same key as the first.
      const key = attempts.keyFor(fingerprint)
      const { modId } = await sendTwice(() => applyModPackageV2(parsed, fingerprint, key))
      attempts.finish(fingerprint)
      // This has to come before `open`, which replaces what is in the editor.
      before.value = remember()
      open(modId, preview)
      // Noted only once the draft is open: after a failure further up, the same package can be
      // tried again.
      appliedFingerprint = fingerprint
      const { mediaManifest } = preview.draft
      carried.value = (['avatar', 'background'] as const).filter(
        (slot) => mediaManifest[slot]?.present,
      )
      review.isOpen = false
      toast(t('mod.packageV2.applied'))
    } catch (error) {
      console.warn('A package could not be applied:', error)
      const key = 'mod.packageV2.errorApply'
      // The review shows the general text, the toast what `failureText` makes of this error.
      refuse(key, failureText(error, key))
    }
  })

  function closeReview() {
    // While a file is read or applied the review stays open, since its outcome is shown there.
    if (!isReading.value && !isApplying.value) review.isOpen = false
  }

  function restore() {
    before.value?.restore()
    before.value = undefined
    carried.value = []
    appliedFingerprint = ''
    toast(t('mod.packageV2.restored'))
  }

  /** After a save there is nothing to go back to, unless somebody's edits would be lost. */
  function markSaved() {
    if (!before.value?.isChanged) before.value = undefined
  }

  return {
    review,
    tasks,
    before,
    isExporting,
    isReading,
    isApplying,
    exportPackage,
    choose,
    apply,
    closeReview,
    restore,
    markSaved,
  }
}

const codeOf = (error: unknown) =>
  error instanceof ModRequestError || error instanceof PackageError ? error.code : undefined

/** Only the service, or the file itself, can say that a file is no package. */
function faultOf(error: unknown): TextKey {
  // A status of 422 blames the file. A 503, or an error of an unknown kind, says nothing about it
  // and is told as a failed request.
  const isRefused =
    error instanceof ModRequestError && error.statusCode >= 400 && error.statusCode < 500
  return isRefused || error instanceof SyntaxError || error instanceof PackageError
    ? 'mod.packageV2.errorInvalid'
    : 'mod.v4.importRequestFailed'
}
