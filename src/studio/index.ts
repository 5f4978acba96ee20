export { findOpenTask, loadTask, type DreamTask } from './dreams/client'
export { canGenerateCard, GENERATE_CARD_NOW_LABELS, ROLE_IDS } from './cardWriters'
export { editRole } from './draft'
export { markCardOrdered, markWorksChanged } from './works'
