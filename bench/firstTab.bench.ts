import type { Browser } from 'playwright'
import type { Report } from './report'
import { median, openSlowPhone, startApp, useSlow4G } from './slowPhone'

const rounds = 5

/**
 * The first visit: what comes over the wire until the first tab stands, when it is painted, and how
 * the first role answers that is tapped.
 */
export async function measure(report: Report) {
  const { service, browser } = await startApp()
  const visits = []
  for (let round = 0; round < rounds; round++) visits.push(await visit(browser, service.url))
  report('first-tab-js', Math.round(visits[0]!.scriptBytes / 102.4) / 10, 'KB')
  report('first-tab-paint', median(visits.map((visit) => visit.largestPaint)), 'ms')
  const taps = []
  for (let round = 0; round < rounds; round++) taps.push(await tapRole(browser, service.url))
  report('first-tap', median(taps.map(({ change }) => change)), 'ms')
  report('first-room', median(taps.map(({ greeting }) => greeting)), 'ms')
  await browser.close()
  await service.close()
}

async function visit(browser: Browser, url: string) {
  const { page, devtools } = await openSlowPhone(browser)
  await useSlow4G(devtools)
  const scripts = new Set<string>()
  let received = 0
  devtools.on('Network.responseReceived', ({ requestId, response }) => {
    if (response.url.endsWith('.js')) scripts.add(requestId)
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

/** A reader looks before choosing, and keeps the finger down for a moment; in milliseconds. */
const look = 1000
const press = 80

async function tapRole(browser: Browser, url: string) {
  const { page, devtools } = await openSlowPhone(browser)
  await useSlow4G(devtools)
  await page.goto(url)
  const role = page.locator('.role-tile').first()
  await role.waitFor()
  await page.waitForTimeout(look)
  const { x, y, width, height } = (await role.boundingBox())!
  const times = page.evaluate(watchTap)
  const point = { x: x + width / 2, y: y + height / 2 }
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] })
  await page.waitForTimeout(press)
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  const seen = await times
  await page.context().close()
  return seen
}

/**
 * Runs in the page. Milliseconds from the moment the finger leaves, which makes it a tap, until a
 * change has been painted: first the role gives way or its page comes.
 */
async function watchTap() {
  const tile = document.querySelector('.role-tile')!
  const page = tile.closest('.page')!
  const tapped = new Promise<number>((at) =>
    addEventListener('pointerup', ({ timeStamp }) => at(timeStamp), { once: true }),
  )
  const frame = () => new Promise(requestAnimationFrame)
  const start = await tapped
  async function paintedOnce(isSeen: () => boolean) {
    do await frame()
    while (!isSeen())
    // The frame is painted before the next task.
    await new Promise((done) => setTimeout(done))
    return Math.round(performance.now() - start)
  }
  const isPressed = () => getComputedStyle(tile).opacity !== '1'
  const change = await paintedOnce(() => isPressed() || page.matches('[inert]'))
  const greeting = await paintedOnce(
    () => !!document.querySelector('.page:not([inert]) .ai-html')?.textContent?.trim(),
  )
  return { change, greeting }
}
