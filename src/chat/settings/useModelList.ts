import { computed, ref, shallowRef, watch } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { load, RefusedError } from '@/api/load'
import { useLatest } from '@/ui/lazy/useLatest'
import { isAutoCompactForcedForModel } from './models/contextBudget'
import { findModelByValue } from './models/findModel'
import type { ModelGroup } from './models/model'
import type { UserDefine } from './userDefine'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/modelListV2': ModelGroup[]
  }
}

/** The models of a role's settings. What the selected one asks for is set in the settings. */
export function useModelList(settings: UserDefine) {
  const modelGroups = shallowRef<ModelGroup[]>([])
  /** "loaded" as soon as there was a list, whatever came after it. */
  const listState = ref<'loading' | 'loaded' | 'failed'>('loading')
  const ask = useLatest()

  /** Estimated prices follow the context. Answers what the service says against it. */
  async function loadModelList(): Promise<string | undefined> {
    const isLatest = ask()
    if (listState.value === 'failed') listState.value = 'loading'
    const { roleId, context } = settings
    const data = { contextLevel: context || 1, ...(roleId && { roleId }) }
    try {
      const groups = await load(requestUrl.getModelListV2, data)
      if (!isLatest()) return
      modelGroups.value = groups
      listState.value = 'loaded'
    } catch (error) {
      console.warn('The models did not load:', error)
      if (!isLatest() || listState.value === 'loaded') return
      listState.value = 'failed'
      if (error instanceof RefusedError) return error.message
    }
  }
  watch(
    () => settings.context,
    () => void loadModelList(),
  )

  const selectedModelMeta = computed(() =>
    findModelByValue(modelGroups.value, settings.selectModel),
  )
  watch(
    () => isAutoCompactForcedForModel(selectedModelMeta.value) && !settings.autoCompactEnabled,
    (isMissing) => isMissing && (settings.autoCompactEnabled = true),
  )

  return { modelGroups, selectedModelMeta, listState, loadModelList }
}
