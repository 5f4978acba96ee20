import { computed, shallowRef, watch } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { useLatest } from '@/ui/useLatest'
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
  const ask = useLatest()

  /** Estimated prices follow the context. */
  async function loadModelList() {
    const isLatest = ask()
    const { roleId, context } = settings
    const data = { contextLevel: context || 1, ...(roleId && { roleId }) }
    try {
      const groups = await load(requestUrl.getModelListV2, data)
      if (isLatest()) modelGroups.value = groups
    } catch (error) {
      console.warn('The models did not load:', error)
    }
  }
  watch(() => settings.context, loadModelList)

  const selectedModelMeta = computed(() =>
    findModelByValue(modelGroups.value, settings.selectModel),
  )
  watch(
    () => isAutoCompactForcedForModel(selectedModelMeta.value) && !settings.autoCompactEnabled,
    (isMissing) => isMissing && (settings.autoCompactEnabled = true),
  )

  return { modelGroups, selectedModelMeta, loadModelList }
}
