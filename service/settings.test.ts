/*
 * Tries the settings check against process.env, one variable at a time. The first table holds
 * settings that are dropped with a warning, the second those that stop the start, and the last
 * test the advice for records in a folder named “~”. The tests share one spy on console.warn,
 * which is reset before each of them.
 */
import { mkdirSync, mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { checkSettings } from './settings'

const warn = vi.spyOn(console, 'warn')
beforeEach(() => {
  warn.mockReset().mockReturnValue()
  // Vitest runs a function returned from beforeEach after the test, so no stubbed variable reaches
  // the next one.
  return () => void vi.unstubAllEnvs()
})

test.each([
  ['CREDITS', '1', 'true'],
  ['CREDITS', '0', 'on'],
  ['MODERATION', 'Off', 'yes'],
  ['ADULT_CONTENT', '1', 'true'],
  ['MODEL_CONTEXT', '8192', '8k'],
  ['PICTURES_SIZE', '512x512', '1k'],
  ['ADMINS', 'Ann <ann@friends.example>', 'ann'],
  ['DISCORD_URL', 'discord.gg/velmora', 'velmora'],
  ['LINE_URL', 'https://line.me/velmora', '@velmora'],
])('%s may be %s, while %s is named and counts as not set', (name, good, wrong) => {
  // The added space has to be trimmed from process.env too. An empty value stays as it is, without
  // a warning.
  for (const value of ['', good]) {
    vi.stubEnv(name, `${value} `)
    checkSettings()
    expect(process.env[name]).toBe(value)
  }
  expect(warn).not.toHaveBeenCalled()
  vi.stubEnv(name, wrong)
  checkSettings()
  expect(warn).toHaveBeenCalledExactlyOnceWith(expect.stringContaining(`${name}=${wrong}`))
  expect(process.env[name]).toBeUndefined()
})

test.each([
  ['PORT', '80', 'abc'],
  ['PORT', '0', '70000'],
  ['DATA_DIR', ':memory:', '~/velmora'],
  ['DATA_DIR', '/srv/~ann', '$HOME/velmora'],
])('%s may be %s, and nothing starts with %s', (name, good, wrong) => {
  vi.stubEnv(name, good)
  checkSettings()
  vi.stubEnv(name, wrong)
  expect(checkSettings).toThrow(`${name}=${wrong} can’t be used`)
})

test('whoever has records in a folder that is called “~” reads its whole path', () => {
  const project = mkdtempSync(join(tmpdir(), 'velmora-'))
  // A relative DATA_DIR is resolved against the working folder, here the temporary project.
  const cwd = vi.spyOn(process, 'cwd').mockReturnValue(project)
  onTestFinished(() => cwd.mockRestore())
  mkdirSync(`${project}/~/velmora`, { recursive: true })
  vi.stubEnv('DATA_DIR', '~/velmora')
  expect(checkSettings).toThrow(`Your records are in ${join(project, '~/velmora')}: write that.`)
})
