import { computed, ref, watch } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { load } from '@/api/load'
import { onShow } from '@/platform/pages'
import { pageEventBus } from '@/platform/events'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import {
  isMultiPassEffective,
  normalizeMultiPassPreference,
  type MultiPassPreference,
} from '../../session'
import type { UserDefine } from '../userDefine'

declare module '@/platform/events' {
  interface PageEvents {
    multiPassPreferenceUpdated: { roleId: string } & MultiPassPreference
  }
}

/** Whether replies are prepared and gone over. A change is saved at once. */
export function useAgentMode(settings: UserDefine, changed: () => void) {
  const preference = ref(normalizeMultiPassPreference(undefined))
  const ask = useLatest()

  /** What a model can do is asked for each model anew. */
  async function read() {
    const { roleId, selectModel: model } = settings
    if (!roleId) return
    const isLatest = ask()
    try {
      const answer = await load(requestUrl.multiPassPreference, { roleId, model })
      if (isLatest()) preference.value = normalizeMultiPassPreference(answer)
    } catch (error) {
      console.warn('The multi-pass preference did not load:', error)
    }
  }
  onShow(read)
  watch(() => settings.selectModel, read)

  const [toggle, isSaving] = useOneAtATime(async () => {
    const before = preference.value
    if (!before.modelSupported) return
    // An answer from before the change is late.
    ask()
    const multiPassEnabled = !before.multiPassEnabled
    preference.value = { ...before, multiPassEnabled }
    const { roleId } = settings
    const answer = await http
      .post(requestUrl.multiPassPreference, { data: { roleId, multiPassEnabled } })
      .catch((error: unknown) => console.warn('The multi-pass preference was not saved:', error))
    if (answer?.statusCode !== 200) return void (preference.value = before)
    // Its word on the model is for the stored one; this page may have chosen another.
    const { modelSupported, costWarning } = before
    const saved = { ...normalizeMultiPassPreference(answer.data), modelSupported, costWarning }
    preference.value = saved
    pageEventBus.emit('multiPassPreferenceUpdated', { roleId, ...saved })
    changed()
  })

  const isOn = computed(() => isMultiPassEffective(preference.value))
  const isOutsidePass = computed(() => isOn.value && preference.value.isOutsidePass)
  return { preference, isOn, isOutsidePass, isSaving, toggle }
}
