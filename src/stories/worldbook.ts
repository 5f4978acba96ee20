import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { t } from '@/i18n'

interface WorldbookName {
  name?: string
  title?: string
}

/** One of the author's own, as the list has it. */
export interface Worldbook extends WorldbookName {
  worldbookId: string
  entryCount?: number
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/worldbook/list': { list?: Worldbook[]; total?: number }
    'GET /ai/character/worldbook/detail': WorldbookName & { data?: WorldbookName }
  }
}

/** What the world book of a story is called; empty when nobody says so. */
export async function worldbookName(worldbookId: string): Promise<string> {
  try {
    const answer = await load(requestUrl.worldbookDetail, { worldbookId })
    const { name, title } = answer.data ?? answer
    return name || title || t('story.detail.worldbookFallback')
  } catch (error) {
    console.warn('Failed to load worldbook name', error)
    return ''
  }
}
