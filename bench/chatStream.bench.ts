import type { Browser, CDPSession, Page } from 'playwright'
import { cardReply, richTextReply, textsOfCard } from './replyText'
import type { Report } from './report'
import { median, openSlowPhone, startApp, tasksOf } from './slowPhone'

const rounds = 5
const piece = 64
const replyLength = 65_536
const shortReply = 8_192

/** A reply that streams into the chat room: what it costs the main thread, and its longest task. */
export async function measure(report: Report) {
  const { service, browser } = await startApp()
  const url = `${service.url}/pages/chat/chat?roleId=bai-fox`
  const text = richTextReply(replyLength)
  const card = cardReply(replyLength)
  const start = text.slice(0, shortReply)

  /** How much more a reply costs than its mere words, which arrive in the same time. */
  async function overBare(reply: string, words: string) {
    const room = await cost(browser, url, 2, (page) => streamReply(page, reply))
    const bare = await cost(browser, url, 2, (page) => streamBare(page, reply, words))
    return room / bare
  }

  const ratios = { text: [] as number[], card: [] as number[], longChat: [] as number[] }
  for (let round = 0; round < rounds; round++) {
    ratios.text.push(await overBare(text, text))
    ratios.card.push(await overBare(card, textsOfCard(card)))
    const long = await cost(browser, url, 2000, (page) => streamReply(page, start))
    const short = await cost(browser, url, 30, (page) => streamReply(page, start))
    ratios.longChat.push(long / short)
  }
  report('stream-text', round2(median(ratios.text)), 'x')
  report('stream-card', round2(median(ratios.card)), 'x')
  report('long-chat', round2(median(ratios.longChat)), 'x')

  /** How much longer the longest task gets than with the mere words. */
  async function longestOverBare(reply: string, words: string) {
    const found: number[] = []
    for (let round = 0; round < 3; round++) {
      const room = await longestTask(browser, url, (page) => streamReply(page, reply))
      const bare = await longestTask(browser, url, (page) => streamBare(page, reply, words))
      found.push(room / bare)
    }
    return median(found)
  }
  const longest = [
    await longestOverBare(text, text),
    await longestOverBare(card, textsOfCard(card)),
  ]
  report('stream-longest-task', round2(Math.max(...longest)), 'x')
  await browser.close()
  await service.close()
}

const round2 = (value: number) => Math.round(value * 100) / 100

/** Milliseconds of main-thread time. */
async function cost(browser: Browser, url: string, rows: number, run: (page: Page) => unknown) {
  const { page, devtools } = await openRoom(browser, url, rows)
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
  const before = await taskTime(devtools)
  await run(page)
  const spent = (await taskTime(devtools)) - before
  await page.context().close()
  return spent
}

async function taskTime(devtools: CDPSession) {
  const { metrics } = await devtools.send('Performance.getMetrics')
  return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000
}

/** Milliseconds of main-thread time. */
async function longestTask(browser: Browser, url: string, run: (page: Page) => unknown) {
  const { page } = await openRoom(browser, url, 30)
  const tasks = await tasksOf(browser, page, () => run(page))
  await page.context().close()
  return Math.max(...tasks.map(({ time }) => time))
}

/** A room with so many messages, whose socket says what the measurement wants. */
async function openRoom(browser: Browser, url: string, rows: number) {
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
  await page.route('**/historyMessageList*', (route) =>
    route.fulfill({ json: { chats, hasNextPage: false } }),
  )
  await page.goto(url)
  await page
    .locator('.item')
    .nth(Math.min(rows, 30) - 1)
    .waitFor()
  // The measuring tool brings its own script into the page with the first such call.
  await page.waitForFunction(() => true)
  await page.waitForTimeout(1500)
  return phone
}

async function streamReply(page: Page, text: string) {
  await page.locator('#velmora-input textarea').fill('Go on.')
  const benchReply = { reply: text, size: piece }
  await page.evaluate((reply) => Object.assign(window, { benchReply: reply }), benchReply)
  // A finger rests on the button for a moment, and the tool's own checks would count as ours.
  await page.getByRole('button', { name: 'Send' }).click({ delay: 60, force: true })
  await page.waitForFunction(() => 'benchDone' in window, undefined, { timeout: 180_000 })
}

/** The words of a reply alone, in as many pieces as the reply has. */
function streamBare(page: Page, reply: string, words: string) {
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
