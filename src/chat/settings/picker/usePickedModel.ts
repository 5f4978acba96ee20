import { computed, reactive, ref, watch } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { useCustomDialog } from '@/ui/dialog'
import { normalizeContextValue } from '../models/contextBudget'
import { findModelByValue } from '../models/findModel'
import type { ModelVariant } from '../models/model'
import { currentModelId } from '../models/olderModels'
import {
  defaultThinkingDepthValue,
  getVisibleThinkingDepthOptions,
  isAdaptiveThinkingModel,
} from '../models/thinking'
import { setShowThinkingProcess } from '../thinkingDisplay'
import { defaultUserDefine, type UserDefine } from '../userDefine'
import { useModelList } from '../useModelList'
import { useUserDefine } from '../useUserDefine'
import { laneName } from './texts'

/** Nobody waits longer for the settings before the list shows. */
const longestWait = 3000

/** The model that is chosen for a role, and what goes with it. Nothing is saved before `save`. */
export function usePickedModel(roleId: string) {
  const settings = reactive(defaultUserDefine(roleId)) as UserDefine
  const { modelGroups, selectedModelMeta, listState, loadModelList } = useModelList(settings)
  const { recordState, getUserDefine, setUserDefine } = useUserDefine(settings, {
    modelGroups,
    hasNoVoice: true,
  })
  const { $customAlert } = useCustomDialog()

  /** Its family stays first in the list, whatever else is chosen. */
  const pinned = ref('')
  const isPatient = ref(true)
  const isLoading = computed(
    () => listState.value === 'loading' || (recordState.value === 'loading' && isPatient.value),
  )
  /** Until the settings are there, the form names a model that nobody chose. */
  const isChosen = ref(false)
  const lane = computed(() => (isChosen.value ? selectedModelMeta.value : null))

  async function loadModels() {
    const refusal = await loadModelList()
    if (refusal) await $customAlert(refusal)
  }

  function load() {
    void loadModels()
    void getUserDefine()
  }
  watch(listState, (state) => {
    if (state === 'loaded') setTimeout(() => (isPatient.value = false), longestWait)
  })

  watch(
    () => listState.value === 'loaded' && recordState.value === 'loaded',
    (isReady) => isReady && settle(),
  )

  /** Takes the stored choice as today's list has it. */
  function settle() {
    settings.selectModel = currentModelId(settings.selectModel)
    const known = findModelByValue(modelGroups.value, settings.selectModel)
    const first = modelGroups.value[0]?.families?.[0]?.variants?.[0]
    isChosen.value = !!known
    if (known) adopt(known)
    else if (first) choose(first.value)
    pinned.value ||= settings.selectModel
  }

  function choose(value: string) {
    const chosen = findModelByValue(modelGroups.value, value)
    if (!chosen) return
    settings.selectModel = value
    settings.thinkingDepth = ''
    isChosen.value = true
    adopt(chosen)
  }

  /** Sets what the lane can't do to what it can. */
  function adopt(lane: ModelVariant) {
    settings.selectModelName = laneName(lane)
    settings.context = normalizeContextValue(settings.context, lane)
    const depths = getVisibleThinkingDepthOptions(lane)
    if (!depths.some(({ value }) => value === settings.thinkingDepth))
      settings.thinkingDepth = defaultThinkingDepthValue(depths, lane.defaultThinkingDepth)
    if (!isAdaptiveThinkingModel(lane)) showThinking(true)
  }

  /** A choice of this device, kept at once. */
  function showThinking(isShown: boolean) {
    settings.showThinkingProcess = isShown
    setShowThinkingProcess(roleId, isShown)
  }

  function pick(value: string) {
    choose(value)
    http
      .post(requestUrl.checkinTaskProgress, {
        data: { taskType: 'switch_model' },
        background: true,
      })
      .catch(() => {})
  }

  return {
    settings,
    modelGroups,
    lane,
    pinned,
    isLoading,
    listState,
    recordState,
    load,
    loadModels,
    getUserDefine,
    pick,
    showThinking,
    save: () => setUserDefine(),
  }
}
