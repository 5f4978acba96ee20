/*
 * Checks that a prepared answer is forgotten when it fails, and that only its own failure does
 * this.
 */
import { expect, test, vi } from 'vitest'
import { ahead } from './ahead'

test('what was prepared in vain is asked for anew', async () => {
  const lost = new Error('offline')
  const call = vi.fn().mockResolvedValue('here')
  // prepare tries twice by itself and uses up both rejections, so ask makes the third call.
  call.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost)
  const { prepare, ask } = ahead(call)
  await expect(prepare()).rejects.toBe(lost)
  expect(await ask()).toBe('here')
})

test('what fails late takes away nothing that was prepared since', async () => {
  let lose!: (error: Error) => void
  const lost = new Promise<string>((_, reject) => (lose = reject))
  const call = vi.fn((room: string) => (room === 'one' ? lost : Promise.resolve(room)))
  const { prepare, ask } = ahead(call)
  const first = prepare('one')
  void prepare('two')
  // The retry for 'one' gets the same rejected promise. By then 'two' is the prepared answer and
  // must stay.
  lose(new Error('offline'))
  await expect(first).rejects.toThrow('offline')
  call.mockClear()
  expect(await ask('two')).toBe('two')
  expect(call).not.toHaveBeenCalled()
})
