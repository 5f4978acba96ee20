/*
 * Plays an author with two tabs and a reader in a separate browser context, and follows edits from
 * both tabs into a chat that is already open. A local HTTP server stands in for the model and
 * sends back two pieces of the prompt it was given, so each reply shows which texts about the
 * character the app passed on. The role's address parameters are read once and then used for the
 * chat and for both previews.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { signIn } from './signIn'
import { expect, test as base, type Page } from './velmora'
import { acceptRules, confirm, field, openStep, shown, works, written } from './wizard'

/** The model tells what it was told of the character, and of whom it talks to. */
const test = base.extend<object, { settings: Record<string, string> }>({
  settings: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, use) => {
      // One answer serves any request: it holds a list of models and a finished choice together,
      // so no path is looked at. Without a body the reply is two blank lines.
      const server = createServer(async (request, response) => {
        let body = ''
        for await (const piece of request) body += piece
        const told: string = body ? JSON.parse(body).messages[0].content : ''
        // The dot stops at a line end, so the second pattern takes the "About" line and just the
        // one line below it.
        const content = [/play everybody but .*?, the user/, /About .*:\n.*/]
          .map((part) => part.exec(told)?.[0])
          .join('\n\n')
        const choices = [{ message: { content }, finish_reason: 'stop' }]
        response.setHeader('content-type', 'application/json')
        response.end(JSON.stringify({ data: [{ id: 'm' }], choices }))
      })
      // Port 0 lets the system pick a free port, so workers can run side by side; the number is
      // known only after listening has begun.
      await new Promise<void>((done) => server.listen(0, done))
      const { port } = server.address() as AddressInfo
      await use({ MODEL_URL: `http://127.0.0.1:${port}`, MODEL_NAME: 'm' })
      server.close()
    },
    { scope: 'worker' },
  ],
})

const replies = (page: Page) => page.locator('.item.ai-html')

/**
 * The count covers all replies in the room, with the opening message: the first question expects
 * 2.
 */
async function ask(page: Page, count: number) {
  await page.getByPlaceholder('Type a message...').fill('Who are you?')
  await page.getByRole('button', { name: 'Send' }).click()
  await expect(replies(page)).toHaveCount(count)
  await expect(page.getByRole('button', { name: 'Stop generating' })).toBeHidden()
  return replies(page).last()
}

/** Opens the preview of a role, and answers its record. */
async function open(page: Page, address: string) {
  // Listening starts before the navigation, since the answer may arrive before the page has
  // loaded.
  const [answer] = await Promise.all([page.waitForResponse('**/role/detail?*'), page.goto(address)])
  return answer.json()
}

test('what an author changes in two tabs reaches a running chat, and nothing else changes', async ({
  page,
  context,
  browser,
  baseURL,
}) => {
  // Each publication is reviewed for some seconds.
  test.slow()
  await openStep(page, 'rolePreview', 'author@example.com')
  await confirm(page)
  await works(page).click()
  await expect(page).toHaveURL(/roleId=/)
  const { searchParams } = new URL(page.url())

  const reader = await (await browser.newContext({ baseURL })).newPage()
  await signIn(reader, 'reader@example.com')
  await reader.goto(`/pages/chat/chat?${searchParams}`)
  await expect(await ask(reader, 2)).toContainText(written.roleDetailDesc)

  const other = await context.newPage()
  await page.goto('/pages/create/roleSetting')
  await acceptRules(page)
  const preview = `/pages/create/rolePreview?${searchParams}`
  const before = await open(page, preview)
  await open(other, preview)
  const changes = [
    { tab: page, name: 'Character Details', text: 'The lamp is cracked.' },
    { tab: other, name: 'My Nickname', text: 'Captain' },
  ]
  // Both tabs are in the editor before either publishes, so the second one still holds the first
  // one's old text.
  for (const { tab } of changes)
    await shown(tab).getByRole('button', { name: 'Edit Settings' }).click()
  for (const { tab, name, text } of changes) await field(tab, name).fill(text)
  for (const [index, { tab }] of changes.entries()) {
    await shown(tab).getByRole('button', { name: 'Next' }).click()
    await confirm(tab)
    await expect(tab).toHaveURL(/create\/main/)
    const reply = await ask(reader, 3 + index)
    // After the second publication both texts are looked for, so a tab that wrote back its stale
    // copy would fail here.
    for (const { text } of changes.slice(0, index + 1)) await expect(reply).toContainText(text)
  }
  expect(await open(page, preview)).toEqual({
    ...before,
    roleDetailDesc: 'The lamp is cracked.',
    userName: 'Captain',
    contentLastEditedAt: expect.any(String),
    lastUpdateTime: expect.any(String),
  })
  await expect(replies(reader).first()).toContainText(written.roleWelcome)
})
