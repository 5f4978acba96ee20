import { lazyPart } from '@/ui/lazy/lazyPart'
import { onDemand } from '@/ui/lazy/onDemand'

export {
  extractVelmmodBlocks,
  withoutModBlocks,
  withoutOpenBlock,
  type ModCard,
} from './card/velmmodBlocks'
export { removeAllModTemplateStyles, removeModTemplateStyle } from './card/template/templateStyles'
export { listRoleMods, type ContextFootprint, type RoleMod } from './client/roleMods'
export type { ModAsset } from './client/assets'
export type { ModPlan, ModTexts, Plan } from './client/marketCard'
export type {
  EntitlementKind,
  MarketOrder,
  MarketQuote,
  ModEntitlement,
} from './client/purchaseRecords'
export type { ContentRating, MarketTag, ModCategory } from './client/vocabulary'
export type { ModSource } from './source/document'
export type { ParamValue, ParamValues } from './source/params'

/** Which mods take part in the replies of a role. */
export const ModPicker = /* @__PURE__ */ onDemand(() => import('./role/ModPicker.vue'))

/** What a mod remembers, below a reply. */
export const ModStateCard = /* @__PURE__ */ lazyPart(() => import('./card/ModStateCard.vue'))
