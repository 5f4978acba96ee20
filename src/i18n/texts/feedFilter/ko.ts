/*
 * Korean texts for the filter and sort options of the card feed, held to the English key set.
 */
import type en from './en'

/**
 * sortByTimeDesc reads as newest first (최신순), so the key gives the direction and the text its
 * meaning.
 */
export default {
  'square.filterTitle': '필터',
  'square.sortDirection': '정렬 순서',
  'square.sortDesc': '높은 순',
  'square.sortAsc': '낮은 순',
  'square.sortByTimeDesc': '최신순',
  'square.sortByTimeAsc': '오래된 순',
  'square.cardType': '카드 종류',
  'square.multiSelectHint': '여러 개 선택 가능',
  'square.cardTypeAll': '모든 종류',
  'square.cardTypeMaleGod': '남신',
  'square.cardTypeGoddess': '여신',
  'square.cardTypeSystem': '시뮬레이션',
  'square.cardTypeOriginal': '오리지널',
  'square.cardTypeAnime': '게임·애니메이션',
  'square.cardTypeMovie': '영화·소설',
  'square.cardTypeInteractive': '인터랙티브 스토리',
  'square.cardTypeOther': '기타',
} satisfies Record<keyof typeof en, string>
