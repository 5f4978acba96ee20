/*
 * Drives useDrawings on fake timers, with the service, the unload hook and the wait for the
 * foreground replaced. Each test writes into answers what a task reports, lets seconds pass, and
 * compares the states, the percentage or the deletions that follow.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { deleteTask } from '../dreams/client'
import { readTask } from './client'
import { useDrawings } from './useDrawings'

vi.mock('./client', () => ({ readTask: vi.fn() }))
vi.mock('../dreams/client', () => ({ deleteTask: vi.fn() }))
/**
 * Holds the hook of the latest useDrawings call, so that a test can end the page itself.
 */
let leave = () => {}
vi.mock('@/platform/pages', () => ({ onUnload: (hook: () => void) => void (leave = hook) }))
vi.mock('@/platform/foreground', () => ({ untilForeground: async () => {} }))

type Answer = Awaited<ReturnType<typeof readTask>>
const answers: Record<string, object | undefined> = {}
beforeEach(() => {
  vi.useFakeTimers()
  vi.mocked(readTask).mockImplementation(async (taskId) => {
    const data = answers[taskId]
    // A task without an entry fails to load, as d does until its answer is set.
    if (!data) throw new Error('offline')
    return { statusCode: 200, data, header: {} } as unknown as Answer
  })
})
afterEach(() => void vi.useRealTimers())

test('the percentage only grows, and a failed or lost drawing spoils nothing', async () => {
  const { drawings, drawn, isOver, percent } = useDrawings(['a', 'b', 'c', 'd'])
  const shown: number[] = []
  const pass = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      await vi.advanceTimersByTimeAsync(1000)
      shown.push(percent.value)
    }
  }
  answers.a = { taskState: 'ERROR' }
  answers.b = { taskState: 'RUNNING' }
  answers.c = { taskState: 'SUCCESS', resultImgPath: 'one,two' }
  await pass(10)
  expect(drawings.value.map(({ state }) => state)).toEqual([
    'failed',
    'drawing',
    'drawn',
    'drawing',
  ])
  // Ten ticks bring b and d to 10, while a and c have ended and count 100: 220 / 4 = 55.
  expect(percent.value).toBe(55)

  await pass(120)
  // The mean is 99.5 by now, and rounding down keeps it short of 100.
  expect([isOver.value, percent.value]).toEqual([false, 99])
  answers.b = answers.d = { taskState: 'SUCCESS', resultImgPath: 'three' }
  await pass(10)
  expect([isOver.value, percent.value]).toEqual([true, 100])
  expect(drawn.value.map(({ address }) => address)).toEqual(['three', 'one', 'three'])
  expect(shown).toEqual([...shown].sort((one, other) => one - other))
})

test('whoever leaves before the end gives up what isn’t drawn yet', async () => {
  useDrawings(['a', 'b'])
  answers.a = { taskState: 'SUCCESS', resultImgPath: 'one' }
  answers.b = { taskState: 'RUNNING' }
  await vi.advanceTimersByTimeAsync(10_000)
  leave()
  expect(vi.mocked(deleteTask).mock.calls).toEqual([['b']])
})
