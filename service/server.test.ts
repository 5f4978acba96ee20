import { expect, test } from 'vitest'
import { startService } from './server'

test('a port that was named is that one or none', async () => {
  const options = { dataDir: ':memory:', dev: false }
  const first = await startService({ ...options, port: 0 })
  await expect(startService({ ...options, port: first.port })).rejects.toThrow('is taken')
  await first.close()
})
