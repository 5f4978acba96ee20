export { findOpenTask, loadTask, type DreamTask } from './dreams/client'
export { canGenerateCard, ROLE_IDS } from './cardWriters'
export { editRole } from './draft'
export { markWorksChanged } from './works'
export {
  bindWorldbook,
  createEntry,
  createWorldbook,
  deleteEntry,
  deleteWorldbook,
  loadBoundWorldbook,
  loadEntries,
  loadOwnWorldbooks,
  loadWorldbook,
  reorderEntries,
  unbindWorldbook,
  updateEntry,
  updateWorldbook,
  type BindingTarget,
  type WorldbookFields,
} from './worldbooks/client'
export type { EntryFields, WorldbookEntry } from './worldbooks/entry/entry'
export type { Worldbook } from './worldbooks/worldbook'
