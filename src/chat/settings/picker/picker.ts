/*
 * Joins the pieces of the model page into one reactive object and hands it down the component tree
 * through provide and inject. The chosen lane and its settings come from usePickedModel; agent
 * mode works on the same settings object and has the model list loaded again after a change is
 * saved. Category, search text and order are plain state, and the listed families, contexts and
 * depths are computed from them and from the lane, so a change in one place reaches every part
 * without a call. providePicker has to run in a component above before usePicker is called.
 */
import { computed, inject, provide, reactive, ref, watch, type InjectionKey } from 'vue'
import { useSession } from '@/account'
import { t } from '@/i18n'
import {
  getContextBudgetLevelOptions,
  isAutoCompactForcedForModel,
  LARGEST_CONTEXT,
} from '../models/contextBudget'
import type { ModelVariant } from '../models/model'
import { getNoLimitCoverageState } from '../models/noLimitCoverage'
import { isOrder, type Order } from '../models/sortFamilies'
import { getVisibleThinkingDepthOptions } from '../models/thinking'
import {
  ALL_CATEGORY,
  browsedCategory,
  forgetBrowsedCategory,
  rememberBrowsedCategory,
} from './browsedCategory'
import { familiesOf, listedFamilies } from './familyList'
import { sortLabels } from './sorting'
import { useAgentMode } from './useAgentMode'
import { usePickedModel } from './usePickedModel'

/**
 * Only the lane sheet carries data, so checking the name is enough for TypeScript to know whether
 * there is a lane.
 */
export type Sheet =
  { name: 'context' | 'thinking' | 'agent' | 'sort' } | { name: 'lane'; lane: ModelVariant }

/** All that the parts of the page share. */
export function createPicker(roleId: string) {
  const model = usePickedModel(roleId)
  const { settings, modelGroups, lane, pinned } = model
  const agent = useAgentMode(settings, () => void model.loadModels())
  const session = useSession()

  // An empty string means that nobody has browsed, which leaves the choice to the fallbacks of
  // category.
  const browsed = ref(browsedCategory())
  // When a new list lacks the remembered category, it is dropped here and from the store.
  // ALL_CATEGORY is no group of the list and so is let through first.
  watch(modelGroups, (groups) => {
    if (browsed.value === ALL_CATEGORY || groups.some(({ group }) => group === browsed.value))
      return
    browsed.value = ''
    forgetBrowsedCategory()
  })
  // The first that exists wins: the browsed category, the group of the pinned lane, the first
  // group, then all. With nothing browsed and a pinned lane listed under "Paid", the page opens on
  // "Paid". placeOf is declared below, which works because the getter runs only when it is read.
  const category = computed(
    () =>
      browsed.value || placeOf(pinned.value)?.group || modelGroups.value[0]?.group || ALL_CATEGORY,
  )
  /** Where a lane is listed first, and how many lanes its family has. */
  const placeOf = (value: string) =>
    modelGroups.value
      .flatMap(({ group, families = [] }) =>
        families.map(({ variants = [] }) => ({ group, variants })),
      )
      .find(({ variants }) => variants.some((one) => one.value === value))

  function browse(chosen: string) {
    browsed.value = chosen
    rememberBrowsedCategory(chosen)
  }

  const search = ref('')
  const sortMode = ref<Order>('popular')
  // Judged over the families of all categories, so the orders on offer stay the same while someone
  // browses.
  const orders = computed(() => {
    const all = familiesOf(modelGroups.value, ALL_CATEGORY)
    return (Object.keys(sortLabels) as Order[]).filter((order) => isOrder(all, order))
  })
  const families = computed(() =>
    listedFamilies(familiesOf(modelGroups.value, category.value), {
      search: search.value,
      sortMode: sortMode.value,
      isLargest: settings.context === LARGEST_CONTEXT && !isAutoCompactForcedForModel(lane.value),
      selected: settings.selectModel,
      pinned: pinned.value,
      freeName: t('modelSelect.freeModelName'),
    }),
  )

  const contexts = computed(() => getContextBudgetLevelOptions(lane.value))
  const depths = computed(() => getVisibleThinkingDepthOptions(lane.value))

  const selection = computed(() => {
    if (!lane.value) return ''
    const { family, name, channelLabel, value } = lane.value
    // The channel is named only where the family has more than one lane to tell apart. The
    // assertion relies on the lane being in modelGroups.
    const isOneOfSeveral = placeOf(value)!.variants.length > 1
    return [family || name, isOneOfSeveral && channelLabel].filter(Boolean).join(' · ')
  })

  // Refs are unwrapped here, so the parts read and set picker.search without `.value`. The local
  // agent stays a plain object of refs, which is why passFor still needs `.value`.
  return reactive({
    ...model,
    selection,
    agent: reactive(agent),
    /** Whether the Unlimited Pass pays for a lane as the settings are. */
    passFor: (lane?: ModelVariant | null) =>
      getNoLimitCoverageState(session.userInfo, agent.isOutsidePass.value ? null : lane),
    category,
    browse,
    search,
    sortMode,
    orders,
    families,
    contexts,
    context: computed(
      () => contexts.value.find(({ value }) => value === settings.context) ?? contexts.value[0]!,
    ),
    depths,
    expanded: ref(''),
    sheet: ref<Sheet>(),
  })
}

export type Picker = ReturnType<typeof createPicker>

const key: InjectionKey<Picker> = Symbol('picker')

export const providePicker = (picker: Picker) => provide(key, picker)

export const usePicker = (): Picker => inject(key)!
