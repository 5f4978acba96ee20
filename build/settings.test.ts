import { tmpdir } from 'node:os'
import { expect, test, vi } from 'vitest'
import { appSettings, readSettings } from './settings.js'

test('what other programs of the host keep in names like ours is in no app', () => {
  vi.stubEnv('APP_DB_PASSWORD', 'secret')
  vi.stubEnv('APP_ENV_NAME', 'friends')
  expect(appSettings()).toMatchObject({ APP_ENV_NAME: 'friends' })
  expect(Object.values(appSettings())).not.toContain('secret')
  vi.unstubAllEnvs()
})

test('a build without its settings says so, and doesn’t start without a chat', () => {
  const home = process.cwd()
  process.chdir(tmpdir())
  expect(() => readSettings({})).toThrow('.env.example')
  process.chdir(home)
})
