/*
 * Keeps the user's picture groups and the drawings per role up to date while the page is shown.
 * Each showing loads the groups, then the open drawing of each group that has a role, and sets a
 * timer if one is running. Each tick reads the running drawings again and sets the next timer; a
 * drawing that succeeds makes the groups load anew.
 */
import { computed, ref, shallowRef } from 'vue'
import { onHide, onReconnect, onShow, onUnload, usePage } from '@/platform/pages'
import { useLatest } from '@/ui/lazy/useLatest'
import { loadTask } from '@/studio'
import { loadDrawing, loadImages, type DrawingTask, type ImageGroup } from './client'

const pollEvery = 5000

/** The user's kept pictures, and what is being drawn for whom. */
export function useGallery() {
  const page = usePage()
  const groups = ref<ImageGroup[]>()
  /** By role. */
  const tasks = ref(new Map<string, DrawingTask>())
  const failure = shallowRef<unknown>()
  const isLoading = ref(false)

  const askImages = useLatest()
  async function refreshImages() {
    // A showing and a finished drawing can both ask at once. Only the latest request may write, so
    // a slow older answer can't replace a newer list.
    const isLatest = askImages()
    const loaded = await loadImages()
    if (isLatest()) groups.value = loaded
  }

  async function refreshTaskOf(group: ImageGroup) {
    const { roleId } = group
    if (!roleId) return
    // Failures end here, so one unreadable drawing neither fails the Promise.all in loadData nor
    // removes what was known of the role.
    try {
      setTask(roleId, await loadDrawing(group))
    } catch (error) {
      console.warn(`What is drawn for ${roleId} could not be read`, error)
    }
  }

  /** One whose pictures were fetched is done with. */
  function setTask(roleId: string, task?: DrawingTask) {
    if (task && task.taskState !== 'COMPLETE') tasks.value.set(roleId, task)
    else tasks.value.delete(roleId)
  }

  const askAll = useLatest()
  async function loadData() {
    const isLatest = askAll()
    isLoading.value = true
    failure.value = undefined
    try {
      await refreshImages()
      await Promise.all((groups.value ?? []).map(refreshTaskOf))
      if (isLatest()) keepPolling()
    } catch (error) {
      console.warn('The gallery could not be loaded', error)
      // Only the groups can bring us here, as refreshTaskOf catches its own errors.
      if (isLatest()) failure.value = error
    }
    if (isLatest()) isLoading.value = false
  }

  const running = () => [...tasks.value].filter(([, task]) => task.taskState === 'RUNNING')

  let timer: ReturnType<typeof setTimeout> | undefined
  function keepPolling() {
    // loadData and poll both end here; without clearing first, two timers could run side by side.
    // Visibility is asked again because an answer may arrive after onHide has cleared the timer.
    clearTimeout(timer)
    if (page.visible && running().length) timer = setTimeout(poll, pollEvery)
  }

  async function poll() {
    // The next timer is set once all answers are in, so slow answers stretch the interval instead
    // of piling up requests.
    await Promise.all(running().map(([roleId, task]) => refresh(roleId, task)))
    keepPolling()
  }

  async function refresh(roleId: string, task: DrawingTask) {
    try {
      const detail = await loadTask(task.taskId)
      // The new detail is laid over the old task, which keeps the role's name and picture from the
      // group.
      setTask(roleId, { ...task, ...detail })
      if (detail.taskState === 'SUCCESS') await refreshImages()
    } catch (error) {
      console.warn('A drawing could not be read; the next look may tell', error)
    }
  }

  onShow(loadData)
  onHide(() => clearTimeout(timer))
  onUnload(() => clearTimeout(timer))
  onReconnect(() => failure.value && loadData())

  return {
    groups: computed(() => groups.value?.filter(({ imageList }) => imageList.length)),
    tasks: computed(() => [...tasks.value.values()]),
    failure,
    isLoading,
    loadData,
  }
}
