import type { TextKey } from '@/i18n'

/** What players can vote for, in the order in which it is shown. */
export const tagLibrary = {
  genre: [
    'visual-novel',
    'dating-sim',
    'otome',
    'bl',
    'yuri',
    'interactive-fiction',
    'adventure',
    'rpg-elements',
    'fps',
  ],
  theme: ['school', 'fantasy', 'sci-fi', 'historical', 'modern', 'isekai', 'supernatural'],
  mood: ['healing', 'dark', 'comedy', 'tearjerker', 'mystery', 'psychological'],
  feature: ['multiple-endings', 'story-rich', 'choice-driven', 'harem', 'character-development'],
  style: ['anime', 'kawaii'],
} as const

export type TagCategory = keyof typeof tagLibrary

/** Authors and services may name tags that have no text here: those show as they are called. */
export const tagKey = (tagId: string) => `galgame.tags.${tagId}` as TextKey

interface Tag {
  tagId: string
  /** Votes. */
  count: number
}

const mostVoted = 4

/** The author's tags, then those that players vote for most. */
export function displayTags(authorTags: string[], userTags: Tag[]): Tag[] {
  const shown = authorTags.map((tagId) => ({ tagId, count: 0 }))
  for (const { tagId, count } of userTags.slice(0, mostVoted)) {
    const known = shown.find((tag) => tag.tagId === tagId)
    if (known) known.count = count
    else shown.push({ tagId, count })
  }
  return shown
}
