import { computed, ref, watch } from 'vue'
import { useSession } from '@/account'
import { load } from '@/api/load'
import { post } from '@/api/post'
import { onReconnect } from '@/platform/pages'
import { storage, storedText } from '@/platform/storage'
import { useLatest } from '@/ui/lazy/useLatest'
import { firstStoryModel } from '../premise'
import { builtInModels, loadModels, modelName, type StoryModel } from './models'

/** Which model writes a story, kept for each story on the device and by the service. */
export function useStoryModel(premiseId: string) {
  const storageKey = `story_model_${premiseId}`
  /** Empty until the choice is known. The service then takes what it has stored. */
  const selected = ref(storedText(storageKey))
  const known = ref<StoryModel[]>([])
  const models = computed(() => (known.value.length ? known.value : builtInModels()))
  const session = useSession()
  /** A guest plays with the first one. */
  const guests = () => (session.hasLogin ? undefined : known.value[0]?.id)
  const label = computed(() => modelName(models.value, selected.value || guests() || ''))

  const ask = useLatest()
  // A reader who goes back from the sign-in may be here before its answer.
  watch(
    () => session.hasLogin,
    (isIn) => isIn && readPreference(),
    { immediate: true },
  )
  onReconnect(() => session.hasLogin && !selected.value && readPreference())

  async function readPreference() {
    const isLatest = ask()
    const { epoch } = session
    const answer = await load('/story/pref/get', { premiseId, key: 'model' }).catch(() => undefined)
    // After a sign-out it would be kept for whoever comes next.
    if (!answer || !isLatest() || session.epoch !== epoch) return
    if (answer.data?.value) keep(answer.data.value)
    else selected.value ||= firstStoryModel
  }

  function keep(id: string) {
    selected.value = id
    try {
      storage.set(storageKey, id)
    } catch (error) {
      console.warn('The model is only kept by the service', error)
    }
  }

  async function loadKnown() {
    if (known.value.length) return
    known.value = await loadModels().catch((error: unknown) => {
      console.warn('The models did not load', error)
      return known.value
    })
  }

  /** Only the list knows for certain what the others are called, and which one is a guest’s. */
  const isNamed = () => (selected.value ? selected.value === firstStoryModel : session.hasLogin)
  const loadName = () => isNamed() || loadKnown()
  watch(selected, loadName, { immediate: true })
  onReconnect(loadName)

  function select(id: string) {
    // What was chosen before comes too late.
    ask()
    keep(id)
    void post('/story/pref/set', { premiseId, key: 'model', value: id })
  }

  return { selected, models, label, loadKnown, select }
}
