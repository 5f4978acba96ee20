import type { AiModeration } from './aiModeration'
import type { RoleCard } from './roleCard'

/** A role as its own record tells of it. */
export interface RoleDetail extends RoleCard {
  /** For its author and for administrators. */
  roleDetailDesc?: string
  userName?: string
  roleOutputContract?: string
  jailbreak?: string
  welcome?: string
  roleWelcome?: string
  roleSpeech?: string
  /** The name of its voice. */
  roleSpeechDesc?: string
  speechSpeed?: number
  talkExample?: { roleType: 'user' | 'ai'; content: string }[]
  commentNum?: number
  isFollow?: boolean
  /** The viewer follows its author. */
  isUserFollow?: boolean
  /** The author's id, by which their own page opens. */
  accountNumId?: string | number
  createTime?: string
  roleVisibility?: 'public' | 'unlisted' | 'private' | 'waitReview'
  reviewStatus?: string
  reviewReason?: string
  textContentRating?: string
  imageContentRating?: string
  aiModeration?: AiModeration
  /** The page that its author designed. */
  hasPreviewPage?: boolean
  previewShowComments?: boolean
  hasConversation?: boolean
}
