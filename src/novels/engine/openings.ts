/*
 * Fetches a chapter's opening lines, trying again for as long as the player agrees. Only a
 * rejected request counts as a failure: an answer without a chapter, or with one of another type,
 * ends the loop with undefined.
 */
import { t } from '@/i18n'
import { pause } from '@/platform/clock'
import type { Line } from '../records'
import type { Game } from './Game'

/** The opening of a chapter, if it is one. */
export async function findOpening(
  { projectId, surroundings }: Game,
  chapterId: string,
): Promise<Line[] | undefined> {
  const { clock, client, ask } = surroundings
  for (let tries = 1; ; tries++)
    try {
      const { chapter } = (await client.getChapterDetail(projectId, chapterId)) ?? {}
      return chapter?.chapterType === 'opening' ? chapter.openingDialogues : undefined
    } catch (error) {
      console.warn('The opening did not load:', error)
      // The second try follows at once, the third after a second.
      if (tries === 2) await pause(clock, 1000)
      if (tries < 3) continue
      const isWanted = await ask({
        title: t('galgame.player.error.loadOpeningTitle'),
        content: t('galgame.player.error.loadOpeningContent'),
        confirmText: t('galgame.player.error.retry'),
        cancelText: t('galgame.player.confirm.cancel'),
      })
      // An undefined answer, when nobody was asked, gives up like a no.
      if (!isWanted) return undefined
      // The loop's increment makes this 1, so a yes brings three more tries.
      tries = 0
    }
}
