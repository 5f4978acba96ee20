import type { StoryState } from './state'
import type { StorySurroundings } from './surroundings'
import { entryOf, isStartRow, type Entry, type StoryRow } from './timeline'

/** The record of a successful answer. */
export async function askFor<Body>(
  around: StorySurroundings,
  method: 'GET' | 'POST',
  path: string,
  data: object,
) {
  try {
    const call = method === 'GET' ? around.get : around.post
    const { statusCode, data: body } = await call(path, data)
    if (statusCode !== 200 || typeof body !== 'object' || !body) return undefined
    const { data: record = body } = body as { data?: object }
    return (Array.isArray(record) ? record : { ...body, ...record }) as Body
  } catch (error) {
    console.warn(`${path} got no answer`, error)
    return undefined
  }
}

type History = StoryRow[] | { list?: StoryRow[]; messages?: StoryRow[] }

/** What the service has stored. It answers once nothing is written in the conversation any more. */
export async function askForHistory(
  around: StorySurroundings,
  { conversationId, cast }: StoryState,
): Promise<Entry[] | undefined> {
  const page = { conversationId, page: 1, pageSize: 50 }
  const answer = await askFor<History>(around, 'GET', '/story/chat/history', page)
  const rows = Array.isArray(answer) ? answer : (answer?.list ?? answer?.messages)
  return rows?.filter((row) => !isStartRow(row)).map((row) => entryOf(row, cast))
}
