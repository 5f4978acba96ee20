import { computed, reactive, ref, watch } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { useCustomDialog } from '@/ui/dialogs/dialog'
import { changesIn } from '@/ui/drafts/changesIn'
import { getEffectiveAutoCompactEnabled, normalizeContextValue } from '../models/contextBudget'
import { findModelByValue } from '../models/findModel'
import type { ModelVariant } from '../models/model'
import { currentModelId } from '../models/olderModels'
import {
  defaultThinkingDepthValue,
  getVisibleThinkingDepthOptions,
  isAdaptiveThinkingModel,
} from '../models/thinking'
import { getShowThinkingProcess, setShowThinkingProcess } from '../thinkingDisplay'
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
  const { saved, recordState, getUserDefine, setUserDefine } = useUserDefine(settings, {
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
    const isListed = findModelByValue(modelGroups.value, settings.selectModel)
    if (!isListed) settings.selectModel = currentModelId(settings.selectModel)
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
    const { selectModel, thinkingDepth, context, autoCompactEnabled } = saved.value
    settings.selectModel = value
    settings.thinkingDepth = ''
    // Back at the stored model, what was stored with it returns.
    if (value === selectModel)
      Object.assign(settings, { thinkingDepth, context, autoCompactEnabled })
    isChosen.value = true
    adopt(chosen)
  }

  function adopt(lane: ModelVariant) {
    settings.selectModelName = laneName(lane)
    Object.assign(settings, fitted(settings, lane))
    settings.showThinkingProcess = !isAdaptiveThinkingModel(lane) || getShowThinkingProcess(roleId)
  }

  /** A choice of this device, kept at once. */
  function showThinking(isShown: boolean) {
    settings.showThinkingProcess = isShown
    setShowThinkingProcess(roleId, isShown)
  }

  /**
   * Depth and context go with their model: those of another one mean something else. With the stored
   * model only what was changed is saved.
   */
  async function save() {
    const stored = saved.value
    const isOther = !lane.value || settings.selectModel !== stored.selectModel
    const { autoCompactEnabled } = stored
    const before = isOther ? { ...noChoice, autoCompactEnabled } : fitted(stored, lane.value!)
    const isSaved = await setUserDefine(changesIn(settings, before))
    if (isSaved) setShowThinkingProcess(roleId, settings.showThinkingProcess)
    return isSaved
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
    save,
  }
}

/** What the lane can't do is set to what it can. */
function fitted({ context, thinkingDepth, ...stored }: UserDefine, lane: ModelVariant) {
  const depths = getVisibleThinkingDepthOptions(lane)
  const isKnown = depths.some(({ value }) => value === thinkingDepth)
  return {
    context: normalizeContextValue(context, lane),
    thinkingDepth: isKnown
      ? thinkingDepth
      : defaultThinkingDepthValue(depths, lane.defaultThinkingDepth),
    autoCompactEnabled: getEffectiveAutoCompactEnabled(stored.autoCompactEnabled, lane),
  }
}

const noChoice = {
  selectModel: undefined,
  selectModelName: undefined,
  thinkingDepth: undefined,
  context: undefined,
}
