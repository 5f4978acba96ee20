import { chromium, type Browser, type CDPSession, type Page } from 'playwright'
import { findChromium } from '../scripts/chromium.mjs'
import { builtPages } from '../service/pages'
import { startService } from '../service/server'

export interface SlowPhone {
  page: Page
  devtools: CDPSession
}

/** The app as it is shipped, on a service with an empty store, and a browser to open it in. */
export async function startApp() {
  const pages = builtPages('dist/app')
  const service = await startService({ port: 0, dataDir: ':memory:', dev: false, pages })
  const browser = await chromium.launch({ executablePath: findChromium() })
  return { service, browser }
}

/** A phone-sized page on a CPU slowed four times. */
export async function openSlowPhone(
  browser: Browser,
  viewport = { width: 390, height: 844 },
): Promise<SlowPhone> {
  const context = await browser.newContext({ viewport })
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return { page, devtools }
}

/** A round trip of 150 ms at 1.6 Mbit/s. */
export async function useSlow4G(devtools: CDPSession) {
  await devtools.send('Network.enable')
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: 200_000,
    uploadThroughput: 94_000,
  })
}

export function median(values: number[]): number {
  return values.sort((one, other) => one - other)[Math.floor(values.length / 2)]!
}

/** Of the main thread so far, in milliseconds. */
export async function taskTime(devtools: CDPSession) {
  const { metrics } = await devtools.send('Performance.getMetrics')
  return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000
}

interface TraceEvent {
  name: string
  ts: number
  dur?: number
  tdur?: number
  pid: number
  tid: number
}

/** The tasks of the page while something happens there, in milliseconds of its own time. */
export async function tasksOf(browser: Browser, page: Page, run: () => unknown) {
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline'] })
  await run()
  await page.waitForTimeout(1000)
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as {
    traceEvents: TraceEvent[]
  }
  const { pid, tid } = traceEvents.find(({ name }) => name === 'FireAnimationFrame')!
  const events = traceEvents.filter((event) => event.pid === pid && event.tid === tid)
  const commands = events.filter(({ name }) => name === 'DevToolsSession::DispatchProtocolCommand')
  return events
    .filter(({ name }) => name === 'RunTask')
    .map(({ ts, dur = 0, tdur = 0 }) => ({
      time: tdur / 1000,
      /** It served the measuring tool. */
      isTool: commands.some((command) => command.ts >= ts && command.ts < ts + dur),
    }))
}

/** Runs in the page, before anything else. */
export function signIn() {
  localStorage.setItem('app_data', JSON.stringify({ hasLogin: true, userInfo: { isMember: true } }))
  localStorage.setItem('accountId', JSON.stringify('bench'))
}

/** Signs a page in without an account. A refused call gets no answer, since that would sign it out. */
export async function pretendSignedIn(page: Page) {
  await page.addInitScript(signIn)
  await page.route('**/api/**', async (route) => {
    const response = await route.fetch()
    await (response.status() === 401 ? route.abort() : route.fulfill({ response }))
  })
}

/** Runs in the page. Tasks under 50 ms aren't told, and count as none. */
export function watchTasks() {
  Object.assign(window, { longestTask: 0 })
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries())
      Object.assign(window, {
        longestTask: Math.max(duration, Reflect.get(window, 'longestTask') as number),
      })
  }).observe({ type: 'longtask' })
}

/** Runs in the page. In milliseconds. */
export const readLongestTask = () => Reflect.get(window, 'longestTask') as number
