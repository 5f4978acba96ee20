type Id = string | number

/** A role as every list of the service delivers it. Readers ignore fields that they don't name. */
export interface RoleCard {
  characterRoleId?: Id
  roleId?: Id
  id?: Id
  conversationRoleId?: Id
  roleName?: string
  /** Its name on some rankings. */
  name?: string
  roleDesc?: string
  roleAvatar?: string
  roleBackground?: string
  /** JSON: a list of `{text}`. */
  roleTag?: string
  talkNum?: number | string
  followNum?: number | string
  /** "home" opens the role's home page, anything else its chat room. */
  roleEntry?: string
  /** "galgame" is a visual novel, which opens its title screen. */
  cardType?: string
  projectId?: Id
  contentRating?: string
  isR18?: number
  recommendStatus?: string
  /** Where the recommendations placed it. */
  slotType?: string
  authorName?: string
  authorNickname?: string
  authorAvatar?: string
  authorId?: Id
  accountId?: Id
  lastUpdateTime?: string
  contentLastEditedAt?: string
  lastViewedAt?: string
}

type Kind = Pick<RoleCard, 'cardType' | 'projectId'>

export const isVisualNovel = (role: Kind) => role.cardType === 'galgame'

/** The title screen of a visual novel. */
export const novelUrlOf = (role: Kind) =>
  isVisualNovel(role) && role.projectId
    ? (`/pages/galgame/title?projectId=${role.projectId}` as const)
    : undefined

/** Tells the roles of a list apart, and chooses the colours behind their pictures. */
export const cardKey = (role: RoleCard): Id =>
  role.characterRoleId ?? role.id ?? role.roleName ?? ''

export const hasChats = ({ talkNum }: RoleCard) => talkNum !== 0 && !!talkNum

/** The tags of a role; none when the service sent something else than a list. */
export function tagsOf({ roleTag }: RoleCard): string[] {
  if (!roleTag) return []
  try {
    const tags: unknown = JSON.parse(roleTag)
    return Array.isArray(tags) ? tags.flatMap((tag) => tag?.text ?? []) : []
  } catch {
    return []
  }
}
