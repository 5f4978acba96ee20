import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import type { UserDefine } from '../userDefine'

export type Turns = UserDefine['talkExample']

/** An exchange that shows how a role can talk, kept to be used again. */
export interface ChatTemplate {
  id: string | number
  title: string
  description: string
  content: Turns
  state?: 'waitReview' | 'private' | 'public'
  useCount?: number
}

interface TemplateList {
  talkList?: (Omit<ChatTemplate, 'content'> & { content: string })[]
  size?: number
  hasNextPage?: boolean
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/talkex/publicList': TemplateList
    'GET /ai/character/talkex/list': TemplateList
    'GET /ai/character/talkex/waitReviewList': TemplateList
  }
}

const pageSize = 10

const lists = {
  own: requestUrl.talkexList,
  public: requestUrl.talkexPublicList,
  waiting: requestUrl.talkexWaitReviewList,
} as const

/**
 * What can't be read is left out, and takes nothing else with it. Only whoever decides on a
 * template sees it all the same, without its turns.
 */
export async function loadTemplates(list: keyof typeof lists, pageNum: number) {
  const { talkList = [], hasNextPage } = await load(lists[list], { pageNum, pageSize })
  const rows = talkList.flatMap((template): ChatTemplate[] => {
    const content = readTurns(template.content) ?? (list === 'waiting' ? [] : undefined)
    if (!content) return []
    const title = decodeHtmlEntities(template.title)
    return [{ ...template, title, description: decodeHtmlEntities(template.description), content }]
  })
  return { rows, more: hasNextPage === true }
}

function readTurns(json: string): Turns | undefined {
  try {
    const turns: unknown = JSON.parse(json)
    return Array.isArray(turns) && turns.every(isTurn) ? turns : undefined
  } catch {
    return undefined
  }
}

const isTurn = (turn?: Partial<Turns[number]> | null) => typeof turn?.content === 'string'

const named: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: ' ',
}

/** Texts of older pages went through a form that wrote signs as names or numbers. */
export function decodeHtmlEntities(text: unknown): string {
  if (typeof text !== 'string') return ''
  return text.replace(/&(?:([a-z]+)|#(\d+)|#x([\da-f]+));/gi, (entity, name, decimal, hex) => {
    if (name) return named[name.toLowerCase()] ?? entity
    const code = decimal ? Number(decimal) : parseInt(hex, 16)
    const isCharacter = code <= 0x10ffff && (code < 0xd800 || code > 0xdfff)
    return isCharacter ? String.fromCodePoint(code) : entity
  })
}

/** Two turns at a time, whoever begins. A last one without an answer isn't shown. */
export function pairsOf(turns: Turns): { user: string; ai: string }[] {
  const pairs = []
  for (let index = 0; index + 1 < turns.length; index += 2) {
    const [first, second] = [turns[index]!, turns[index + 1]!]
    const lineOf = (who: 'user' | 'ai') => (first.roleType === who ? first : second).content
    pairs.push({ user: lineOf('user'), ai: lineOf('ai') })
  }
  return pairs
}
