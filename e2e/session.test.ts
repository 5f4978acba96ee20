/*
 * Follows a session through its life: signing in by code or by a phone shell's identity, surviving
 * a reload, being shared between tabs, ending by choice or by refusal, and what stays in the
 * browser afterwards. The tests work on `localStorage` directly, to see what a restart would find
 * or to plant a token the service refuses. Races are staged by holding an answer or a script in a
 * route handler until the test releases it. Waits for a response are created before the step that
 * causes it, as a response that has already passed isn't reported again.
 */
import { askToSignIn, signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const openProfile = (page: Page) => page.getByRole('button', { name: 'Profile' }).click()

test('a code signs in, a restart keeps the session, and signing out leaves nothing behind', async ({
  page,
}) => {
  await signIn(page, 'iris@example.com')
  // A reload empties the page's memory, so the session has to come back from what the browser
  // stored.
  await page.reload()
  await openProfile(page)
  await expect(page.getByText('UID')).toBeVisible()

  await page.getByRole('button', { name: 'Sign out' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByText('UID')).toBeHidden()
  const stored = await page.evaluate(() => JSON.stringify({ ...localStorage }))
  // The stored items are joined into one JSON text. `accountToken` followed by a quote matches the
  // key itself, so the item must be gone, not merely emptied.
  expect(stored).not.toMatch(/iris@example\.com|accountToken"/)
})

test('signing out takes effect at once without a network, and with one ends every copy of the session', async ({
  page,
  context,
  browser,
}) => {
  const signOut = async () => {
    await page.getByRole('button', { name: 'Sign out' }).click()
    await page.getByRole('button', { name: 'Confirm' }).click()
    await expect(page.getByText('UID')).toBeHidden()
  }
  await signIn(page, 'mint@example.com')
  await openProfile(page)
  await expect(page.getByText('UID')).toBeVisible()
  // The copy carries cookies and `localStorage` into a separate browser context. It holds the same
  // session but hears nothing of what the first context does.
  const copied = await context.storageState()
  const copy = await (await browser.newContext({ storageState: copied })).newPage()
  await copy.goto(new URL('/pages/mine/main', page.url()).href)
  await expect(copy.getByText('UID')).toBeVisible()
  // The wait is listed first so that it is listening before the tap. The copy is reloaded only
  // after the service has answered, else it might still find its session valid.
  await Promise.all([page.waitForResponse('**/logout'), signOut()])
  await copy.reload()
  await expect(copy.getByText('Your session has expired.')).toBeVisible()

  await signIn(page, 'mint@example.com')
  await openProfile(page)
  await expect(page.getByText('UID')).toBeVisible()
  await context.setOffline(true)
  // Signing out has to show its effect before this failure is awaited. Once the request is known
  // to have failed, the missing “Network error” means something; checked earlier, it would prove
  // nothing.
  const lost = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/logout'))
  await signOut()
  await lost
  await expect(page.getByText('Network error')).toBeHidden()
})

test('signing in and out counts in every tab of the browser', async ({ page, context }) => {
  // Both tabs belong to one context and share its storage. The other one isn't reloaded in this
  // test, so it has to notice both changes by itself.
  const other = await context.newPage()
  await other.goto('/pages/mine/main')
  await page.bringToFront()
  await signIn(page, 'ivy@example.com')
  await expect(other.getByText('UID')).toBeVisible()
  await openProfile(page)
  await page.getByRole('button', { name: 'Sign out' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(other.getByText('UID')).toBeHidden()
})

test('signing in over the session of somebody else ends it, with all that they leave', async ({
  page,
}) => {
  await signIn(page, 'iris@example.com')
  // Stands for something the first user leaves behind. The second sign-in follows without signing
  // out, and an item that has been removed reads as undefined.
  await page.evaluate(() => (localStorage.searchHistory = '[{"text":"theirs"}]'))
  await signIn(page, 'ivy@example.com')
  expect(await page.evaluate(() => localStorage.searchHistory)).toBeUndefined()
})

test('a blocked account gets its notice and goes on as a guest', async ({ page }) => {
  await askToSignIn(page, 'blocked@example.com')
  await expect(page.getByText("Your account can't sign in right now")).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()
  await expect(page).toHaveURL(/pages\/chat\/main/)
  expect(await page.evaluate(() => localStorage.trialPopupInfo)).toBeUndefined()
})

test('who had a code that wrong guesses have ended gets another at once', async ({ page }) => {
  const email = 'guessed@example.com'
  await page.goto('/pages/login/verify-login')
  await page.getByLabel('Email').fill(email)
  await page.getByRole('button', { name: 'Get Code' }).click()
  await expect(page.getByText('Code sent')).toBeVisible()
  await page.getByRole('checkbox').check()
  const enter = async (code: string) => {
    await page.getByLabel('Code', { exact: true }).fill(code)
    await page.getByLabel('Code', { exact: true }).press('Enter')
  }
  // Five wrong guesses use the code up. Each opens a dialog that has to be closed and gone before
  // the next, or it would still cover the field.
  for (let guesses = 0; guesses < 5; guesses++) {
    await enter('wrong')
    const close = page.getByRole('button', { name: 'Confirm' })
    await close.click()
    await expect(close).toBeHidden()
  }
  const sent = page.waitForResponse('**/sendEmailCode')
  await page.getByRole('button', { name: 'Resend' }).click()
  // The outbox is read only after the service has answered, since until then it may hold nothing
  // but the code that was used up.
  await sent
  const [{ code }] = await (await page.request.get(`/dev/outbox?email=${email}`)).json()
  await enter(code)
  await expect(page).toHaveURL(/pages\/chat\/main/)
})

test('a session that has ended elsewhere ends here with one notice', async ({ page }) => {
  await signIn(page, 'basil@example.com')
  await openProfile(page)
  await expect(page.getByText('UID')).toBeVisible()
  // Every request for the user record is refused alike for the rest of the test. However often the
  // page asks, one notice is all it may show.
  await page.route('**/userInfo*', (route) =>
    route.fulfill({ status: 401, json: { error: 'Your session has ended.' } }),
  )
  await page.reload()
  await expect(page.getByText('Your session has ended.')).toHaveCount(1)
  await page.getByRole('dialog').getByRole('button', { name: 'Sign in' }).click()
  await expect(page).toHaveURL(/verify-login/)
})

test('whoever comes back after their session has ended learns so at the start', async ({
  page,
}) => {
  await signIn(page, 'sorrel@example.com')
  // Set now, it could be overwritten by an answer under way.
  await page.addInitScript(() => (localStorage.accountToken = '"ended long ago"'))
  const refused = page.waitForResponse((response) => response.status() === 401)
  // Else a late answer finds the Chat tab open.
  await page.route('**/ChatTab*.js', async (route) => {
    // The order is thus fixed: the refusal arrives first, then the code of the Chat tab, and the
    // app has to end up on the other tab with its question open.
    await refused
    await route.continue()
  })
  await page.goto('/')
  await expect(page).toHaveURL(/square\/main/)
  const question = page.getByRole('dialog', { name: "You're not signed in yet" })
  await question.getByRole('button', { name: 'Sign in' }).click()
  await expect(page).toHaveURL(/verify-login/)
})

test('a session that has ended is told once in a chat, and the typed text stays', async ({
  page,
}) => {
  await signIn(page, 'thyme@example.com')
  // An answer under way would bring the token back.
  await page.goto('/pages/chat/chat?roleId=bai-fox', { waitUntil: 'networkidle' })
  await expect(page.locator('.item.ai-html')).toHaveCount(1)
  // Writing to storage fires no storage event in the tab that does it, so the open chat isn't told
  // of the change that way.
  await page.evaluate(() => (localStorage.accountToken = '"ended elsewhere"'))
  const composer = page.getByPlaceholder('Type a message...')
  await composer.fill('Are you still there?')
  await page.getByRole('button', { name: 'Send' }).click()
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
  // A check for no dialog passes at once, so a second one that comes a little late would slip by
  // without this pause.
  await page.waitForTimeout(1000)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(composer).toHaveValue('Are you still there?')
  // The role's opening is still the single item. The refused message must not stay in the chat, as
  // its text is back in the field.
  await expect(page.locator('.item')).toHaveCount(1)
})

test('language and theme change the open app at once and survive a restart', async ({ page }) => {
  await signIn(page, 'sage@example.com')
  await openProfile(page)
  await page.getByText('Settings').click()
  await page.getByText('日本語').click()
  await page.getByText(/^Midnight/).click()
  // The theme changes on the tap, before anything is saved. The reload further down shows that
  // saving has kept it.
  await expect(page.locator('html')).toHaveAttribute('data-theme', 'midnight')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByRole('button', { name: 'マイ', exact: true })).toBeVisible()
  await page.reload()
  await expect(page.locator('html')).toHaveAttribute('data-theme', 'midnight')
  await expect(page.locator('html')).toHaveAttribute('lang', 'ja')
})

test('a saved theme stays when the user leaves before the account has answered', async ({
  page,
}) => {
  await signIn(page, 'rue@example.com')
  await openProfile(page)
  await page.getByText('Settings').click()
  // This handler neither passes the request on nor answers it, so saving is still pending when the
  // user goes back. Leaving the settings must not bring the old theme back.
  await page.route('**/changeUserInfo', () => {})
  await page.getByText('Light', { exact: true }).click()
  await page.getByRole('button', { name: 'Save' }).click()
  await page.goBack()
  await expect(page.getByText('UID')).toBeVisible()
  await expect(page.locator('html')).toHaveAttribute('data-theme', 'light')
})

test('the identity that a phone shell brings signs in; a browser has none', async ({ page }) => {
  const google = page.getByRole('button', { name: 'Sign in with Google' })
  await page.goto('/pages/login/verify-login')
  await page.getByRole('checkbox').check()
  await google.click()
  await expect(page.getByText('Sign in with Google is not available')).toBeVisible()

  const identity = { provider: 'google', sub: '7', email: 'sol@example.com', emailVerified: true }
  const { token } = await (await page.request.post('/dev/identity', { data: identity })).json()
  // The function is sent to the page as text and can't see the test's variables, so the token is
  // handed over as an argument. It takes effect with the next document, hence the reload, after
  // which the box has to be ticked again.
  await page.addInitScript((idToken) => {
    const signIn = async () => ({ idToken, displayName: 'Sol' })
    globalThis.velmoraPlugins = { 'VX-SignIn': { providers: ['google'], signIn } }
  }, token)
  await page.reload()
  await page.getByRole('checkbox').check()
  await google.click()
  await expect(page).toHaveURL(/pages\/chat\/main/)
  await openProfile(page)
  await expect(page.getByRole('heading', { name: 'Sol' })).toBeVisible()
})

test('a user record that arrives after signing out is dropped', async ({ page }) => {
  await signIn(page, 'late@example.com')
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/userInfo*', async (route) => {
    // The real answer is fetched while the session is still valid, so it does contain the user's
    // data. It is handed to the page only after signing out, when it must no longer be stored or
    // shown.
    const answer = await route.fetch()
    await held
    await route.fulfill({ response: answer })
  })
  await openProfile(page)
  await page.getByRole('button', { name: 'Sign out' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  const answered = page.waitForResponse('**/userInfo*')
  release()
  await answered
  await expect(page.getByText('UID')).toBeHidden()
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('late@')
})

test('who leaves the sign-in page before the answer is signed in where they are', async ({
  page,
}) => {
  await page.goto('/pages/square/main')
  await page.getByRole('button', { name: 'Profile' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Sign in' }).click()
  await page.getByLabel('Email').fill('hasty@example.com')
  await page.getByRole('button', { name: 'Get Code' }).click()
  await expect(page.getByText('Code sent')).toBeVisible()
  const [{ code }] = await (await page.request.get('/dev/outbox?email=hasty@example.com')).json()
  await page.getByLabel('Code', { exact: true }).fill(code)
  await page.getByRole('checkbox').check()
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/emailLogin', async (route) => {
    const answer = await route.fetch()
    // The service has signed the user in by now, but the page doesn't know it until `release` is
    // called.
    await held
    await route.fulfill({ response: answer })
  })
  await page.getByRole('button', { name: 'Sign in', exact: true }).click()
  // Gives the tap time to send its request before the page is left.
  await page.waitForTimeout(400)
  await page.goBack()
  await expect(page).toHaveURL(/pages\/mine\/main/)
  release()
  await expect(page.getByText('UID')).toBeVisible()
  // The address was the same before the release. Checking it again once the user is signed in
  // shows that the late answer moved them nowhere.
  await expect(page).toHaveURL(/pages\/mine\/main/)
})
