/*
 * Simplified Chinese texts for the filter and sort options of the card feed, held to the English
 * key set.
 */
import type en from './en'

/**
 * The time orders spell out their direction, from new to old and from old to new.
 */
export default {
  'square.filterTitle': '筛选',
  'square.sortDirection': '排序方式',
  'square.sortDesc': '从高到低',
  'square.sortAsc': '从低到高',
  'square.sortByTimeDesc': '按时间从新到旧',
  'square.sortByTimeAsc': '按时间从旧到新',
  'square.cardType': '卡片类型',
  'square.multiSelectHint': '可多选',
  'square.cardTypeAll': '全部类型',
  'square.cardTypeMaleGod': '男神',
  'square.cardTypeGoddess': '女神',
  'square.cardTypeSystem': '系统',
  'square.cardTypeOriginal': '原创角色',
  'square.cardTypeAnime': '二次元·游戏',
  'square.cardTypeMovie': '影视小说',
  'square.cardTypeInteractive': '互动剧情',
  'square.cardTypeOther': '其他',
} satisfies Record<keyof typeof en, string>
