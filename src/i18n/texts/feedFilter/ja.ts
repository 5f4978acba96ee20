/*
 * Japanese texts for filtering and sorting the card feed, with a value for each key of the English
 * object.
 */
import type en from './en'

/**
 * Descending time is worded as newest first and ascending as oldest first; swapping them would
 * reverse what the user expects.
 */
export default {
  'square.filterTitle': '絞り込み',
  'square.sortDirection': '並び順',
  'square.sortDesc': '高い順',
  'square.sortAsc': '低い順',
  'square.sortByTimeDesc': '新しい順',
  'square.sortByTimeAsc': '古い順',
  'square.cardType': 'カードの種類',
  'square.multiSelectHint': '複数選択可',
  'square.cardTypeAll': 'すべての種類',
  'square.cardTypeMaleGod': 'イケメン',
  'square.cardTypeGoddess': '美女',
  'square.cardTypeSystem': 'シミュレーション',
  'square.cardTypeOriginal': 'オリジナル',
  'square.cardTypeAnime': 'ゲーム・アニメ',
  'square.cardTypeMovie': '映画・小説',
  'square.cardTypeInteractive': 'インタラクティブストーリー',
  'square.cardTypeOther': 'その他',
} satisfies Record<keyof typeof en, string>
