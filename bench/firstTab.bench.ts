import type { Browser } from 'playwright'
import { builtPages } from '../service/pages'
import { startService } from '../service/server'
import type { Report } from './report'
import { median, openSlowPhone, startBrowser, useSlow4G } from './slowPhone'

const rounds = 5

/** The first visit: what comes over the wire until the first tab stands, and when it is painted. */
export async function measure(report: Report) {
  const service = await startService({
    port: 0,
    dataDir: ':memory:',
    dev: false,
    pages: builtPages('dist/app'),
  })
  const browser = await startBrowser()
  const visits = []
  for (let round = 0; round < rounds; round++) visits.push(await visit(browser, service.url))
  report('first-tab-js', Math.round(visits[0]!.scriptBytes / 102.4) / 10, 'KB')
  report('first-tab-paint', median(visits.map((visit) => visit.largestPaint)), 'ms')
  await browser.close()
  await service.close()
}

async function visit(browser: Browser, url: string) {
  const { page, devtools } = await openSlowPhone(browser)
  await useSlow4G(devtools)
  const scripts = new Set<string>()
  let received = 0
  devtools.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId)
  })
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) received += encodedDataLength
  })
  await page.goto(url)
  await page.getByRole('navigation').waitFor()
  const scriptBytes = received
  await page.waitForTimeout(1500)
  const largestPaint = Math.round(await page.evaluate(readLargestPaint))
  await page.context().close()
  return { scriptBytes, largestPaint }
}

/** Runs in the page. */
function readLargestPaint(): Promise<number> {
  return new Promise((found) => {
    const observer = new PerformanceObserver((list) => found(list.getEntries().at(-1)!.startTime))
    observer.observe({ type: 'largest-contentful-paint', buffered: true })
  })
}
