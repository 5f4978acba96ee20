import { expect, test, vi } from 'vitest'
import { ahead } from './ahead'

test('what was prepared in vain is asked for anew', async () => {
  const lost = new Error('offline')
  const call = vi.fn().mockResolvedValue('here')
  call.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost)
  const { prepare, ask } = ahead(call)
  await expect(prepare()).rejects.toBe(lost)
  expect(await ask()).toBe('here')
})
