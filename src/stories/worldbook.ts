import { t } from '@/i18n'
import { loadWorldbook } from '@/worldbooks'

/** What the world book of a story is called; empty when nobody says so. */
export async function worldbookName(worldbookId: string): Promise<string> {
  try {
    const { name } = await loadWorldbook(worldbookId)
    return name || t('story.detail.worldbookFallback')
  } catch (error) {
    console.warn('Failed to load worldbook name', error)
    return ''
  }
}
