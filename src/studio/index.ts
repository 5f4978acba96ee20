export { canGenerateCard, ROLE_IDS } from './cardWriters'
