/*
 * Walks through the shop and the daily check-in as a user does, with the phone's billing plugins
 * replaced by fakes. The fakes share one list of held payments in localStorage: paying adds to it
 * and finishing takes away, so an empty list shows that the app has closed what it sold. usePhone
 * has to come before the page is opened, because its script runs only in documents loaded
 * afterwards. Without it, the page is an ordinary browser that has no plugins.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

type Phone = 'android' | 'ios'

/** The app as in a phone's shell, with a store that keeps what isn't finished. */
function usePhone(page: Page, platform: Phone) {
  // Playwright sends this function to the page as text, so it can use nothing from outside except
  // the platform passed as its argument. It runs anew in each document before the page's own
  // scripts, which is why payments live in localStorage and not in a variable.
  return page.addInitScript((platform) => {
    let known = {}
    // The page may assign its settings as usual, but each read lays these two keys over them. They
    // are spread last, so a platform or address that the page sets itself has no effect.
    Object.defineProperty(window, 'velmoraSettings', {
      get: () => ({ ...known, APP_PLATFORM: platform, APP_API_BASE: `${location.origin}/api` }),
      set: (settings) => (known = settings),
    })
    type Payment = { productId: string; token: string; original: string; purchaseState: number }
    const read = (): Payment[] => JSON.parse(localStorage.getItem('store') ?? '[]')
    const write = (held: Payment[]) => localStorage.setItem('store', JSON.stringify(held))
    // The state is held twice, as a field and inside the JSON text of original, so whoever changes
    // one has to change the other. The random token lets finish remove a single payment even if
    // the same product was bought twice.
    const pay = (productId: string, obfuscatedAccountId?: string) => {
      const token = `local-ok ${Math.random()}`
      const purchaseState = localStorage.getItem('paysLater') ? 2 : 1
      const original = JSON.stringify({ productId, obfuscatedAccountId, purchaseState })
      const payment = { productId, token, original, purchaseState, signature: 'signed' }
      write([...read(), payment])
      return payment
    }
    const finish = (token: string) => write(read().filter((one) => one.token !== token))
    // The token doubles as transaction identifier, so finishTransaction gets back the very value
    // that finish compares. Nothing is removed if no payment has it.
    const asApple = ({ productId, token }: Payment) => ({
      productid: productId,
      transactionIdentifier: token,
      transactionReceipt: token,
    })
    type Told = (answer: object) => void
    const google = {
      doInit: (_: object, told: Told) => told({ code: 200 }),
      doQuerySku: (_: object, told: Told) => told({ code: 200, list: [] }),
      doPay: (order: { productId: string; obfuscatedAccountId: string }, told: Told) =>
        told({ code: 200, data: [pay(order.productId, order.obfuscatedAccountId)] }),
      doConsume({ purchaseToken }: { purchaseToken: string }, told: Told) {
        finish(purchaseToken)
        told({ code: 200 })
      },
      doQueryPurchases: (_: string, told: Told) => told({ purchasesList: read() }),
    }
    const apple = {
      requestProducts: async () => [],
      requestPayment: async (productId: string) => asApple(pay(productId)),
      finishTransaction: async (token: string) => finish(token),
      unfinishedTransactions: async () => read().map(asApple),
    }
    // Both plugins exist on either platform, so the app can't tell the platform by which of them
    // is there.
    globalThis.velmoraPlugins = { 'VX-GoogleBilling': google, 'VX-AppleIAP': apple }
  }, platform)
}

async function choose(page: Page, tab: string, plan: string) {
  await page.goto('/pages/mine/vippay')
  await page.getByRole('tab', { name: tab }).click()
  await page.getByRole('radio', { name: plan }).check()
  // The pattern asks for a dollar sign, so the click waits until the button shows a price.
  await page.getByRole('button', { name: /^Pay Now (US)?\$/ }).click()
}

async function buy(page: Page, tab: string, plan: string) {
  await choose(page, tab, plan)
  await expect(page.getByText('Payment Successful')).toBeVisible()
}

for (const platform of ['android', 'ios'] as const)
  test(`on ${platform}, what is bought is there at once`, async ({ page }) => {
    await usePhone(page, platform)
    await signIn(page, `buyer-${platform}@example.com`)
    await buy(page, 'Credits', '63,000')
    await expect(page.getByText('63000 Points')).toBeVisible()
    await buy(page, 'Unlimited Pass', '3-Day')
    // The cheapest month stands first, and isn't the first of the price list.
    await buy(page, 'Membership', 'Annual Pass')
    await expect(page.getByText('US$ 117')).toBeVisible()

    // The 200 credits of a new account, 63,000 and 840,000 make 903,200. The sum is wrong if
    // either grant is missing or comes twice.
    await page.goto('/pages/mine/vippay')
    await page.getByRole('tab', { name: 'Credits' }).click()
    await page.getByRole('button', { name: '903,200' }).click()
    await expect(page.getByText('+63000', { exact: true })).toBeVisible()
    await expect(page.getByText('+840000', { exact: true })).toBeVisible()

    await page.goto('/pages/chat/chat?roleId=bai-fox')
    await page.getByRole('button', { name: 'Chat menu' }).click()
    await expect(page.getByText('903,200')).toBeVisible()
    // An emptied list is '[]'. A store never written to would give null, so this also shows that
    // payments went through it.
    expect(await page.evaluate(() => localStorage.getItem('store'))).toBe('[]')
  })

test('what is paid for later comes while the app is open', async ({ page }) => {
  await usePhone(page, 'android')
  await signIn(page, 'later@example.com')
  // Storage belongs to the site, so this has to wait until signIn has opened a page of it. From
  // here on, pay gives the state 2 instead of 1.
  await page.evaluate(() => localStorage.setItem('paysLater', 'yes'))
  /** Only then does the app ask about this payment again. */
  const heardThatItWaits = () =>
    page.waitForEvent('console', (message) => message.text().startsWith('A payment still waits'))
  // Listening starts before the purchase, as a message logged earlier than that would be missed.
  const heard = heardThatItWaits()
  await choose(page, 'Credits', '63,000')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await heard
  await Promise.all([heardThatItWaits(), page.goto('/pages/mine/vippay')])
  await page.getByRole('tab', { name: 'Credits' }).click()
  await expect(page.getByText('Payment in progress')).toBeVisible()

  await page.evaluate(() => {
    // The backslashes are optional in the pattern, so it finds both the plain field and the
    // escaped one inside original. With a single group, '$11' means that group followed by the
    // digit 1: purchaseState":2 becomes purchaseState":1.
    const paid = localStorage.getItem('store')!.replace(/(purchaseState\\*":)2/g, '$11')
    localStorage.setItem('store', paid)
    // A change of localStorage raises no event in the document that makes it, so this event stands
    // for the user's return to the app.
    document.dispatchEvent(new Event('visibilitychange'))
  })
  await expect(page.getByRole('button', { name: '63,200' })).toBeVisible()
  await expect(page.getByText('Payment in progress')).toBeHidden()
})

test('a browser says where plans are sold', async ({ page }) => {
  await signIn(page, 'browser@example.com')
  await page.goto('/pages/mine/vippay')
  await page.getByRole('button', { name: /^Pay Now/ }).click()
  await expect(page.getByText('Please use in-app purchase to pay')).toBeVisible()
})

test('a new user checks in and claims a task, and nobody reminds them again', async ({ page }) => {
  // A registered handler acts by itself as soon as its button shows. This test has to meet the
  // welcome and the reminder on its own, so the handlers go first.
  for (const name of ['Start Chatting', 'Maybe later'])
    await page.removeLocatorHandler(page.getByRole('button', { name }))
  await signIn(page, 'early@example.com')
  await page.getByRole('button', { name: 'Start Chatting' }).click()
  await page.goto('/pages/chat/main')
  await expect(page.getByRole('button', { name: 'Open Chest' })).toBeVisible()
  // The reminder leaves the way into the app free.
  await page.getByRole('button', { name: 'Visit Discover' }).click({ trial: true })
  // Looking at the points is a task, once the service has heard of it.
  const heard = page.waitForResponse('**/checkin/taskProgress')
  await Promise.all([heard, page.goto('/pages/mine/numRecord')])
  await expect(page.getByText('Total Income')).toBeVisible()

  await page.goto('/pages/mine/checkin')
  await page.getByRole('button', { name: 'Check In & Open!' }).click()
  // This returns only when the pointer has left the page, so it's also the wait for the reel to
  // end.
  const shown = await page.getByText('▼').evaluate(whereReelStops)
  const won = await page.locator('dialog strong.amount').textContent()
  expect(shown).toContain(won!)
  await page.getByRole('button', { name: /let's chat/ }).click()
  await page.getByRole('button', { name: 'Claim', exact: true }).click()
  await expect(page.getByText(/Reward claimed/)).toBeVisible()

  await page.goto('/pages/mine/numRecord')
  await expect(page.getByText(won!, { exact: true })).toBeVisible()
  await expect(page.getByText('+20', { exact: true })).toBeVisible()
  // With the remembered date gone, the reminder can't stay away just because of it.
  await page.evaluate(() => localStorage.removeItem('checkin_remind_date'))
  await page.goto('/pages/chat/main')
  // A button that hasn't come yet counts as hidden, so the check below would pass too early
  // without this pause.
  await page.waitForTimeout(2000)
  await expect(page.getByRole('button', { name: 'Open Chest' })).toBeHidden()
})

test('free chats run out in a chat, which leads to the check-in', async ({ page }) => {
  await signIn(page, 'thrifty@example.com')
  const accountId = await page.evaluate(() => JSON.parse(localStorage.getItem('accountId')!))
  // With one chat left, the first message uses up the quota and the second meets the limit.
  await page.request.post('/dev/freeChats', { data: { accountId, left: 1 } })
  await page.goto('/pages/chat/chat?roleId=bai-fox')
  const say = async (text: string) => {
    await page.getByPlaceholder('Type a message...').fill(text)
    await page.getByRole('button', { name: 'Send' }).click()
  }
  await say('Is this the last one?')
  await expect(page.getByRole('status').getByText('Free quota used up')).toBeVisible({
    timeout: 30_000,
  })
  await say('And this?')
  await page.getByRole('button', { name: 'Go to daily check-in' }).click()
  await expect(page).toHaveURL(/pages\/mine\/checkin/)
  await expect(page.getByRole('button', { name: 'Check In & Open!' })).toBeVisible()
})

/** Runs in the page: the tile below the pointer when the reel makes room for what was won. */
async function whereReelStops(pointer: Element): Promise<string> {
  const { left, width } = pointer.getBoundingClientRect()
  const middle = left + width / 2
  let shown = ''
  // Each frame overwrites the result, so what remains is the last tile seen below the pointer
  // before it was removed. If two tiles touch in the middle, the later one counts.
  while (pointer.isConnected) {
    for (const tile of document.querySelectorAll('dialog ol li')) {
      const { left, right } = tile.getBoundingClientRect()
      if (left <= middle && middle <= right) shown = tile.textContent
    }
    // Gives the page a frame to move the reel. Without it, the loop would block the page and never
    // end.
    await new Promise(requestAnimationFrame)
  }
  return shown
}
