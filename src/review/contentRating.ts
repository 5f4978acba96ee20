/** From the mildest to the strictest. */
export const CONTENT_RATINGS = ['G', 'PG', 'PG12', 'PG15', 'R18'] as const

export type ContentRating = (typeof CONTENT_RATINGS)[number]

export const normalizeContentRating = (rating: unknown): ContentRating | '' =>
  CONTENT_RATINGS.find(
    (known) =>
      known ===
      String(rating || '')
        .trim()
        .toUpperCase(),
  ) ?? ''

/** The stricter of two ratings decides for the whole. */
export function stricterRating(one: unknown, other: unknown): ContentRating | '' {
  const ranks = [one, other].map((rating) =>
    (CONTENT_RATINGS as readonly string[]).indexOf(normalizeContentRating(rating)),
  )
  return CONTENT_RATINGS[Math.max(...ranks)] ?? ''
}

interface RatedRole {
  contentRating?: string
  isR18?: boolean | number
}

/** A rating counts more than the author's own word. */
export const getRoleContentRating = (role?: RatedRole): ContentRating | '' =>
  normalizeContentRating(role?.contentRating) || (role?.isR18 ? 'R18' : '')

export const shouldShowRoleNsfwBadge = (role?: RatedRole) => getRoleContentRating(role) === 'R18'
