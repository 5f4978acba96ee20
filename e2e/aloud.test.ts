/*
 * Checks what a screen reader would announce in the chat and on the preferences page. `listen`
 * runs inside the page and collects the words of live regions in `window.said`; `heard` waits,
 * then takes them out and drops the signs of waiting. Because the list lives on the window,
 * `listen` has to run again after each `page.goto`, and what is said before it runs isn't noted.
 */
import { signIn } from './signIn'
import { expect, test, type Page } from './velmora'

const composer = (page: Page) => page.getByPlaceholder('Type a message...')
const stopButton = (page: Page) => page.getByRole('button', { name: 'Stop generating' })
const replies = (page: Page) => page.locator('.item.ai-html')

/** Notes what a screen reader says by itself: what changes in a live region, and each that appears. */
function listen() {
  const said: string[] = []
  const regions = '[aria-live], [role=status], [role=alert], [role=log]'
  const watcher = new MutationObserver((changes) => {
    // A region counts once per batch of changes, however many of its nodes changed.
    const heard = new Set<Element>()
    for (const { target, addedNodes } of changes) {
      // For changed characters the target is a text node, which has no `closest`, so the search
      // starts at its parent.
      const around = (target instanceof Element ? target : target.parentElement)?.closest(regions)
      if (around) heard.add(around)
      for (const node of addedNodes) {
        if (!(node instanceof Element)) continue
        // The added node may be a region itself or bring some inside it.
        for (const region of [node, ...node.querySelectorAll(regions)])
          if (region.matches(regions)) heard.add(region)
      }
    }
    // A label replaces the content, so a labelled region is noted by its label alone.
    for (const region of heard) said.push(region.ariaLabel ?? region.textContent!.trim())
  })
  watcher.observe(document.body, { childList: true, characterData: true, subtree: true })
  Object.assign(window, { said })
}

const waiting = /^(?:Replying|Loading messages|Messages loaded)$/

/** What was said since the last time, but for the signs of waiting. */
async function heard(page: Page): Promise<string[]> {
  // Leaves time for late or repeated announcements, which a count taken at once would miss.
  await page.waitForTimeout(2000)
  // `splice(0)` empties the list in the page, so the next call returns only what is new.
  const said = await page.evaluate(() => (Reflect.get(window, 'said') as string[]).splice(0))
  return said.filter((words) => words && !waiting.test(words))
}

async function replyIsDone(page: Page) {
  // The button has to be seen first; otherwise the check for its absence could pass before the
  // reply has begun.
  await expect(stopButton(page)).toBeVisible()
  await expect(stopButton(page)).toBeHidden({ timeout: 30_000 })
}

/**
 * For each kind, the role to chat with and a selector for the lines that have to occur in the
 * announcement.
 */
const kinds = {
  'a reply': ['bai-fox', 'p'],
  'a card': ['dungeon-master', 'label, [role=radio], [role=checkbox]'],
} as const

for (const [kind, [roleId, lines]] of Object.entries(kinds))
  test(`${kind} is told once, when it is complete, and so is a new one`, async ({ page }) => {
    await signIn(page, `${roleId}-aloud@example.com`)
    await page.goto(`/pages/chat/chat?roleId=${roleId}`)
    // The reply that is there from the start must be in place before listening, or it could be
    // counted with the new one.
    await expect(replies(page)).toHaveCount(1)
    await page.evaluate(listen)

    async function isTold() {
      await replyIsDone(page)
      const told = await heard(page)
      // One entry means that the reply wasn't announced piece by piece while it grew.
      expect(told).toHaveLength(1)
      // No remains of markup may be read out.
      expect(told[0]).not.toMatch(/[<>{}*]/)
      const shown = await replies(page)
        .last()
        .locator('.reply-words')
        .locator(lines)
        .allTextContents()
      // Without this, a selector that finds nothing would let the loop below pass unchecked.
      expect(shown.length).toBeGreaterThan(0)
      for (const line of shown) expect(told[0]).toContain(line.trim())
    }
    await composer(page).fill('Good evening.')
    await page.getByRole('button', { name: 'Send' }).click()
    await isTold()
    await page.getByRole('button', { name: 'Regenerate' }).click()
    await page.getByRole('button', { name: 'Confirm' }).click()
    await isTold()
  })

test('whoever chooses something hears what comes of it', async ({ page }) => {
  await signIn(page, 'chooses-aloud@example.com')
  await page.goto('/pages/chat/chat?roleId=dungeon-master')
  await page.evaluate(listen)
  await composer(page).fill('Good evening.')
  await page.getByRole('button', { name: 'Send' }).click()
  await replyIsDone(page)
  await page.getByRole('textbox', { name: 'Name' }).fill('Robin')
  await page.getByRole('radio', { name: 'Duelist' }).click()
  await page.getByRole('checkbox', { name: 'A coil of rope' }).click()
  // Takes away what the reply and the choices said, so that only the effect of signing is left.
  await heard(page)
  await page.getByRole('button', { name: 'Sign the ledger' }).click()
  // The composer is announced by its placeholder and the text that signing has put into it.
  expect(await heard(page)).toEqual([`Type a message... ${await composer(page).inputValue()}`])

  // The locator asks for the collapsed state, so it stops matching as soon as the button has
  // expanded; that is what `toBeHidden` waits for.
  const inspire = page.getByRole('button', { name: 'Inspire reply', expanded: false })
  await inspire.click()
  await expect(inspire).toBeHidden()
  const suggestion = page.locator('.suggested button').last()
  await expect(suggestion).not.toBeEmpty()
  expect((await heard(page)).at(-1)).toContain(await suggestion.textContent())

  await page.goto('/pages/mine/preferences')
  await page.evaluate(listen)
  await page.getByText('日本語').click()
  expect(await heard(page)).toEqual(['Save'])
})

test('nothing is told when somebody scrolls up and back', async ({ page }) => {
  // `Message 0.` is the newest and `Message 89.` the oldest. Every sixth, from 0 on, ended in an
  // error, so failed replies are scrolled past too.
  const chats = Array.from({ length: 90 }, (_, index) => ({
    chatId: `m${index}`,
    chatRole: index % 2 ? 'USER' : 'AI',
    chatMessage: `Message ${index}.`,
    finishReason: index % 6 ? 'stop' : 'error',
  }))
  await page.route('**/historyMessageList*', (route) => {
    // Pages of 15 count from 1: page 2 ends at 30 and holds messages 15 to 29, and page 6 ends at
    // 90 and is the last.
    const end = 15 * Number(new URL(route.request().url()).searchParams.get('pageNum'))
    return route.fulfill({ json: { chats: chats.slice(end - 15, end), hasNextPage: end < 90 } })
  })
  await page.route('**/conversation/start', async (route) => {
    // The real answer is kept but for one field, which marks the conversation as having a history.
    const answer = await (await route.fetch()).json()
    await route.fulfill({ json: { ...answer, historyConversation: true } })
  })
  await signIn(page, 'scrolls-aloud@example.com')
  await page.goto('/pages/chat/chat?roleId=bai-fox')
  await expect(page.getByText('Message 0.')).toBeVisible()
  await page.evaluate(listen)
  const scroller = page.locator('.page:not([inert]) .scroller')
  // The way up and back is made twice, as only the first has all the older pages still to fetch.
  for (const oldest of [89, 89]) {
    await expect(async () => {
      // Repeated until the oldest message shows, since the top moves away as older messages are
      // added above.
      await scroller.evaluate((element) => (element.scrollTop = 0))
      await expect(page.getByText(`Message ${oldest}.`)).toBeVisible({ timeout: 300 })
    }).toPass()
    await scroller.evaluate((element) => (element.scrollTop = element.scrollHeight))
    await expect(page.getByText('Message 0.')).toBeInViewport()
  }
  // `Loading messages` and `Messages loaded` may still be said; `heard` leaves them out.
  expect(await heard(page)).toEqual([])
})
