/*
 * Plays visual novels in the browser as a guest, as a signed-in reader and on a second device, up
 * to an ending, and checks saves, gallery, sign-in and ways in from other pages. readUntil carries
 * most tests forward: it taps through the story until a given element shows, after which the test
 * acts on it. Several tests hold a request back or make it fail while the player moves to another
 * page, to see that late answers do not disturb where the player is now.
 */
import type { Locator } from '@playwright/test'
import { fillSignIn, signIn } from './signIn'
import { expect, test, type Page } from './velmora'

// A phone held sideways. The taps at x 422 rely on it, being half of 844, so a test that resizes
// the page has to return to this size before it reads on.
test.use({ viewport: { width: 844, height: 390 } })

/** Reads on as people do, tap by tap, until something shows. */
async function readUntil(page: Page, wanted: Locator) {
  // isVisible does not wait, so it is asked before each tap, and tapping stops as soon as the
  // element shows. After eight taps without it the expectation fails and toPass starts another
  // round, for up to a minute.
  await expect(async () => {
    for (let taps = 0; taps < 8 && !(await wanted.isVisible()); taps++) {
      await page.mouse.click(422, 12)
      await page.waitForTimeout(60)
    }
    expect(await wanted.isVisible()).toBe(true)
  }).toPass({ timeout: 60_000 })
}

/**
 * Status elements without text are left out, and the last of the rest is the line being read.
 */
const line = (page: Page) => page.getByRole('status').filter({ hasText: /./ }).last()
const background = (page: Page) => page.locator('img.background.shown').getAttribute('src')

/** How many answers lie on a face, which is in the upper half of a figure, on its middle. */
const choicesOnFaces = (page: Page) =>
  page.evaluate(() => {
    const boxesOf = (places: string) =>
      [...document.querySelectorAll(places)].map((element) => element.getBoundingClientRect())
    // A box taller than 1.46 times its width is taken to hold a figure only that tall, standing on
    // its bottom edge. For a box 200 wide and 390 high with x 300 and bottom 390, tall is 292 and
    // middle 400, so the face runs from about 353 to 447 across and from about 156 to 244 down.
    const faces = boxesOf('.sprite').map(({ x, bottom, width, height }) => {
      const tall = Math.min(height, 1.46 * width)
      const middle = x + width / 2
      const reach = tall * 0.16
      const top = bottom - tall * 0.8
      return { left: middle - reach, right: middle + reach, top, bottom: top + tall * 0.3 }
    })
    // The comparisons are strict, so a choice that only touches the edge of a face is not counted,
    // and one that covers two faces counts once.
    return boxesOf('.choices button').filter((choice) =>
      faces.some(
        (face) =>
          choice.left < face.right &&
          choice.right > face.left &&
          choice.top < face.bottom &&
          choice.bottom > face.top,
      ),
    ).length
  })

test('a guest reads how it begins, and plays to an ending after signing in', async ({ page }) => {
  test.setTimeout(180_000)
  const remembered: string[] = []
  // Listens from the very start, since the last check looks at every address the page has passed
  // through, including those set through the history API.
  page.on('framenavigated', (frame) => remembered.push(frame.url()))
  await page.goto('/pages/square/main')
  await page.getByRole('button', { name: 'Search' }).click()
  const field = page.getByRole('searchbox')
  await field.fill('Summer Platform')
  await field.press('Enter')
  await page.getByRole('button', { name: /^Summer Platform/ }).click()
  await page.getByRole('button', { name: 'New Game' }).click()
  await expect(line(page)).toHaveText(/^Narration\s*Kazehama Station/)
  const signInButton = page.getByRole('dialog').getByRole('button', { name: 'Sign in' })
  await readUntil(page, signInButton)
  await signInButton.click()
  await expect(page).toHaveURL(/verify-login/)

  // Holds the login request until the sign-in page has been left, so its success arrives when the
  // player is already back. The name form still has to come next.
  await page.route('**/emailLogin', async (route) => {
    await page.goBack()
    await expect(page.getByLabel('Email')).toHaveCount(0)
    await route.continue()
  })
  await fillSignIn(page, 'reader@example.com')
  await page.getByLabel('Name').fill('Robin')
  await page.getByRole('button', { name: 'Start Game' }).click()
  const umbrella = page.getByRole('button', { name: 'Step under the umbrella' })
  await readUntil(page, umbrella)
  // Without a figure on the page there would be no faces, and the count of zero below would prove
  // nothing.
  await expect(page.locator('.sprite')).not.toHaveCount(0)
  // On an enlarged page the bar is wider than the window.
  await page.setViewportSize({ width: 195, height: 422 })
  // The mouse has to be over the bar for the wheel to scroll it sideways, and Menu then has to
  // come fully into view.
  await page.getByRole('button', { name: 'Save' }).hover()
  await page.mouse.wheel(200, 0)
  await expect(page.getByRole('button', { name: 'Menu' })).toBeInViewport({ ratio: 1 })
  // Upright first and sideways last, which also restores the size the later taps need. The count
  // is polled because the layout settles a moment after a resize.
  for (const size of [
    { width: 390, height: 844 },
    { width: 844, height: 390 },
  ]) {
    await page.setViewportSize(size)
    await expect.poll(() => choicesOnFaces(page)).toBe(0)
  }
  // The wait is set up before the click, or a quick answer could be missed. The reload comes only
  // after the answer, so the choice has been received by then.
  const taken = page.waitForResponse('**/galgame/ai/generate')
  await umbrella.click()
  await taken
  // The same game goes on, although the page was opened for a new one.
  await page.reload()

  await readUntil(page, page.getByText('What could go wrong?', { exact: true }).first())
  // Kept for later: loading slot 2 has to bring back this very line and this background.
  const [words, scene] = [await line(page).textContent(), await background(page)]
  expect(scene).toContain('night')
  const saves = '**/galgame/ai/saves*'
  await page.route(saves, (route) => route.abort())
  await page.getByRole('button', { name: 'Save', exact: true }).click()
  const retry = page.getByRole('alert').getByRole('button')
  await expect(retry).toBeVisible()
  // Lifted before the retry is pressed, so that the list can now load.
  await page.unroute(saves)
  // On a slow machine another answer is sooner, and the list comes by itself.
  await retry.click({ timeout: 5000 }).catch(() => {})
  await page.getByRole('button', { name: /Slot 2/ }).click()
  await expect(page.getByText('Saved')).toBeVisible()

  const stay = page.getByRole('button', { name: /^Ask her to stay/ })
  await readUntil(page, stay)
  await stay.click()
  const credits = page.getByText('Tap to skip')
  await readUntil(page, credits)
  await expect(page.locator('.ending')).toBeEnabled()
  // Faster, to the end, and on.
  for (let taps = 0; taps < 3; taps++) await page.mouse.click(422, 200)
  await page.getByRole('button', { name: 'OK' }).click()

  await page.getByRole('button', { name: /^Gallery\s*3\/6/ }).click()
  for (const picture of ['One umbrella', 'Lost property'])
    await expect(page.getByRole('button', { name: picture })).toBeEnabled()
  await page.getByRole('tab', { name: 'Endings' }).click()
  await expect(page.getByRole('button', { name: 'The empty train Good End' })).toBeEnabled()
  // An ending not yet reached keeps its name hidden and cannot be opened.
  await expect(page.getByRole('button', { name: '??? Locked' })).toBeDisabled()
  await page.getByRole('button', { name: 'Back' }).click()

  await page.getByRole('button', { name: 'Load Game' }).click()
  await page.getByRole('button', { name: /Slot 2/ }).click()
  // The game that has just ended could still be read on.
  const question = page.getByRole('dialog', { name: 'Load This Save?' })
  await question.getByRole('button', { name: 'OK' }).click()
  await expect(line(page)).toHaveText(words!)
  expect(await background(page)).toBe(scene)
  // The save was made before this choice, so reading on from it has to lead to the choice again,
  // although the game had already ended.
  await readUntil(page, stay)

  await page.goBack()
  await page.getByRole('button', { name: 'New Game' }).click()
  const starts = '**/session/start'
  // A start that fails has to be told in the place of the story's line, and after a reload the
  // game can still be started.
  await page.route(starts, (route) => route.abort())
  const warning = page.getByRole('dialog', { name: 'New Game' })
  await warning.getByRole('button', { name: 'OK' }).click()
  await expect(line(page)).toHaveText('Failed to start session')
  await page.unroute(starts)
  await page.reload()
  await page.getByRole('button', { name: 'Start Game' }).click()
  await expect(line(page)).toHaveText(/^Narration\s*Kazehama Station/)
  // Opened from the browser's history, such an address would take this game away.
  expect(remembered.filter((address) => /mode|saveId/.test(address))).toEqual([])
})

test('whoever signs in again, or on another phone, goes on with their game', async ({
  page,
  browser,
  baseURL,
}) => {
  const email = 'keeper@example.com'
  const novel = 'projectId=ninth-lighthouse'
  const signInButton = (phone: Page) =>
    phone.getByRole('dialog').getByRole('button', { name: 'Sign in' })
  await signIn(page, email)
  await page.goto(`/pages/galgame/player?${novel}`, { waitUntil: 'networkidle' })
  const choice = page.locator('.choices button').first()
  await readUntil(page, choice)
  const before = await line(page).textContent()
  // Moves the game past a choice, so that the line compared at the end is not simply the opening
  // of a new game.
  await choice.click()
  await expect(line(page)).not.toHaveText(before!)

  // Replaces the stored token with one the service does not know, as if the session had ended
  // elsewhere. The inner quotes keep the value valid JSON. The page finds out only when Save needs
  // the account.
  await page.evaluate(() => (localStorage.accountToken = '"ended elsewhere"'))
  await page.getByRole('button', { name: 'Save', exact: true }).click()
  await signInButton(page).click()
  await fillSignIn(page, email)
  await expect(line(page)).toBeVisible()

  // A new context shares no storage with the first, so it acts as a second phone with nobody
  // signed in.
  const other = await (await browser.newContext({ baseURL })).newPage()
  await other.goto(`/pages/galgame/title?${novel}`)
  await other.getByRole('button', { name: 'New Game' }).click()
  await expect(line(other)).toBeVisible()
  await other.getByRole('button', { name: 'Save', exact: true }).click()
  await signInButton(other).click()
  await fillSignIn(other, email)
  // The guest's new game on this phone has to give way to the one the account already has, at the
  // same line as on the first.
  await expect(line(other)).toHaveText((await line(page).textContent())!)
})

test('a visual novel that is followed, or lives in a world, opens its game', async ({ page }) => {
  // An inert page takes no input, so this picks the one the player can use when several are in the
  // document.
  const shown = page.locator('.page:not([inert])')
  const lighthouse = shown.getByRole('button', { name: 'Ninth Lighthouse' })
  const newGame = page.getByRole('button', { name: 'New Game' })
  await signIn(page, 'fan@example.com')
  await page.goto('/pages/chat/roleDetail?roleId=ninth-lighthouse')
  // Set up before the click and awaited before the next goto, which could otherwise cut the
  // request off.
  const followed = page.waitForResponse('**/role/follow')
  await shown.getByRole('button', { name: '+ Follow' }).first().click()
  await followed
  await page.goto('/pages/chat/main')
  await page.getByRole('tab', { name: 'Follows' }).click()
  await lighthouse.click()
  await expect(newGame).toBeVisible()
  await page.goto('/pages/create/worldPreview?worldId=lantern-coast')
  await lighthouse.click()
  await expect(newGame).toBeVisible()
})

test('what comes late closes and asks nothing where its player is by now', async ({ page }) => {
  await signIn(page, 'mover@example.com')
  await page.goto('/pages/galgame/title?projectId=ninth-lighthouse')
  await page.getByRole('button', { name: 'New Game' }).click()
  const choice = page.locator('.choices button').first()
  await readUntil(page, choice)
  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByRole('button', { name: 'Settings' }).click()
  const confirm = page.getByRole('button', { name: 'Confirm' })
  // The model change is let through only once the settings have been left. Its success then has to
  // show a message without going back a second time, out of the game.
  await page.route('**/model/set', async (route) => {
    await page.goBack()
    await expect(confirm).toHaveCount(0)
    await route.continue()
  })
  await confirm.click()
  await expect(page.getByText('Model switched')).toBeVisible()
  // An unwanted step back cannot be awaited, so it is given half a second to happen before the
  // choice is looked for.
  await page.waitForTimeout(500)
  await expect(choice).toBeVisible()

  let failures = 0
  await page.route('**/galgame/ai/generate', (route) => {
    failures++
    return route.fulfill({ status: 500, json: {} })
  })
  // The choice is sent, and goForward leaves the game while the attempts are still failing. Three
  // requests are expected in all, the first and two repeats.
  await choice.click()
  await page.goForward()
  await expect.poll(() => failures).toBe(3)
  // toHaveCount(0) would pass at once, so a late dialog gets a second to appear before its absence
  // counts.
  await page.waitForTimeout(1000)
  await expect(page.getByRole('dialog')).toHaveCount(0)
})
