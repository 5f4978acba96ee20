/*
 * Checks where the app starts and what it shows if it can't. What is stored in the browser decides
 * on the first tab, and the start may leave no entry of its own in the history. Routes that abort
 * or never answer stand for a tab whose code fails or hangs, and a deleted string method makes the
 * browser look too old.
 */
import { expect, test } from './velmora'

const starts = [
  { who: 'a guest', hasLogin: false, accountId: '', tab: '/pages/square/main' },
  { who: 'a user', hasLogin: true, accountId: '7', tab: '/pages/chat/main' },
  { who: 'a half stored session', hasLogin: true, accountId: '', tab: '/pages/square/main' },
]
for (const { who, hasLogin, accountId, tab } of starts)
  test(`${who} starts at ${tab}, from where going back leaves the app`, async ({ page }) => {
    await page.addInitScript(
      (kept) => {
        // Runs before the scripts of the page, and stores values as JSON: the account 7 is kept
        // with its quotes.
        for (const [key, value] of Object.entries(kept))
          localStorage.setItem(key, JSON.stringify(value))
      },
      { app_data: { hasLogin }, accountId },
    )
    // The service would tell at once that it knows no such session.
    await page.route('**/api/**', (route) => route.abort())
    await page.goto('/ja')
    await expect(page).toHaveURL(tab)
    // One step back must leave the app, so the redirect from the first address has to replace its
    // entry instead of adding one.
    await page.goBack()
    await expect(page).toHaveURL('about:blank')
  })

test('a first tab that cannot be loaded is tried again, then offered', async ({ page }) => {
  let tries = 0
  await page.route('**/DiscoverTab*.js', (route) => {
    tries++
    return route.abort()
  })
  await page.goto('/')
  await page.getByRole('button', { name: 'Try again' }).waitFor()
  // One try for the visit and at least one that the app makes by itself before it shows the
  // button.
  expect(tries).toBeGreaterThanOrEqual(2)
  await page.unroute('**/DiscoverTab*.js')
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page).toHaveURL('/pages/square/main')
})

test('a first tab that hangs is offered after a minute', async ({ page }) => {
  // Has to come before the visit, so that the page sets its timers on the clock that is moved
  // later.
  await page.clock.install()
  // A handler that does nothing leaves the request open: no answer and no error.
  await page.route('**/DiscoverTab*.js', () => {})
  await page.goto('/')
  await page.waitForTimeout(1000)
  await page.clock.fastForward('01:00')
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
})

const languages = {
  en: 'too old',
  ja: 'ブラウザ',
  ko: '브라우저',
  'zh-CN': '浏览器',
  'zh-TW': '瀏覽器',
}
for (const [locale, word] of Object.entries(languages))
  test.describe(() => {
    test.use({ locale })
    test(`a browser that is too old is told so in ${locale}, and no other`, async ({ page }) => {
      await page.goto('/')
      await expect(page.getByRole('navigation')).toBeVisible()
      const notice = page.locator('body > p')
      await expect(notice).toHaveCount(0)
      // Takes effect with the next load only, so the first one shows that a current browser gets
      // no notice.
      await page.addInitScript(() => Reflect.deleteProperty(String.prototype, 'isWellFormed'))
      await page.reload()
      await expect(notice).toContainText(word)
    })
  })
