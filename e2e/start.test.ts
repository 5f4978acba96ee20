/*
 * Starts the service as a process of its own and judges it by what it prints and how it exits.
 * Each test gets a temporary copy of the project, so changes to .env or the packages don't touch
 * the real folder; the last test uses the copy only as its data folder. The exit is listened for
 * right after the spawn, since one that came earlier would be missed and the wait would never end.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { connect } from 'node:net'
import { tmpdir } from 'node:os'
import { dirname, join, resolve } from 'node:path'
import { expect, test } from '@playwright/test'
import own from '../package.json' with { type: 'json' }

/** All that a start reads or writes, beside what is installed. */
const copied = [
  ...['src', 'service', 'build', 'public', 'scripts', 'dist'],
  ...['index.html', 'vite.config.ts', 'package.json', 'package-lock.json', '.env.example'],
]

let folder: string
test.beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'velmora-'))
  for (const name of copied) cpSync(name, join(folder, name), { recursive: true })
  // The packages are linked, not copied. The type 'junction' matters only on Windows.
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction')
})
test.afterEach(() => rmSync(folder, { recursive: true }))

test('settings in .env hold, and those from outside hold more', async () => {
  writeFileSync(
    join(folder, '.env'),
    'PORT=0\nDATA_DIR=:memory:\nMAIL_FROM=file@example.org\nMAIL_URL=smtp://file.example.org',
  )
  const service = spawn('node', ['scripts/start.mjs'], {
    cwd: folder,
    env: { ...process.env, MAIL_URL: 'smtp://outside.example.org' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  const ended = once(service, 'exit')
  let said = ''
  service.stdout.on('data', (text) => (said += String(text)))
  try {
    // MAIL_URL is set in both places and the outer one wins, while MAIL_FROM comes from the file.
    await expect.poll(() => said).toContain('through outside.example.org, from file@example.org')
  } finally {
    service.kill()
    // The folder is deleted after the test, so the process has to be gone by then.
    await ended
  }
})

test('without the packages for development, the built service starts', async () => {
  const installed = join(folder, 'node_modules')
  // Removes the link alone; the packages it points to stay.
  rmSync(installed)
  for (const name of Object.keys(own.dependencies)) {
    const place = join(installed, name)
    // A scoped package name contains a slash, so its parent folder has to exist first.
    mkdirSync(dirname(place), { recursive: true })
    symlinkSync(resolve('node_modules', name), place, 'junction')
  }
  const service = spawn('node', ['dist/service/main.js'], {
    cwd: folder,
    env: { ...process.env, PORT: '0', DATA_DIR: ':memory:' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  const ended = once(service, 'exit')
  // If the service dies at once, the exit wins the race and the check fails without waiting for
  // output.
  const said = await Promise.race([once(service.stdout, 'data'), ended])
  service.kill()
  expect(String(said)).toContain('http://localhost:')
  await ended
})

test('asked to end twice, the service still ends in order', async () => {
  test.skip(process.platform === 'win32', 'Windows ends a process without asking.')
  const service = spawn('node', ['dist/service/main.js'], {
    env: { ...process.env, PORT: '0', DATA_DIR: folder },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  const ended = once(service, 'exit')
  const [said] = await once(service.stdout, 'data')
  const port = Number(/localhost:(\d+)/.exec(String(said))![1])
  // A call that comes slowly, and is waited for.
  const call = connect(port, '127.0.0.1')
  call.on('error', () => {})
  // Nine bytes are announced and one is sent, so the request stays unfinished while the service is
  // told to end.
  call.write('POST /api/ai/character/emailLogin HTTP/1.1\r\nHost: a\r\nContent-Length: 9\r\n\r\n{')
  await new Promise((done) => setTimeout(done, 200))
  service.kill()
  await new Promise((done) => setTimeout(done, 200))
  service.kill()
  // The pair is exit code and signal. A process struck down by the signal would give null and the
  // signal's name.
  expect(await ended).toEqual([0, null])
  call.destroy()
})
