/*
 * Japanese hero texts; the lists may be shorter than the English ones, here three titles against
 * six.
 */
import type en from './en'

export default {
  'hero.titles': [
    'あなたに応えてくれる物語へ',
    'あなたを覚えているキャラクターに会いに行こう',
    '最初のひと言から、物語が動き出す',
  ].join('|'),
  'hero.chipSets': ['ファンタジー,恋愛,ミステリー', 'SF,冒険,日常', '異世界,学園,歴史'].join('|'),
  'hero.metas': '自分のキャラも作れる,5言語対応,無料ではじめられる',
  'hero.cta': 'サインアップで全部解放',
} satisfies Record<keyof typeof en, string>
