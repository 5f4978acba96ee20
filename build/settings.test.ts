import { expect, test, vi } from 'vitest'
import { appSettings } from './settings.js'

test('what other programs of the host keep in names like ours is in no app', () => {
  vi.stubEnv('APP_DB_PASSWORD', 'secret')
  vi.stubEnv('APP_ENV_NAME', 'friends')
  expect(appSettings()).toMatchObject({ APP_ENV_NAME: 'friends', APP_PLATFORM: 'web' })
  expect(Object.values(appSettings())).not.toContain('secret')
  vi.unstubAllEnvs()
})
