import { shallowRef } from 'vue'
import { useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { t } from '@/i18n'
import { untilForeground } from '@/platform/foreground'
import { onHide, onShow, onUnload } from '@/platform/pages'
import { toast } from '@/ui/dialogs/toast'
import { cardOrders } from '../works'
import type { CardTask } from './client'

const period = 15_000
const query = { status: 'in_progress', pageNum: 1, pageSize: 50 }

/**
 * The cards that are being made of conversations, asked for while the tab shows. `ended` is called
 * when one is no longer under way, also when that happened while the user was elsewhere, and once
 * after each order, whose card may be done already.
 */
export function useCardTasks(ended: () => void) {
  const session = useSession()
  const tasks = shallowRef<CardTask[]>([])
  /** Failures that the user has seen. */
  const dismissed = new Set<string>()
  let knownOrders = 0
  let round = 0
  let timer: ReturnType<typeof setTimeout> | undefined

  async function poll(own: number) {
    await untilForeground()
    if (own !== round) return
    const { epoch } = session
    const orders = cardOrders()
    if (session.hasLogin) {
      const answer = await load(requestUrl.cardCreationTasks, query).catch(() => undefined)
      if (answer && epoch === session.epoch) take(answer.tasks ?? [], orders)
    }
    if (own === round) timer = setTimeout(() => void poll(own), period)
  }

  function take(listed: CardTask[], orders: number) {
    const known = new Set(listed.map(({ taskId }) => taskId))
    const hasEnded = tasks.value.some(({ taskId }) => !known.has(taskId))
    tasks.value = listed.filter(({ taskId }) => !dismissed.has(taskId))
    if (hasEnded || orders !== knownOrders) ended()
    knownOrders = orders
  }

  function stop() {
    round++
    clearTimeout(timer)
  }

  onShow(() => {
    stop()
    void poll(round)
  })
  onHide(stop)
  onUnload(stop)

  /** A card is asked for in its conversation only, where it is paid for. */
  function dismiss({ taskId }: CardTask) {
    dismissed.add(taskId)
    tasks.value = tasks.value.filter((task) => task.taskId !== taskId)
    toast({ text: t('mine.cardCreatingRetryHint'), duration: 2500 })
  }

  return { tasks, dismiss, forget: () => void (tasks.value = []) }
}
