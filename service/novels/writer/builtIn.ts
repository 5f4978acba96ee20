import type { Clock } from '@/platform/clock'
import type { NovelWriter } from './novelWriter'
import { tellScene } from './scenes'

const thinkingTime = 900
const batchTime = 700
const linesOfBatch = 2

/** Tells the author's script as a model would write it: after a while, and a few lines at a time. */
export const scriptedNovels =
  (clock: Clock): NovelWriter =>
  (task, pen) => {
    const { lines, choices, ...scene } = tellScene(task)
    const left = [...lines]
    let cancel = clock.after(thinkingTime, () => {
      pen.open(scene)
      next()
    })
    function next() {
      if (!left.length) return pen.finish(choices)
      pen.write(left.splice(0, linesOfBatch))
      cancel = clock.after(batchTime, next)
    }
    return () => cancel()
  }
