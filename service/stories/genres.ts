/*
 * Gives the name of a genre in each language, so that stories keep just the id and `premiseList`
 * picks the name for its reader.
 */
import type { GenreId } from '@/stories/premise'
import type { Text } from '../frame/language'

/**
 * As a `Record` over `GenreId`, it doesn't compile while a genre has no entry.
 */
export const genreNames: Record<GenreId, Text> = {
  romance: { en: 'Romance', 'zh-Hans': '恋爱', 'zh-Hant': '戀愛', ja: '恋愛', ko: '로맨스' },
  mystery: {
    en: 'Mystery',
    'zh-Hans': '悬疑',
    'zh-Hant': '懸疑',
    ja: 'ミステリー',
    ko: '미스터리',
  },
  horror: { en: 'Horror', 'zh-Hans': '恐怖', 'zh-Hant': '恐怖', ja: 'ホラー', ko: '공포' },
  adventure: { en: 'Adventure', 'zh-Hans': '冒险', 'zh-Hant': '冒險', ja: '冒険', ko: '모험' },
  slice_of_life: {
    en: 'Slice of Life',
    'zh-Hans': '日常',
    'zh-Hant': '日常',
    ja: '日常',
    ko: '일상',
  },
  scifi: { en: 'Sci-Fi', 'zh-Hans': '科幻', 'zh-Hant': '科幻', ja: 'SF', ko: 'SF' },
}
