/** A role of a story as the service sends it. What it lacks is read from the character behind it. */
export interface StoryRole {
  roleId?: string
  id?: string
  /** The author's own character that it was made from. */
  characterId?: string
  inlineName?: string
  inlineDesc?: string
  inlineAvatar?: string
  goal?: string
  secret?: string
  relationships?: string
  roleTitle?: string
  role?: string
  color?: string
  stage?: string
  tags?: string[]
  roleName?: string
  characterName?: string
  name?: string
  roleDetailDesc?: string
  roleDesc?: string
  description?: string
  intro?: string
  roleAvatar?: string
  avatar?: string
}

/** A role of a story as all screens show it. */
export interface CastMember {
  id: string
  characterId: string
  name: string
  description: string
  avatar: string
  title: string
  goal: string
  secret: string
  relationships: string
  color: string
  stage: string
  tags: string[]
}

export function readCast(answer: unknown): CastMember[] {
  const { roles = answer } = (answer ?? {}) as { roles?: unknown }
  return Array.isArray(roles) ? roles.map(readMember) : []
}

function readMember(role: StoryRole): CastMember {
  return {
    id: role.roleId || role.id || role.characterId || '',
    characterId: role.characterId || '',
    name: role.inlineName || role.roleName || role.characterName || role.name || '',
    description:
      role.inlineDesc ||
      role.roleDetailDesc ||
      role.roleDesc ||
      role.description ||
      role.intro ||
      '',
    avatar: role.inlineAvatar || role.roleAvatar || role.avatar || '',
    title: role.roleTitle || role.role || '',
    goal: role.goal || '',
    secret: role.secret || '',
    relationships: role.relationships || '',
    color: role.color || '',
    stage: role.stage || '',
    tags: Array.isArray(role.tags) ? role.tags : [],
  }
}

/**
 * Whom a key means: an id within the story, that of the author's own character, or what an AI made
 * of either, the beginning of an id or a name.
 */
export function findMember(cast: CastMember[], key = ''): CastMember | undefined {
  if (!key) return undefined
  const written = key.toLowerCase()
  return (
    cast.find(({ id }) => id === key) ??
    cast.find(({ characterId }) => characterId === key) ??
    cast.find(
      ({ id, name }) => id.toLowerCase().startsWith(written) || name.toLowerCase() === written,
    )
  )
}

const playerColors = ['#465CFF', '#6831FF', '#F5C542', '#09BE4F']

/** In the player each member has a colour by its place in the cast. */
export const playerColorOf = (cast: CastMember[], id = ''): string =>
  playerColors[cast.findIndex((member) => member.id === id) % playerColors.length] ?? '#F5C542'
