/*
 * Holds each started action open through its stored callback, so the test decides when it ends and
 * can count the starts.
 */
import { expect, test } from 'vitest'
import { useOneAtATime } from './useOneAtATime'

test('a second tap does nothing until the first is done, also when that fails', async () => {
  const ends: ((error?: Error) => void)[] = []
  const [send, sending] = useOneAtATime(
    () =>
      new Promise<void>((resolve, reject) =>
        ends.push((error) => (error ? reject(error) : resolve())),
      ),
  )
  const first = send()
  // Returns at once without starting the action; otherwise this would wait forever.
  await send()
  expect([ends.length, sending.value]).toEqual([1, true])
  ends[0]!(new Error('offline'))
  await expect(first).rejects.toThrow('offline')
  void send()
  expect(ends).toHaveLength(2)
})
