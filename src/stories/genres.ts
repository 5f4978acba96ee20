import type { TextKey } from '@/i18n'
import type { GenreId } from './premise'

/** In the order in which authors choose from them, with the colours of their chips. */
export const genres = {
  romance: { label: 'sc.genreRomance', color: '#FF7EAA' },
  mystery: { label: 'sc.genreMystery', color: '#6E83FF' },
  horror: { label: 'sc.genreHorror', color: '#B08AFF' },
  adventure: { label: 'sc.genreAdventure', color: '#F5C542' },
  slice_of_life: { label: 'sc.genreSliceOfLife', color: '#4ADE80' },
  scifi: { label: 'sc.genreScifi', color: '#5EE0E0' },
} as const satisfies Record<GenreId, { label: TextKey; color: string }>
