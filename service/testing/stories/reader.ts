/*
 * Signs in a fresh reader of a story service that runs in the test's own process, and opens pages
 * for it. The session's surroundings are tied to that service: requests pass through `request`,
 * streams through `linesOf`, and `line` decides what fails. Storage, composer and account are
 * shared by the pages of one reader, so a second `open` acts like a reload or another tab unless
 * its own surroundings replace them. A page starts loading at once, and `settled` waits until it
 * can be used or has failed.
 */
import { realClock, type Clock } from '@/platform/clock'
import { memoryStorage } from '@/platform/storage'
import type { HeaderMap } from '@/platform/transfer'
import { createStoryState, isAnswering } from '@/stories/session/state'
import { StorySession } from '@/stories/session/StorySession'
import type { StorySurroundings } from '@/stories/session/surroundings'
import { randomUUID } from 'node:crypto'
import { appHeaders, testClient } from '../testClient'
import { builtInStoryWriter } from '../../stories/writer/builtIn'
import type { StoryWriter } from '../../stories/writer/storyWriter'
import { openStories } from '../../stories/turns/storyTurnsOf'

/** What a writer would wait for takes no time; whatever watches over it does. */
const quickClock: Clock = {
  now: realClock.now,
  after(milliseconds, work) {
    // Up to 1000 ms counts as a writer's pause and runs on the next round of the event loop; 1001
    // ms keeps its full length.
    if (milliseconds > 1000) return realClock.after(milliseconds, work)
    const next = setImmediate(work)
    return () => clearImmediate(next)
  },
}

/** A new reader of a service, whose device outlives the pages that it opens. */
export async function readerOf(
  premiseId: string,
  writer: StoryWriter = builtInStoryWriter(quickClock),
  client = testClient(),
) {
  const { store } = client
  const stories = openStories({ store, clock: quickClock, newId: randomUUID, writer })
  const { accountId, accountToken } = await client.signIn(`${randomUUID()}@example.com`)
  const storage = memoryStorage()
  const composer = { value: '' }
  const line = {
    /** The stream breaks after so many events. */
    cutAfter: Infinity,
    isDown: (_path: string) => false,
  }
  const told: string[] = []

  async function request(method: string, path: string, body?: object, own: HeaderMap = {}) {
    // Fails before the service is reached, so nothing is stored; `cutAfter` instead breaks the
    // answer to a request that did arrive.
    if (line.isDown(path)) throw new Error('offline')
    const headers = {
      'content-type': 'application/json',
      ...appHeaders(),
      accountId,
      accountToken,
      ...own,
    }
    return client.app.request(path, { method, headers, body: body && JSON.stringify(body) })
  }

  const answerOf = async (response: Response) => ({
    statusCode: response.status,
    data: (await response.json()) as unknown,
  })

  const around: StorySurroundings = {
    clock: realClock,
    storage,
    composer,
    nextFrame: (work) => void setImmediate(work),
    newKey: randomUUID,
    get: async (path, query) => {
      const pairs = new URLSearchParams(query as Record<string, string>)
      return answerOf(await request('GET', `${path}?${pairs}`))
    },
    post: async (path, body, { header } = {}) =>
      answerOf(await request('POST', path, body, header)),
    async stream(path, body, { header }) {
      const response = await request('POST', path, body, header)
      return { statusCode: response.status, lines: () => linesOf(response, line.cutAfter) }
    },
    mayPlay: () => true,
    model: () => 'deepseek-v4-flash',
    tell: (sentence) => void told.push(sentence),
  }

  /** The player's page as it opens. */
  function open(conversationId = '', own: Partial<StorySurroundings> = {}) {
    const session = new StorySession(createStoryState(premiseId, conversationId), {
      ...around,
      ...own,
    })
    void session.open()
    return session
  }

  return { client, store, stories, storage, composer, line, told, accountId, open }
}

async function* linesOf(response: Response, cutAfter: number) {
  let rest = ''
  let events = 0
  const decoder = new TextDecoder()
  for await (const bytes of response.body!) {
    const lines = (rest + decoder.decode(bytes as Uint8Array, { stream: true })).split('\n')
    // The last piece may be half a line, so it waits for more bytes: `da` and then `ta: 1` with
    // its line break give one line.
    rest = lines.pop()!
    for (const line of lines) {
      // Checked before a line is handed on, and counted after a `data: ` line: 0 breaks before the
      // first line, 1 on the line after the first data.
      if (events >= cutAfter) throw new Error('cut')
      yield line
      if (line.startsWith('data: ')) events += 1
    }
  }
}

/** Until the story waits for its reader. */
export async function settled({ state }: StorySession) {
  // A failed start ends the wait as well, so callers check `start` where it matters.
  while (!['done', 'failed'].includes(state.start) || isAnswering(state))
    await new Promise(setImmediate)
}

/** What can be read, whoever gave the rows their numbers. */
export const shownIn = ({ state }: StorySession) =>
  JSON.parse(
    JSON.stringify(
      state.timeline.map((entry) => ({ ...entry, id: undefined, turnNumber: undefined })),
    ),
  )
