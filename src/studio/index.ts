export { findOpenTask, loadTask, type DreamTask } from './dreams/client'
export { canGenerateCard, ROLE_IDS } from './cardWriters'
export { editRole } from './draft'
export { markCardOrdered, markWorksChanged } from './works'
