/*
 * Polls a group of picture tasks and turns the answers into states, addresses and one percentage.
 * A tick each second raises the numbers by guesswork, while a poll waits for the foreground, reads
 * the tasks still being drawn, corrects the total and sets its own next timer until none is left.
 * Both work on the same refs, and unloading the page stops both.
 */
import { computed, ref } from 'vue'
import { onUnload } from '@/platform/pages'
import { untilForeground } from '@/platform/foreground'
import { deleteTask } from '../dreams/client'
import { readTask, type ImageTask } from './client'

interface Drawing {
  taskId: string
  state: 'drawing' | 'drawn' | 'failed'
  address: string
  /** Of 100. */
  percent: number
}

const pollPeriod = 10_000
const tick = 1000
/** Time alone never completes a picture. */
const mostByTime = 99

/** Follows the pictures that were ordered together until each has ended. */
export function useDrawings(taskIds: string[]) {
  const drawings = ref(
    taskIds.map((taskId): Drawing => ({ taskId, state: 'drawing', address: '', percent: 0 })),
  )
  const isOver = computed(() => drawings.value.every(({ state }) => state !== 'drawing'))
  const drawn = computed(() => drawings.value.filter(({ state }) => state === 'drawn'))

  const percent = ref(0)
  const ticking = setInterval(() => {
    percent.value = Math.min(mostByTime, percent.value + 1)
    for (const drawing of drawings.value)
      if (drawing.state === 'drawing') drawing.percent = Math.min(mostByTime, drawing.percent + 1)
  }, tick)

  let timer = setTimeout(poll, pollPeriod)
  let isOpen = true
  async function poll() {
    await untilForeground()
    await Promise.all(drawings.value.filter(({ state }) => state === 'drawing').map(read))
    // The page may close while the answers are awaited; going on would set a timer after the hook
    // has cleared the old one.
    if (!isOpen) return
    const mean = drawings.value.reduce((sum, one) => sum + one.percent, 0) / drawings.value.length
    // The ticked number can be ahead of the mean: with two of four ended at ten seconds it shows
    // 55, and at twenty 65, though the mean is 60.
    percent.value = Math.max(percent.value, Math.floor(mean))
    if (isOver.value) clearInterval(ticking)
    else timer = setTimeout(poll, pollPeriod)
  }

  /** One that can't be asked for now is asked for again. */
  async function read(drawing: Drawing) {
    // A rejection caught here leaves the drawing as it was, and can't break off the poll that
    // awaits it.
    const answer = await readTask(drawing.taskId).catch(() => undefined)
    if (answer?.statusCode === 200) take(drawing, answer.data)
    // The service doesn't know it, and never will.
    if (answer?.statusCode === 404) Object.assign(drawing, { state: 'failed', percent: 100 })
  }

  function take(drawing: Drawing, { taskState, resultImgPath = '' }: ImageTask) {
    const [address = ''] = resultImgPath.split(',')
    if (taskState === 'SUCCESS' && address) Object.assign(drawing, { state: 'drawn', address })
    else if (taskState === 'SUCCESS' || taskState === 'ERROR') drawing.state = 'failed'
    else return
    // A failed drawing counts as complete too, or the mean could never reach 100.
    drawing.percent = 100
  }

  onUnload(() => {
    isOpen = false
    clearInterval(ticking)
    clearTimeout(timer)
    // The next pictures needn't wait for them.
    for (const { taskId, state } of drawings.value) if (state === 'drawing') void deleteTask(taskId)
  })

  return { drawings, drawn, isOver, percent }
}
