/*
 * Checks what happens when code or styles that are loaded on demand fail, hang, arrive out of
 * order or belong to an older build. Most tests open a chat with a half written message, cut off
 * files with lose, and then open something that needs them. The count that lose returns tells
 * whether the app recovered in place or by loading its page anew, and the message shows that
 * nothing typed was lost. Routes must be set before the step that asks for the files.
 */
import type { Request } from '@playwright/test'
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const composer = (page: Page) => page.getByPlaceholder('Type a message...')
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' })
const openRole = (page: Page) =>
  page.getByRole('button', { name: 'View full character details' }).first().click()
const isStart = (request: Request) => request.isNavigationRequest()

/** Opens a chat with a half written message. Its other pages and sheets have yet to load. */
async function writeInRoom(page: Page) {
  await page.goto('/pages/chat/chat?roleId=bai-fox')
  await composer(page).fill('Who goes there?')
  // Leaves time for what the chat itself still asks for, which would otherwise be cut off along
  // with the rest.
  await page.waitForTimeout(500)
}

/** From now on, until the app starts anew or for good. Counts the starts. */
async function lose(page: Page, files: (request: Request) => boolean, { forGood = false } = {}) {
  // The caller gets this very object, so it can read the count while the listener goes on adding
  // to it.
  const seen = { starts: 0 }
  page.on('request', (request) => isStart(request) && seen.starts++)
  // Without forGood, the first navigation lifts the loss: it is counted before the new page asks
  // for its files. The newest route is asked first, and fallback hands the request to routes set
  // earlier, so that their rules still hold.
  await page.route('**/assets/**', (route) =>
    files(route.request()) && (forGood || !seen.starts) ? route.abort() : route.fallback(),
  )
  return seen
}

const isScript = (request: Request) => request.resourceType() === 'script'

test('a page that the browser would never ask for again comes with a tap', async ({ page }) => {
  await writeInRoom(page)
  const seen = await lose(page, isScript)
  await openRole(page)
  await tryAgain(page).click()
  // A browser may remember a failed import for as long as the page lives. The tap therefore leads
  // through exactly one new start, after which the role page opens and the message is still there.
  await expect(page.getByText('Author', { exact: true })).toBeVisible()
  expect(seen.starts).toBe(1)
  await page.goBack()
  await expect(composer(page)).toHaveValue('Who goes there?')
})

for (const [kind, files] of Object.entries({ script: /HelpPage.*\.js/, style: /assets\/.*\.css/ }))
  test(`a page whose ${kind} hangs says so in time, and comes with a tap`, async ({ page }) => {
    await page.clock.install()
    // Only requests made by fetch hang; those of script and link elements pass. Returning
    // undefined leaves a request without an answer.
    const isLate = (request: Request) => request.resourceType() === 'fetch'
    await page.route(files, (route) => (isLate(route.request()) ? undefined : route.fallback()))
    await page.route('/', () => {})
    await page.goto('/pages/mine/help')
    // It isn't known when the page sets its timer, so each attempt moves the clock by another
    // minute and then gives the button half a second to show.
    await expect(async () => {
      await page.clock.fastForward('01:00')
      await expect(tryAgain(page)).toBeVisible({ timeout: 500 })
    }).toPass()
    // It is tried again by itself, and hangs once more.
    await page.evaluate(() => dispatchEvent(new Event('online')))
    await page.waitForTimeout(500)
    // Lifts the hanging for new requests; those already open stay without an answer, so the tap
    // must ask again.
    await page.unroute(files)
    await tryAgain(page).click()
    await expect(page.locator('iframe')).toBeVisible()
  })

test('a page looks the same in whichever order its styles arrive', async ({ page }) => {
  // What pages share is larger than what is their own, and comes last.
  await page.route('**/assets/*.css', async (route) => {
    const response = await route.fetch()
    // The wait grows with the size: a file of 50,000 bytes comes a second late, one of 5,000 after
    // a tenth of that.
    await page.waitForTimeout((await response.body()).length / 50)
    await route.fulfill({ response })
  })
  await page.goto('/pages/chat/chatTemplate?roleId=bai-fox')
  // A trial click checks that the element is visible, stands still and would receive the tap,
  // without tapping. Styles applied in a wrong order can leave it covered.
  await page.getByText('Captain on the bridge').click({ trial: true, timeout: 5000 })
})

test('a file that is really missing starts the app anew once', async ({ page }) => {
  await writeInRoom(page)
  const isLost = (request: Request) => isScript(request) && /RoleHomePage/.test(request.url())
  const seen = await lose(page, isLost, { forGood: true })
  await openRole(page)
  // Waited for from before the tap, or a quick load could be over by then.
  const started = page.waitForEvent('load')
  await tryAgain(page).click()
  await started
  // Neither further taps nor the news of being online may start the app again: the file is still
  // gone, and a new start each time would never end.
  for (let taps = 0; taps < 3; taps++) {
    await tryAgain(page).click()
    await page.waitForTimeout(500)
    await page.evaluate(() => dispatchEvent(new Event('online')))
  }
  await expect(tryAgain(page)).toBeVisible()
  expect(seen.starts).toBe(1)
})

test('without a line nothing starts anew, and what was lost comes when it is back', async ({
  page,
}) => {
  await writeInRoom(page)
  // All files are lost, yet the count stays 0, so nothing lifts the loss until the route is
  // removed.
  const seen = await lose(page, () => true)
  await openRole(page)
  await tryAgain(page).click()
  await tryAgain(page).click()
  await expect(tryAgain(page)).toBeVisible()
  await page.unroute('**/assets/**')
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await expect(page.getByText('Author', { exact: true })).toBeVisible()
  expect(seen.starts).toBe(0)
})

test('a chat that did not load says so on its picture, and comes by itself', async ({ page }) => {
  await page.route('**/ChatPage*.js', (route) => route.abort())
  await page.goto('/pages/square/main')
  await page.locator('.role-tile:visible').filter({ hasText: 'Vivienne' }).click()
  await expect(page.locator('.scene-picture img').first()).toBeVisible()
  // What lies over it may let taps through.
  const look = () => tryAgain(page).screenshot({ animations: 'disabled' })
  const shown = await look()
  // With the button made transparent, the same spot must look different. Equal pictures would mean
  // that something covers the button, which a check for visibility doesn't notice.
  await tryAgain(page).evaluate((button) => (button.style.opacity = '0'))
  expect(shown.equals(await look())).toBe(false)
  await page.unroute('**/ChatPage*.js')
  await expect(composer(page)).toBeVisible()
})

test.describe('after a newer build', () => {
  /** The server has only the files of the next one. */
  async function deploy(page: Page) {
    const seen = await lose(page, () => true)
    // The root now names a script that the open page doesn't know. Other addresses still get the
    // real page, and with the first start its files come again.
    await page.route('/', (route) => route.fulfill({ body: '<script src="/newer.js"></script>' }))
    return seen
  }

  test('a sheet of an open chat leads there', async ({ page }) => {
    await writeInRoom(page)
    const seen = await deploy(page)
    await page.getByRole('button', { name: 'Chat menu' }).click()
    // Nobody taps to try again here: the failed sheet alone starts the app, once, and leaves the
    // sheet closed.
    await expect.poll(() => seen.starts).toBe(1)
    await expect(composer(page)).toHaveValue('Who goes there?')
    await page.getByRole('button', { name: 'Chat menu' }).click()
    await expect(page.getByRole('dialog')).toBeVisible()
  })

  test('an old page from a cache starts anew once, then only for a tap', async ({ page }) => {
    // From the start, or it would be fetched ahead.
    await page.route('**/RoleHomePage*', (route) => route.abort())
    await writeInRoom(page)
    const isRoom = (request: Request) => /ChatPage/.test(request.url())
    // The chat's own code stays lost after the start too, as if the page that came back were still
    // the old one.
    const seen = await lose(page, isRoom, { forGood: true })
    await page.route('/', (route) => route.fulfill({ body: '<script src="/newer.js"></script>' }))
    await openRole(page)
    await expect.poll(() => seen.starts).toBe(1)
    await tryAgain(page).waitFor()
    await page.goBack()
    await tryAgain(page).waitFor()
    // Time for a second start that must not come; going back has just asked for the lost code
    // again.
    await page.waitForTimeout(1000)
    expect(seen.starts).toBe(1)
    await tryAgain(page).click()
    await expect.poll(() => seen.starts).toBe(2)
    await tryAgain(page).waitFor()
  })

  test('a language just chosen leads there, and is spoken there', async ({ page }) => {
    await signIn(page, 'linguist@example.com')
    await page.goto('/pages/mine/preferences')
    await page.getByText('日本語').click()
    await deploy(page)
    await page.getByRole('button', { name: 'Save' }).click()
    // The saved language has to outlast the new start, which the lost files of the old build make
    // necessary.
    await expect(page.locator('html')).toHaveAttribute('lang', 'ja')
  })
})
