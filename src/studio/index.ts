export { canGenerateCard, ROLE_IDS } from './cardWriters'
export { markWorksChanged } from './works'
