import { novelClient } from '../client'

/** How much of a novel the player has found. What can't be had counts as nothing. */
export async function findProgress(projectId: string) {
  const [cgs, endings, found] = await Promise.allSettled([
    novelClient.getCGList(projectId),
    novelClient.getEndingList(projectId),
    novelClient.getProgress(projectId),
  ])
  const allEndings = (endings.status === 'fulfilled' && endings.value) || []
  const allCGs = (cgs.status === 'fulfilled' && cgs.value?.cgs) || []
  const foundCGs = (found.status === 'fulfilled' && found.value?.progressData?.unlockedCGs) || []
  return {
    total: allCGs.length + allEndings.length,
    unlocked: foundCGs.length + allEndings.filter(({ isUnlocked }) => isUnlocked).length,
  }
}
