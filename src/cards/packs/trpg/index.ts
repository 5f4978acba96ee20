/*
 * Maps the trpg tag names to the components that draw them, keyed as a reply writes them.
 */
import type { ResolverTable } from '../../registry'
import TrpgAnnouncement from './TrpgAnnouncement.vue'
import TrpgCheck from './TrpgCheck.vue'
import TrpgRoll from './TrpgRoll.vue'

export const trpgResolvers: ResolverTable = {
  roll: TrpgRoll,
  check: TrpgCheck,
  announcement: TrpgAnnouncement,
}
