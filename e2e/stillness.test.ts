/*
 * Measures how often the browser draws while nobody touches the page, and holds each page to a
 * limit. The frames are counted from a browser trace of two seconds, so a limit of 20 means ten
 * frames a second. At the end, the power-saving setting has to bring the count to zero.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const novel = '/pages/galgame/player?projectId=velvet-masquerade'
const author = '/pages/mine/homePage?accountId=2001'
const places = [
  ['/pages/story/player?premiseId=tide-museum&skipSplash=1', 20],
  [novel, 20],
  [author, 40],
] as const

/** How often the screen is drawn in two seconds in which nobody does anything. */
async function framesDrawn(page: Page) {
  const browser = page.context().browser()!
  const categories = ['devtools.timeline', 'disabled-by-default-devtools.timeline.frame']
  await browser.startTracing(page, { categories })
  await page.waitForTimeout(2000)
  const trace = JSON.parse((await browser.stopTracing()).toString())
  return trace.traceEvents.filter(({ name }: { name: string }) => name === 'DrawFrame').length
}

test('a page that is read rests between the steps of its ornaments', async ({ page }) => {
  await signIn(page, 'still@example.com')
  for (const [url, most] of places) {
    await page.goto(url)
    if (url === novel) {
      await page.getByRole('button', { name: 'Start Game' }).click()
      await expect(page.getByText('▼')).toBeVisible()
    }
    // Whatever arrives has arrived.
    await page.waitForTimeout(4000)
    const drawn = await framesDrawn(page)
    // A count of zero would also meet the limit below, so this shows that the trace did catch
    // frames.
    expect(drawn, url).toBeGreaterThan(0)
    expect(drawn, url).toBeLessThanOrEqual(most)
  }
  await page.evaluate(() => localStorage.setItem('vx_power_save_v1', 'true'))
  await page.goto(author)
  await expect(page.locator('.recommended').first()).toBeVisible()
  // Lets the drawing that comes with loading pass, as a single late frame would break the zero
  // below.
  await page.waitForTimeout(3000)
  expect(await framesDrawn(page)).toBe(0)
})
