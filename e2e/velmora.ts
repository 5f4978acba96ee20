import { spawn } from 'node:child_process'
import { test as base, type Page } from '@playwright/test'

/** A journey's `page` opens on a service of its own, with an empty store in memory. */
export const test = base.extend<{ serviceUrl: string }, { settings: Record<string, string> }>({
  /** What the service reads besides. */
  settings: [{}, { option: true, scope: 'worker' }],
  serviceUrl: async ({ settings }, use) => {
    const service = spawn('node', ['dist/service/main.js'], {
      env: { ...process.env, PORT: '0', DATA_DIR: ':memory:', VELMORA_DEV: '1', ...settings },
      stdio: ['ignore', 'pipe', 'inherit'],
    })
    const url = await new Promise<string>((found) => {
      service.stdout.on('data', (text) => {
        const address = /http:\S+/.exec(String(text))
        // Whoever looks up the name may wait for seconds.
        if (address) found(address[0].replace('localhost', '127.0.0.1'))
      })
    })
    await use(url)
    service.kill()
  },
  baseURL: ({ serviceUrl }, use) => use(serviceUrl),
  /** What greets a user stands in no journey's way. It may be gone before it is answered. */
  page: async ({ page, browser }, use) => {
    // Pages that earlier journeys opened for others would go on moving and asking beside this one.
    for (const context of browser.contexts()) if (context !== page.context()) await context.close()
    for (const name of ['Start Chatting', '開始聊天', 'Maybe later'])
      await page.addLocatorHandler(
        page.getByRole('button', { name }),
        (button) => button.click({ timeout: 1000 }).catch(() => {}),
        { noWaitAfter: true },
      )
    await use(page)
    // What is still held would fail beside the next journey.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  },
})
export { expect, type Page } from '@playwright/test'

/** As after a look at another app. */
export const comeBack = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
