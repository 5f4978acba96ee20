/*
 * Checks that impatient tapping neither sets off something costly by accident nor leaves the user
 * stuck. The first two tests stop the app's clock with hold and then grant it time in small
 * portions, so that the app's timers see only what the test allows; CSS transitions run on the
 * browser's own clock and are awaited apart. The last two tests leave the clock running and send
 * mouse events with planned timestamps. Requests are gathered in lists, which are then compared
 * with what the taps may cause.
 */
import type { Locator } from '@playwright/test'
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'
import { openStep } from './wizard'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

/** Somebody taps on and on for five seconds, at the pace at which others read; in milliseconds. */
const pace = 400
/**
 * 13 taps with 400 ms after each make 5.2 seconds of the app's time.
 */
const taps = 13

/**
 * Clicks bare coordinates instead of the locator, so nothing waits for the thing to be ready and
 * the click lands on whatever is on top there. The thing must be visible: without a box, the
 * destructuring throws.
 */
async function tap(page: Page, thing: Locator) {
  const { x, y, width, height } = (await thing.boundingBox())!
  await page.mouse.click(x + width / 2, y + height / 2)
}

/** The app's clock, which stands, goes on until then. */
const passUntil = (page: Page, isSo: () => Promise<boolean>) =>
  expect.poll(() => page.clock.runFor(20).then(isSo), { intervals: [20] }).toBe(true)

/** What slides or fades does so by the browser's clock, which goes on. */
const standStill = (page: Page) =>
  page.evaluate(async () => {
    // Only transitions are awaited, because a looping animation never finishes. A cancelled
    // transition rejects its promise, which allSettled accepts, so an element that is removed
    // midway does no harm.
    const moves = document.getAnimations().filter((one) => one instanceof CSSTransition)
    await Promise.allSettled(moves.map(({ finished }) => finished))
  })

/**
 * Taps again and again where the answer appears, then once more after a rest. Only the app's own
 * clock counts, or a busy machine would give it time to be seen.
 */
async function tapSteadily(page: Page, answer: Locator, paid: string) {
  const calls: string[] = []
  // Listens before the answer has appeared, so a request that goes out too early counts as well.
  // The list belongs to this call alone.
  page.on('request', (request) => request.url().includes(paid) && calls.push(request.url()))
  // Visibility is asked first because isEnabled would wait for an element that isn't there yet,
  // while the app's clock stood still.
  await passUntil(page, async () => (await answer.isVisible()) && answer.isEnabled())
  await page.clock.runFor(50)
  await standStill(page)
  for (let count = 0; count < taps; count++) {
    await tap(page, answer)
    await page.clock.runFor(pace)
  }
  await expect(answer).toBeVisible()
  expect(calls).toEqual([])
  // Together with the 400 ms after the last steady tap, this makes a rest of 1.4 seconds before
  // the tap that has to work.
  await page.clock.runFor(1000)
  await tap(page, answer)
  await passUntil(page, () => answer.isHidden())
}

/** Stops the app's clock. */
const hold = async (page: Page) =>
  page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000)

test('steady taps delete and spend nothing, a tap after a rest does', async ({ page }) => {
  await page.clock.install()
  await signIn(page, 'hasty@example.com')

  await page.goto('/pages/mod/modMarket?modId=newspaper')
  await button(page, 'Get MOD').waitFor()
  // The page loads with a running clock and is held only once the button is there. pauseAt can't
  // go back, so hold aims a second ahead of the time that it has just read from the page.
  await hold(page)
  await button(page, 'Get MOD').click()
  await tapSteadily(page, button(page, 'Confirm and spend points'), '/market/purchase')
  await page.clock.resume()
  await expect(page.getByText('Added to My MODs').first()).toBeVisible()

  await page.goto('/pages/chat/chat?roleId=bai-fox')
  // A long press of 800 ms. It comes before hold, since the app's timers wouldn't advance during
  // the press on a stopped clock.
  await page.locator('.item.ai-html .content').click({ delay: 800 })
  await hold(page)
  await button(page, /^Image$/).click()
  await tapSteadily(page, button(page, /Generate/), '/zimage/task/create')
  await page.clock.resume()
  await expect(page.getByRole('img', { name: 'Image' })).toBeVisible()

  await page.goto('/pages/mine/userinfo')
  await button(page, 'Delete Account').waitFor()
  await hold(page)
  await button(page, 'Delete Account').click()
  // On the held clock no time would pass between the two clicks. This second sets Continue apart
  // from the tap before it.
  await page.clock.runFor(1000)
  await button(page, 'Continue').click()
  // A name given as a string also matches parts of names, so without the dialog "Delete" could
  // find the page's "Delete Account" too.
  const remove = page.getByRole('dialog').getByRole('button', { name: 'Delete' })
  await tapSteadily(page, remove, 'deleteAccount')
  await page.clock.resume()
  await expect(page.getByText('Account deleted')).toBeVisible()
})

/** Taps as people do until something that appears is gone, and counts. */
async function tapAway(page: Page, thing: Locator) {
  await passUntil(page, () => thing.isVisible())
  // Hides the file's constant of the same name. A thing that goes at the third tap gives 3; one
  // that stays ends the loop at 9, which is over the 6 that the callers accept.
  let taps = 0
  for (; taps < 9 && (await thing.isVisible()); taps++) {
    await tap(page, thing)
    await page.clock.runFor(450)
    // Waits out a fade, so that a thing already on its way out doesn't get another tap.
    await standStill(page)
  }
  await page.clock.resume()
  return taps
}

test('who taps on and on gets an answer', async ({ page }) => {
  await page.clock.install()
  await page.goto('/pages/chat/main')
  await hold(page)
  const signInButton = page.getByRole('dialog').getByText('Sign in', { exact: true })
  expect(await tapAway(page, signInButton)).toBeLessThanOrEqual(6)
  await expect(page).toHaveURL('/pages/login/verify-login')

  await signIn(page, 'steady@example.com')
  await page.route('**/conversation/start', (route) =>
    route.fulfill({ status: 403, json: { error: 'This role rests today.' } }),
  )
  await page.goto('/pages/chat/chat?roleId=bai-fox')
  await hold(page)
  expect(await tapAway(page, button(page, 'OK'))).toBeLessThanOrEqual(6)

  await page.goto('/pages/galgame/title?projectId=velvet-masquerade')
  await button(page, 'New Game').click()
  await button(page, 'Start Game').click()
  const picture = page.locator('.picture')
  await hold(page)
  // Each round taps near the top, in the middle of the 390 pixels of the viewport, gives the app
  // 100 ms and looks for the picture; toPass repeats this until it shows.
  await expect(async () => {
    await page.mouse.click(195, 12)
    await page.clock.runFor(100)
    await expect(picture).toBeVisible({ timeout: 100 })
  }).toPass()
  expect(await tapAway(page, picture)).toBeLessThanOrEqual(6)
})

/** Taps at these milliseconds of the browser's clock, however busy the machine is. */
async function tapFast(page: Page, thing: Locator, times = [0, 350, 700], fromLeft = 0.5) {
  // Waits until it stands still, too.
  await thing.hover()
  // Measured once, before the first tap: the later ones go to the same point of the screen,
  // whatever has come there since. For a box of 200 by 50, that point is 100 from the left and 40
  // from the top.
  const { x, y, width, height } = (await thing.boundingBox())!
  const devtools = await page.context().newCDPSession(page)
  const start = Date.now()
  for (const since of times) {
    // Waits for what remains until the planned moment: 330 ms for the tap at 350 if 20 have
    // passed.
    await page.waitForTimeout(start + since - Date.now())
    // Sent without awaiting the reply, or a page busy with the first tap would hold up the next.
    // The timestamp is in seconds and follows the plan, even when the message goes out late.
    for (const type of ['mousePressed', 'mouseReleased'] as const)
      void devtools.send('Input.dispatchMouseEvent', {
        type,
        x: x + width * fromLeft,
        y: y + height * 0.8,
        button: 'left',
        clickCount: 1,
        timestamp: (start + since) / 1000,
      })
  }
  await page.waitForTimeout(1000)
}

test('three fast taps open one page and touch nothing there', async ({ page }) => {
  const calls: string[] = []
  page.on('request', (request) => {
    if (/checkin\/daily|worldbook\/fork/.test(request.url())) calls.push(request.url())
  })
  await signIn(page, 'thrice@example.com')

  await page.goto('/pages/create/main')
  await tapFast(page, button(page, /^World Book/))
  await expect(page).toHaveURL('/pages/worldbook/square')
  await page.goto('/pages/mine/main')
  await tapFast(page, button(page, /Check-in/))
  await expect(page).toHaveURL('/pages/mine/checkin')
  // The list isn't emptied here. As it has nothing in it yet, the single call expected below must
  // come from the fork.
  expect(calls).toEqual([])

  await page.goto('/pages/worldbook/square')
  await tapFast(page, button(page, 'Fork').first())
  await expect(page).toHaveURL(/worldbookDetail/)
  expect(calls).toHaveLength(1)

  // The bar of the tabs comes where the button was.
  await openStep(page, 'rolePreview', 'thrice@example.com')
  await tapFast(page, button(page, 'Confirm'), [0, 600], 0.9)
  await expect(page).toHaveURL('/pages/create/main')
})

test('three taps publish one character, though the next takes its place in the list', async ({
  page,
}) => {
  await signIn(page, 'admin@example.com')
  const waiting = ['Vera', 'Voss']
  const published: unknown[] = []
  await page.route('**/role/waitReviewList*', (route) => {
    // Built for each request from those still waiting, so once Vera is gone, Voss comes first,
    // where the taps go on.
    const roleList = waiting.map((roleName) => ({
      roleName,
      characterRoleId: roleName,
      reviewStatus: 'suggest_r18',
    }))
    return route.fulfill({ json: { roleList } })
  })
  await page.route('**/promote-r18', (route) => {
    // Takes the first in the list without looking at whom the request names. A second request
    // would therefore add Voss and fail the comparison at the end.
    published.push(waiting.shift())
    return route.fulfill({ json: { moderation: 'published' } })
  })
  await page.goto('/pages/mine/checkRole')
  await tapFast(page, button(page, 'Mark R18 & Publish').first())
  await expect(button(page, 'Mark R18 & Publish')).toHaveCount(1)
  expect(published).toEqual(['Vera'])
})
