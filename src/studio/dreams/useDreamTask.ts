import { computed, ref, shallowRef } from 'vue'
import { useSession } from '@/account'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { onHide, onReconnect, onShow, onUnload, usePage } from '@/platform/pages'
import { askDialog } from '@/ui/dialogs/dialog'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { tell } from '../wizard/client'
import { choicesOf, deleteTask, findOpenTask, loadTask, markTask, type DreamTask } from './client'

const pollEvery = 5000

/** What is being drawn for a role. There is one at a time, and the service remembers it. */
export function useDreamTask(roleId: string) {
  const page = usePage()
  const session = useSession()
  const task = shallowRef<DreamTask>()
  const state = ref<'loading' | 'known' | 'failed'>('loading')
  let timer: ReturnType<typeof setTimeout> | undefined

  const ask = useLatest()
  async function follow(find: () => Promise<DreamTask | undefined>) {
    clearTimeout(timer)
    const isLatest = ask()
    try {
      const open = await find()
      if (!isLatest()) return
      state.value = 'known'
      if (open?.taskId !== task.value?.taskId) task.value = open
      const detail = open && (await loadTask(open.taskId))
      if (!isLatest()) return
      if (detail) take(detail)
    } catch (error) {
      console.warn('What is drawn for the role could not be read:', error)
      if (isLatest() && state.value === 'loading') state.value = 'failed'
    }
    if (isLatest() && page.visible && task.value?.taskState === 'RUNNING')
      timer = setTimeout(() => follow(async () => task.value), pollEvery)
  }

  /** The service keeps two records of a drawing. Its list learns the end from here. */
  function take(detail: DreamTask) {
    task.value = detail
    if (detail.taskState === 'SUCCESS' || detail.taskState === 'ERROR')
      void markTask(roleId, detail.taskId, detail.taskState)
  }

  const refresh = () => follow(async () => (session.hasLogin ? findOpenTask(roleId) : undefined))
  const stop = () => clearTimeout(timer)
  onShow(refresh)
  onHide(stop)
  onUnload(stop)
  onReconnect(() => state.value === 'failed' && refresh())

  /** What came to nothing stands in the way of the next one until it is deleted. */
  const isFailed = computed(() => {
    const { taskState } = task.value ?? {}
    return taskState === 'ERROR' || (taskState === 'SUCCESS' && !choicesOf(task.value!).length)
  })

  const [remove] = useOneAtATime(async () => {
    const { taskId } = task.value ?? {}
    if (!taskId) return
    const answer = await askDialog({
      title: t('chatDream.deleteTaskTitle'),
      content: t('chatDream.deleteTaskContent'),
      dangerous: true,
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    const { ok, data } = await deleteTask(taskId)
    if (!ok) return tell(reasonOr(t('common.networkError'), data))
    await refresh()
  })

  /** Has the service remember a drawing that was just ordered. */
  async function register(taskId: string): Promise<boolean> {
    const { ok, data } = await markTask(roleId, taskId, 'RUNNING')
    if (ok && data.message === 'success') {
      void refresh()
      return true
    }
    void tell(reasonOr(t('createMain.createTaskFailed'), ok ? undefined : data))
    return false
  }

  /** Its pictures were dealt with on another page. */
  function close() {
    task.value = undefined
  }

  return { task, state, isFailed, refresh, remove, register, close }
}
