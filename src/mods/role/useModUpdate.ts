/*
 * Loads a preview of a mod update at once and applies it when asked. `load` fills `preview`,
 * `apply` sends what is shown there, and a conflict leads back to `load`, so that the user sees
 * the new state before applying again.
 */
import { ref, shallowRef } from 'vue'
import type { TextKey } from '@/i18n'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import {
  applyRoleModUpdate,
  isModUpdateScopeTooLarge,
  previewRoleModUpdate,
  type UpdatePreview,
  type UpdateRequest,
  type UpdateResult,
} from '../client/roleMods'
import { isUpdatePreviewConflict } from './updateResult'

export const scopeTooLarge = 'mod.marketplaceV2.updateScopeTooLarge'

/** Moves a mod to its newest version, once the user has seen what that changes. */
export function useModUpdate(
  request: () => UpdateRequest,
  texts: { previewFailed: TextKey; failed: TextKey; previewChanged?: TextKey },
  updated: () => void,
) {
  const preview = shallowRef<UpdatePreview>()
  const result = shallowRef<UpdateResult>()
  const error = ref<TextKey>()
  const isLoading = ref(false)
  const ask = useLatest()

  function tell(failure: unknown, text: TextKey) {
    console.warn('A mod was not updated:', failure)
    error.value = isModUpdateScopeTooLarge(failure) ? scopeTooLarge : text
  }

  async function load() {
    const isLatest = ask()
    isLoading.value = true
    // Without a preview `apply` does nothing, so an outdated one can't be sent during loading.
    preview.value = undefined
    error.value = undefined
    try {
      const loaded = await previewRoleModUpdate(request())
      if (isLatest()) preview.value = loaded
    } catch (failure) {
      if (isLatest()) tell(failure, texts.previewFailed)
    }
    // A load that was overtaken leaves the flag to the newer one, which is still running or has
    // cleared it.
    if (isLatest()) isLoading.value = false
  }
  void load()

  /** Applies what is shown. Whatever changed meanwhile is shown first. */
  const [apply, isApplying] = useOneAtATime(async () => {
    const shown = preview.value
    if (!shown) return
    error.value = undefined
    try {
      // The preview is spread last, so its members win over those of a fresh request.
      result.value = await applyRoleModUpdate({ ...request(), ...shown })
      updated()
    } catch (failure) {
      if (!isUpdatePreviewConflict(failure)) return tell(failure, texts.failed)
      await load()
      // Set after `load`, which clears the error when it starts. If no preview came, the error
      // from loading stays.
      if (preview.value) error.value = texts.previewChanged
    }
  })

  return { preview, result, error, isLoading, isApplying, load, apply }
}
