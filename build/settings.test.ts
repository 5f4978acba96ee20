/*
 * Checks which settings reach the app and when the example's local values fill in. `readSettings`
 * looks for its files in the working directory, so the tests move to another folder and back;
 * `appSettings` is tested in the project's own, where it finds the names that the app knows.
 */
import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { appSettings, readSettings } from './settings.js'

test('what other programs of the host keep in names like ours is in no app', () => {
  // This name doesn't occur in the app's settings source, so the `APP_` prefix alone must not let
  // it through.
  vi.stubEnv('APP_DB_PASSWORD', 'secret')
  vi.stubEnv('APP_ENV_NAME', 'friends')
  expect(appSettings()).toMatchObject({ APP_ENV_NAME: 'friends' })
  expect(Object.values(appSettings())).not.toContain('secret')
  vi.unstubAllEnvs()
})

test('a build without its settings says so, and doesn’t start without a chat', () => {
  const home = process.cwd()
  process.chdir(tmpdir())
  // With neither file in the folder, reading the example fails, and the error names it.
  expect(() => readSettings({})).toThrow('.env.example')
  process.chdir(home)
})

// The first `.env` names only an addition, so `APP_PLATFORM` still comes from the example. The
// second also names `APP_ENV_NAME`, which makes it a whole set of settings, and `APP_PLATFORM`
// stays undefined.
test.each([
  ['APP_OBJECT_HOSTS=pictures.test', { APP_PLATFORM: 'web', APP_OBJECT_HOSTS: 'pictures.test' }],
  ['APP_OBJECT_HOSTS=pictures.test\nAPP_ENV_NAME=far', { APP_PLATFORM: undefined }],
])('a build with %j keeps the local values only where nothing else is named', (own, expected) => {
  const home = process.cwd()
  process.chdir(mkdtempSync(join(tmpdir(), 'settings-')))
  writeFileSync('.env.example', 'APP_PLATFORM=web\nAPP_OBJECT_HOSTS=')
  writeFileSync('.env', own)
  const settings: Record<string, string | undefined> = readSettings({})
  process.chdir(home)
  for (const [name, value] of Object.entries(expected)) expect(settings[name]).toBe(value)
})
