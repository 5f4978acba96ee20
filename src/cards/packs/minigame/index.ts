/*
 * Maps the minigame tag names to the components that draw them. A hyphenated name needs its
 * quotes, as it is no plain identifier.
 */
import type { ResolverTable } from '../../registry'
import MinigameBar from './MinigameBar.vue'
import MinigameCollapse from './MinigameCollapse.vue'
import MinigameResultCard from './MinigameResultCard.vue'
import MinigameShareText from './MinigameShareText.vue'
import MinigameTag from './MinigameTag.vue'

export const minigameResolvers: ResolverTable = {
  bar: MinigameBar,
  tag: MinigameTag,
  collapse: MinigameCollapse,
  'result-card': MinigameResultCard,
  'share-text': MinigameShareText,
}
