/*
 * Starts the built service with both of its outputs going to a device that takes no byte, and
 * checks that it still answers. A module loaded ahead of it writes errors in bursts as soon as a
 * server listens, so the failing writes go on while the test asks for the status.
 */
import { spawn } from 'node:child_process'
import { openSync } from 'node:fs'
import { createServer } from 'node:net'
import { expect, test } from '@playwright/test'

const freePort = () =>
  new Promise<number>((found) => {
    // Port 0 leaves the choice to the system. The probe must be closed before the number is handed
    // on, or the service couldn't listen there.
    const probe = createServer().listen(0, () => {
      const { port } = probe.address() as { port: number }
      probe.close(() => found(port))
    })
  })

/** From the moment it can be called, several calls fail at once, again and again. */
const faults = `
  import { Server } from 'node:net'
  const { listen } = Server.prototype
  Server.prototype.listen = function (...where) {
    setInterval(() => ['one', 'two', 'three'].forEach((fault) => console.error(fault)), 50)
    return listen.apply(this, where)
  }`

test('a service whose log can’t be written goes on', async ({ request }) => {
  test.skip(process.platform !== 'linux', 'Only Linux has a device that is always full.')
  const port = await freePort()
  const full = openSync('/dev/full', 'w')
  const service = spawn(
    'node',
    ['--import', `data:text/javascript,${encodeURIComponent(faults)}`, 'dist/service/main.js'],
    {
      env: { ...process.env, PORT: String(port), DATA_DIR: ':memory:' },
      stdio: ['ignore', full, full],
    },
  )
  const status = () =>
    request.get(`http://127.0.0.1:${port}/`).then(
      (answer) => answer.status(),
      () => 0,
    )
  try {
    await expect.poll(status).toBe(200)
    // At 50 ms a round, about four more rounds of three failing writes pass before the second
    // look.
    await new Promise((done) => setTimeout(done, 200))
    expect(await status()).toBe(200)
  } finally {
    service.kill('SIGKILL')
  }
})
