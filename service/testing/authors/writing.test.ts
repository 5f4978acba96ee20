import { expect, test } from 'vitest'
import { createService } from '../../service'
import { playBadDay } from './badDay'
import { buildApp } from './openApp'

test('no word of an author is lost or shown to somebody else, whatever the day brings', async () => {
  const service = createService({ dataDir: ':memory:', dev: false })
  const startApp = await buildApp()
  for (let seed = 1; seed <= 40; seed++)
    expect(await playBadDay(service, startApp, seed), `seed ${seed}`).toEqual([])
})
