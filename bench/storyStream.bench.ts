/*
 * Measures the longest main-thread task while a scripted story reply streams in below fifty
 * earlier turns, on a slowed phone-sized page. The history is answered by a route of the browser
 * tool, the reply by a replaced fetch inside the page, and other calls still reach the service. A
 * round loads the page, lets it settle, then traces from the tap on Send until the page sets a
 * flag. The median of the rounds is reported.
 */
import type { Browser } from 'playwright'
import { richTextReply } from './replyText'
import type { Report } from './report'
import { median, openSlowPhone, startApp, tasksOf } from './slowPhone'

const rounds = 3
const turns = 50
const messages = 6
/**
 * An upper bound, since asterisks are taken out after the cut. At 12 characters a frame, a message
 * takes at most 75 frames, and six take at most 450.
 */
const messageLength = 900

/** A turn of a story that is written below fifty others: the longest task until it stands. */
export async function measure(report: Report) {
  const { service, browser } = await startApp()
  const found: number[] = []
  for (let round = 0; round < rounds; round++) found.push(await longestTask(browser, service.url))
  report('story-longest-task', Math.round(median(found)), 'ms')
  await browser.close()
  await service.close()
}

async function longestTask(browser: Browser, url: string) {
  const { page } = await openSlowPhone(browser)
  const words = richTextReply(messageLength).replace(/\*/g, '')
  // The function is sent to the page as source, so it can't see this module's constants and gets
  // what it needs as an argument. It and the route must be in place before the page is opened.
  await page.addInitScript(signInAndScriptTurn, { words, messages })
  await page.route('**/chat/history*', (route) =>
    route.fulfill({ json: { code: 0, data: { list: history() } } }),
  )
  await page.goto(`${url}/pages/story/player?premiseId=tide-museum&conversationId=c1`)
  // Counting starts at 0, so this waits for the fiftieth answer, the last of the history.
  await page
    .locator('.story-answer')
    .nth(turns - 1)
    .waitFor()
  await page.waitForFunction(() => true)
  // Lets work left over from loading end before the trace starts.
  await page.waitForTimeout(2000)
  await page.locator('textarea').fill('Go on.')
  const tasks = await tasksOf(browser, page, async () => {
    // A finger rests on the button for a moment, and the tool's own checks would count as ours.
    await page.getByRole('button', { name: 'Send' }).click({ delay: 60, force: true })
    await page.waitForFunction(() => 'benchDone' in window, undefined, { timeout: 120_000 })
  })
  await page.context().close()
  // Tasks that served the tool count as 0.
  return Math.max(...tasks.map(({ time, isTool }) => (isTool ? 0 : time)))
}

const line = 'The sea doesn’t lose things. It returns them to the wrong person for a while.'

/**
 * Flattened into 100 entries, in which each reader's line comes right before its answer.
 */
const history = () =>
  Array.from({ length: turns }, (_, index) => [
    { id: `r${index}`, role: 'user', userInput: 'I hold the lamp a little higher.' },
    {
      id: `a${index}`,
      role: 'assistant',
      messageItems: [
        { type: 'narration', text: `${line} ${line}` },
        { type: 'dialogue', characterId: 'tide-museum-1', text: line },
        { type: 'dialogue', characterId: 'tide-museum-2', text: line },
      ],
    },
  ]).flat()

/** Runs in the page, before anything else. */
function signInAndScriptTurn({ words, messages }: { words: string; messages: number }) {
  localStorage.setItem('app_data', JSON.stringify({ hasLogin: true, userInfo: { isMember: true } }))
  localStorage.setItem('accountId', JSON.stringify('bench'))
  const real = window.fetch
  window.fetch = async (input, options) => {
    const address = String(input)
    if (address.includes('/generate/stream')) {
      // No network answers before the tap on Send has come to its end.
      await new Promise((later) => setTimeout(later))
      return new Response(writtenTurn())
    }
    const answer = await real(input, options)
    // The service doesn't know this account, and whoever hears that is signed out.
    if (answer.status === 401) throw new TypeError('No answer')
    return answer
  }

  function writtenTurn() {
    const encoder = new TextEncoder()
    return new ReadableStream({
      async start(reader) {
        const tell = (name: string, data: object) =>
          reader.enqueue(encoder.encode(`event: ${name}\ndata: ${JSON.stringify(data)}\n\n`))
        // One piece of text for each drawn frame, so pieces don't arrive in one lump. These
        // callbacks also leave the trace events by which tasksOf finds the page's thread.
        const frame = () => new Promise((drawn) => requestAnimationFrame(drawn))
        for (let index = 0; index < messages; index++) {
          // Messages 0, 2 and 4 are narration, 1, 3 and 5 dialogue.
          const type = index % 2 ? 'dialogue' : 'narration'
          tell('message-start', { index, type, characterId: 'tide-museum-1' })
          for (let at = 0; at < words.length; at += 12) {
            tell('message-text', { index, text: words.slice(at, at + 12) })
            await frame()
          }
        }
        tell('suggestions', { suggestions: ['Wait', 'Go on', 'Ask'] })
        tell('done', {})
        reader.close()
        // Set only after the stream is closed, so that the work its end sets off is still traced.
        setTimeout(() => Object.assign(window, { benchDone: true }), 300)
      },
    })
  }
}
