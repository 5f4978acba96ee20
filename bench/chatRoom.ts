import type { Browser, Page } from 'playwright'
import { sourceIn } from '../service/mods/mod'
import { weatherGlass } from '../service/seeds/mods/weatherGlass'
import { openSlowPhone, taskTime, tasksOf } from './slowPhone'

const piece = 64

const card = sourceIn('en', weatherGlass.versions[0]!).card!

/** The mod that is switched on in the room: its cards have a drawing of their own. */
const mod = {
  modId: weatherGlass.modId,
  enabled: true,
  enabledVersion: '1.2.0',
  renderSpec: { theme: card.style, template: card.template },
}
const modValues = { title: 'The sky', fields: [{ value: 62, max: 100 }, { value: 'drizzle' }] }
/** What it leaves in a reply. */
export const modBlock = `\`\`\`velmmod:${mod.modId}\n${JSON.stringify(modValues)}\n\`\`\`\n\n`

/** Milliseconds of main-thread time. */
export async function cost(
  browser: Browser,
  url: string,
  rows: number,
  run: (page: Page) => unknown,
) {
  const { page, devtools } = await openRoom(browser, url, rows)
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
  const before = await taskTime(devtools)
  await run(page)
  const spent = (await taskTime(devtools)) - before
  await page.context().close()
  return spent
}

/** Milliseconds of main-thread time. */
export async function longestTask(browser: Browser, url: string, run: (page: Page) => unknown) {
  const { page } = await openRoom(browser, url, 30)
  const tasks = await tasksOf(browser, page, () => run(page))
  await page.context().close()
  return Math.max(...tasks.map(({ time }) => time))
}

/** A room with so many messages, whose socket says what the measurement wants. */
export async function openRoom(browser: Browser, url: string, rows: number, pageSize = rows) {
  const phone = await openSlowPhone(browser)
  const { page } = phone
  await page.addInitScript(signInAndScriptSocket)
  // The service doesn't know this account, and whoever hears that is signed out.
  await page.route('**/api/**', async (route) => {
    const response = await route.fetch()
    await (response.status() === 401 ? route.abort() : route.fulfill({ response }))
  })
  await page.route('**/conversation/start', (route) =>
    route.fulfill({
      json: { conversationId: 'c1', historyConversation: true, roleInfo: { roleAvatar: '' } },
    }),
  )
  const chats = Array.from({ length: rows }, (_, index) => ({
    chatId: `m${rows - index}`,
    chatRole: index % 2 ? 'USER' : 'AI',
    chatMessage:
      'The lantern swings once.\n\nSomebody has been here before us, and left in a hurry.',
    finishReason: 'stop',
  }))
  await page.route('**/historyMessageList*', (route) => {
    const end = Number(new URL(route.request().url()).searchParams.get('pageNum')) * pageSize
    const hasNextPage = end < rows
    return route.fulfill({ json: { chats: chats.slice(end - pageSize, end), hasNextPage } })
  })
  await page.route('**/role/mod/list*', (route) =>
    route.fulfill({ json: { data: { items: [mod] } } }),
  )
  await page.goto(url)
  await page
    .locator('.item')
    .nth(Math.min(pageSize, 30) - 1)
    .waitFor()
  // The measuring tool brings its own script into the page with the first such call.
  await page.waitForFunction(() => true)
  await page.waitForTimeout(1500)
  return phone
}

export async function streamReply(page: Page, text: string) {
  await page.locator('#velmora-input textarea').fill('Go on.')
  const benchReply = { reply: text, size: piece }
  await page.evaluate((reply) => Object.assign(window, { benchReply: reply }), benchReply)
  // A finger rests on the button for a moment, and the tool's own checks would count as ours.
  await page.getByRole('button', { name: 'Send' }).click({ delay: 60, force: true })
  await page.waitForFunction(() => 'benchDone' in window, undefined, { timeout: 180_000 })
}

/** The words of a reply alone, in as many pieces as the reply has. */
export function streamBare(page: Page, reply: string, words: string) {
  const size = Math.ceil((words.length / reply.length) * piece)
  return page.evaluate(streamParagraphs, { text: words, size })
}

/** Runs in the page, before anything else. */
function signInAndScriptSocket() {
  localStorage.setItem('app_data', JSON.stringify({ hasLogin: true, userInfo: { isMember: true } }))
  localStorage.setItem('accountId', JSON.stringify('bench'))
  localStorage.setItem('vx_theme_mode_v1', JSON.stringify('dark'))

  class ScriptedSocket {
    static readonly OPEN = 1
    readyState = 1
    onopen?: () => void
    onmessage?: (event: { data: string }) => void
    onclose?: (event: { code: number; reason: string }) => void
    #count = 0

    constructor() {
      setTimeout(() => this.onopen?.())
    }

    #emit(event: string, data: object) {
      const frame = `id: ${++this.#count}\nevent: ${event}\ndata: ${JSON.stringify(data)}`
      this.onmessage?.({ data: frame })
    }

    send(sent: string) {
      if (!sent.includes('clientTurnId') || this.#count) return
      const { reply, size } = Reflect.get(window, 'benchReply') as { reply: string; size: number }
      this.#emit('accepted', { chatId: 'user-1' })
      this.#emit('streamMeta', { streamId: 's1' })
      this.#emit('flowNodeStatus', { name: 'reply-1' })
      let at = 0
      const next = () => {
        if (at >= reply.length) {
          this.#emit('answer', { isEnd: true })
          requestAnimationFrame(() =>
            setTimeout(() => Object.assign(window, { benchDone: true }), 300),
          )
          return
        }
        this.#emit('answer', { choices: [{ delta: { content: reply.slice(at, (at += size)) } }] })
        requestAnimationFrame(next)
      }
      requestAnimationFrame(next)
    }

    close() {}
  }
  Object.assign(window, { WebSocket: ScriptedSocket })
}

/** Runs in the page: the least that could show the same text, in the frame of the same room. */
function streamParagraphs({ text, size }: { text: string; size: number }): Promise<void> {
  const scroller = document.querySelector('.scroller')!
  const content = document.querySelector('.item.pull .content')!.cloneNode() as HTMLElement
  document.querySelector('.timeline')!.append(content)
  let paragraph = document.createElement('p')
  content.append(paragraph)
  let at = 0
  return new Promise((done) => {
    const next = () => {
      const [first = '', ...others] = text.slice(at, (at += size)).split('\n\n')
      paragraph.append(first)
      for (const other of others) {
        paragraph = document.createElement('p')
        paragraph.append(other)
        content.append(paragraph)
      }
      paragraph.normalize()
      scroller.scrollTop = scroller.scrollHeight
      if (at < text.length) requestAnimationFrame(next)
      else setTimeout(done, 300)
    }
    requestAnimationFrame(next)
  })
}
