import type { ResolverTable } from '../../registry'
import VNCG from './VNCG.vue'

/** A marker for the story's sake: neither it nor what it holds is seen. */
const VNFlag = () => null

export const vnResolvers: ResolverTable = {
  cg: VNCG,
  flag: VNFlag,
}
