import { shareText } from './shareText'

export const sharingEndpoints = [shareText]
