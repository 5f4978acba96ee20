/*
 * Builds a small Vite app, serves it, and checks in a real browser how its stack of pages opens,
 * covers, restores and closes them. The build and server last as long as a worker, so its tests
 * share them, while each test gets a fresh browser page. Tests act through `window.pages` or the
 * browser's own history, then read the visible page, the stack of URLs and the log of page hooks.
 * Reading that log with `told` also empties it, so the place of each such call decides which hooks
 * an expectation sees.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { expect, test as base, type Page } from '@playwright/test'
import { build, preview } from 'vite'
import type {} from './pages/main'

/** A small app of its own, so that pages can be put in any order and made to fail. */
const test = base.extend<object, { appUrl: string }>({
  appUrl: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, use) => {
      // Each worker builds into a directory of its own, so parallel workers can't overwrite each
      // other's files.
      const outDir = mkdtempSync(path.join(tmpdir(), 'velmora-pages-'))
      const app = { root: 'e2e/pages', configFile: 'vite.config.ts', logLevel: 'warn' } as const
      await build({ ...app, build: { outDir, emptyOutDir: true } })
      // Port 0 lets the system pick a free port, which is why the address is read from
      // `resolvedUrls`.
      const server = await preview({ ...app, build: { outDir }, preview: { port: 0 } })
      // `use` returns once the worker has no more tests. What follows is the teardown: the server
      // stops before the files it serves are deleted.
      await use(server.resolvedUrls!.local[0]!)
      await server.close()
      rmSync(outDir, { recursive: true })
    },
    { scope: 'worker' },
  ],
  baseURL: ({ appUrl }, use) => use(appUrl),
})

/**
 * Covered pages can stay in the document, marked inert. Without this filter the locators below
 * could match several pages at once and fail.
 */
const shown = (page: Page) => page.locator('.page:not([inert])')
const heading = (page: Page) => shown(page).getByRole('heading')
const note = (page: Page) => shown(page).getByLabel('Note')
const told = (page: Page) => page.evaluate(() => window.told.splice(0))
const stack = (page: Page) => page.evaluate(() => window.pages.pageStack().map(({ url }) => url))

type Navigation = 'navigateTo' | 'redirectTo' | 'reLaunch' | 'switchTab'
/** What the navigation rejected with, if it did. */
const go = (page: Page, how: Navigation, url: string) =>
  page.evaluate(
    ([how, url]) => window.pages[how](url).catch((failure) => failure.errMsg as string),
    [how, url] as const,
  )
/**
 * Unlike `go`, this doesn't catch a rejection, so a failed way back throws in the test. Without a
 * count, `navigateBack` falls back on its own default.
 */
const back = (page: Page, count?: number) =>
  page.evaluate((count) => window.pages.navigateBack(count), count)

const scroller = (page: Page) => shown(page).locator('.scroller')
const scrollTop = (page: Page) => scroller(page).evaluate(({ scrollTop }) => scrollTop)

test('one route open twice is two pages, and what lies below stays as it was left', async ({
  page,
}) => {
  await page.goto('/home')
  await go(page, 'navigateTo', '/note?text=100%2525')
  // The query must be decoded exactly once: `100%2525` becomes `100%25`. Decoding it twice would
  // show `100%`.
  await expect(shown(page).getByText('100%25', { exact: true })).toBeVisible()
  await note(page).fill('first')
  await scroller(page).evaluate((scroller) => (scroller.scrollTop = 1234))
  // Drops the hooks logged so far, so that the next reading starts with the second note.
  await told(page)

  await go(page, 'navigateTo', '/note?text=two')
  await expect(note(page)).toHaveValue('')
  await expect(heading(page)).toHaveText('/note?text=two')
  // The order matters: the covered page hides before the new one loads, and ready comes last.
  expect(await told(page)).toEqual([
    'hide /note?text=100%2525',
    'load /note?text=two',
    'show /note?text=two',
    'ready /note?text=two',
  ])

  await page.goBack()
  await expect(note(page)).toHaveValue('first')
  expect(await scrollTop(page)).toBe(1234)
  // Going back unloads the upper page before the lower one shows. The lower page has no load hook
  // here, because it was never closed.
  expect(await told(page)).toEqual(['unload /note?text=two', 'show /note?text=100%2525'])

  await page.goForward()
  await expect(heading(page)).toHaveText('/note?text=two')
  expect(await stack(page)).toEqual(['/home', '/note?text=100%2525', '/note?text=two'])
})

test('a link leads to a page on top, or to the tab that it names', async ({ page }) => {
  await page.goto('/home')
  const follow = (link: string) => page.evaluate((link) => window.pages.followLink(link), link)
  await follow('/note?text=linked')
  expect(await stack(page)).toEqual(['/home', '/note?text=linked'])
  // As a URL, `//note` would name a host. Here it has to lead to the page `/note`.
  await follow('//note?text=strokes')
  await expect(page).toHaveURL('/note?text=strokes')
  await follow('/other?from=note')
  // `/other` is a tab, so following a link to it leaves that page alone on the stack instead of
  // adding a third one.
  expect(await stack(page)).toEqual(['/other?from=note'])
})

test('after a reload the top page stands and those below come when they show', async ({ page }) => {
  await page.goto('/home')
  await go(page, 'navigateTo', '/note?text=one')
  await go(page, 'navigateTo', '/note?text=two')
  await page.reload()
  await expect(heading(page)).toHaveText('/note?text=two')
  // The reload runs the app's start again with an empty log, so these three hooks show that the
  // pages below weren't loaded along with the top one.
  expect(await told(page)).toEqual(
    ['load', 'show', 'ready'].map((hook) => `${hook} /note?text=two`),
  )
  expect(await stack(page)).toEqual(['/home', '/note?text=one', '/note?text=two'])
  await back(page)
  await expect(heading(page)).toHaveText('/note?text=one')
  await page.goBack()
  await expect(heading(page)).toHaveText('/home')
  await expect(page).toHaveTitle('/home')
})

test('tab pages stay alive, all others close when a tab is shown', async ({ page }) => {
  await page.goto('/home')
  await note(page).fill('kept')
  await go(page, 'navigateTo', '/note?text=one')
  await go(page, 'navigateTo', '/note?text=two')
  await go(page, 'switchTab', '/other')
  await expect(heading(page)).toHaveText('/other')
  await expect(page).toHaveURL('/other')
  // Four pages were opened, and the two notes are gone. Only the tabs `/home` and `/other` remain,
  // one of them covered.
  await expect(page.locator('.page')).toHaveCount(2)
  await go(page, 'switchTab', '/home')
  await expect(note(page)).toHaveValue('kept')

  // Unlike `switchTab`, `reLaunch` spares no tab page: `/home` comes up anew with an empty note,
  // and `/other` is closed.
  await go(page, 'reLaunch', '/home')
  await expect(note(page)).toHaveValue('')
  await expect(page.locator('.page')).toHaveCount(1)
})

test('a page may refuse to be left', async ({ page }) => {
  await page.goto('/home')
  await go(page, 'navigateTo', '/note?text=one')
  await shown(page).getByLabel('Keep open').check()
  await page.goBack()
  // A refused `navigateBack` must not reject, or this line would throw.
  await back(page)
  await expect(heading(page)).toHaveText('/note?text=one')
  // The browser had already moved in its history when the page refused, so the address has to be
  // put back as well.
  await expect(page).toHaveURL('/note?text=one')
  await shown(page).getByLabel('Keep open').uncheck()
  await back(page)
  await expect(heading(page)).toHaveText('/home')
})

test('navigations that are asked for at once happen one after another', async ({ page }) => {
  await page.goto('/home')
  await page.evaluate(async () => {
    const { navigateTo, navigateBack, redirectTo } = window.pages
    // None of the calls waits for the one before, so all five are pending together.
    await Promise.all([
      navigateTo('/note?text=1'),
      navigateTo('/note?text=2'),
      navigateBack(),
      navigateTo('/note?text=3'),
      redirectTo('/note?text=4'),
    ])
  })
  // In turn the notes above `/home` are 1, then 1 and 2, 1 again after going back, 1 and 3, and
  // finally 1 and 4, as the redirect replaces only the top.
  expect(await stack(page)).toEqual(['/home', '/note?text=1', '/note?text=4'])
  await page.goBack()
  await expect(heading(page)).toHaveText('/note?text=1')
})

for (const lost of ['code', 'styles'])
  test(`a page whose ${lost} can't be loaded says so in its frame, and comes when it can`, async ({
    page,
  }) => {
    const file = lost === 'code' ? '**/LatePage*.js' : '**/*.css'
    await page.goto('/home')
    // Set only after `/home` has loaded, so that just the requests for the late page fail.
    await page.route(file, (route) => route.abort())
    await go(page, 'navigateTo', '/late')
    const retry = shown(page).getByRole('button', { name: 'Try again' })
    await retry.click()
    // The button is there again after the click, so a second failure is told like the first.
    await expect(retry).toBeVisible()
    await page.unroute(file)
    await retry.click()
    // Waiting for the colour covers both rounds: the heading needs the code, and its colour needs
    // the styles.
    await expect(heading(page)).toHaveCSS('color', 'rgb(1, 2, 3)')
    await back(page)
    await expect(heading(page)).toHaveText('/home')
  })

test('a page that only a newer build still has opens in that one', async ({ page }) => {
  await page.goto('/home')
  // Only the first request gets the 404. Later ones reach the server, so the page can open after
  // the app has loaded again.
  await page.route('**/LatePage*.js', (route) => route.fulfill({ status: 404 }), { times: 1 })
  // The start page now names another script than the running app has, which is how a newer build
  // shows itself.
  await page.route('/', (route) => route.fulfill({ body: '<script src="/newer.js"></script>' }))
  // `void` drops the promise, so `evaluate` returns at once. Loading a new document would destroy
  // the context it would otherwise be waiting in.
  await page.evaluate(() => void window.pages.navigateTo('/late'))
  await expect(page).toHaveURL('/late')
  await expect(heading(page)).toHaveCSS('color', 'rgb(1, 2, 3)')
  await page.goBack()
  await expect(heading(page)).toHaveText('/home')
})

test('a slow page opens with its frame, and does not follow a user who went back', async ({
  page,
}) => {
  await page.goto('/home')
  // Replaced by the real resolver once the request is caught. The test calls it to let the code
  // through.
  let answer = () => {}
  await page.route('**/LatePage*.js', async (route) => {
    await new Promise<void>((resolve) => (answer = resolve))
    await route.continue()
  })
  // This returns while the code is still held back, so the navigation counts as done as soon as
  // the frame stands.
  await go(page, 'navigateTo', '/late')
  await expect(shown(page)).toHaveText('Coming')
  await page.goBack()
  await expect(heading(page)).toHaveText('/home')
  answer()
  // That nothing happens can't be polled for, so the late code gets a fixed time to do harm.
  await page.waitForTimeout(100)
  await expect(heading(page)).toHaveText('/home')
})

test('a double tap on the way back leaves one page', async ({ page }) => {
  await page.goto('/home')
  await go(page, 'navigateTo', '/note?text=one')
  await go(page, 'navigateTo', '/note?text=two')
  // The page below has a Back button too, so the second click could close that one as well.
  await shown(page).getByRole('button', { name: 'Back' }).click({ clickCount: 2, delay: 50 })
  await expect(heading(page)).toHaveText('/note?text=one')
  await page.waitForTimeout(400)
  await shown(page).getByRole('button', { name: 'Back' }).click()
  await expect(heading(page)).toHaveText('/home')
})

test('what cannot be opened says so', async ({ page }) => {
  // An unknown address falls back to `/home` instead of showing an error.
  await page.goto('/nowhere?text=1')
  await expect(page).toHaveURL('/home')
  expect(await go(page, 'navigateTo', '/nowhere')).toBe('navigateTo:fail /nowhere is not a page')
  expect(await go(page, 'navigateTo', '/other')).toBe('navigateTo:fail /other is a tab page')
  expect(await go(page, 'switchTab', '/note')).toBe('switchTab:fail /note is no tab page')
  await expect(back(page)).rejects.toThrow('navigateBack:fail there is no page below')
})

test('each page scrolls by itself and frames what is fixed in it', async ({ page }) => {
  await page.setViewportSize({ width: 1000, height: 600 })
  await page.goto('/home')
  const foot = shown(page).getByText('Foot')
  const before = await foot.boundingBox()
  // The foot is centred in the window: (1000 - 480) / 2 = 260.
  expect(before).toMatchObject({ x: 260, width: 480 })
  await note(page).focus()
  await scroller(page).hover()
  // Far more than the page is long, so it stops at the end. The foot must not move with it.
  await page.mouse.wheel(0, 100_000)
  await expect.poll(() => scrollTop(page)).toBeGreaterThan(800)
  expect(await foot.boundingBox()).toEqual(before)
  await go(page, 'navigateTo', '/note')
  expect(await scrollTop(page)).toBe(0)
  await expect(shown(page)).toBeFocused()
})

test('at a desk, keys scroll a page, also after a click in it or beside it', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.goto('/home')
  await expect(shown(page)).toBeFocused()
  await page.keyboard.press('End')
  await expect.poll(() => scrollTop(page)).toBeGreaterThan(800)
  await page.mouse.click(640, 400)
  await page.keyboard.press('Home')
  await expect.poll(() => scrollTop(page)).toBe(0)
  // With a window 1280 wide, 640 is the middle of the page, while 100 lies well to the left of it.
  await page.mouse.click(100, 400)
  // Tab goes on from where the focus was lost.
  await page.keyboard.press('Shift')
  // The focus really is on the body here, so the next key has to reach the scroller from outside
  // the page.
  await expect(page.locator('body')).toBeFocused()
  await page.keyboard.press('Space')
  await expect.poll(() => scrollTop(page)).toBeGreaterThan(0)

  // Also where a button has gone with the focus.
  await shown(page).getByRole('button', { name: 'Got it' }).press('Enter')
  await page.keyboard.press('End')
  await expect.poll(() => scrollTop(page)).toBeGreaterThan(800)
  await page.keyboard.press('Tab')
  await expect(note(page)).toBeFocused()
})

test('the focus follows to each page, and back to where it was but for text fields', async ({
  page,
}) => {
  await page.goto('/home')
  await expect(shown(page)).toBeFocused()
  const box = shown(page).getByLabel('Keep open')
  // Each pair holds what is focused before leaving and what should be focused after the return.
  // The checkbox gets the focus back, but for the text field the page itself takes it.
  for (const [left, place] of [
    [box, box],
    [note(page), shown(page)],
  ] as const) {
    await left.focus()
    await go(page, 'navigateTo', '/note')
    await expect(shown(page)).toBeFocused()
    await back(page)
    await expect(place).toBeFocused()
  }
})
