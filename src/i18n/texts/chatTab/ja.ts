/*
 * Japanese texts for the chat tab, from section headings to empty states and removal questions.
 * The satisfies check compares keys with the English object but sees values as plain strings, so a
 * lost {n} would pass unnoticed.
 */
import type en from './en'

/**
 * Three texts call the Discover page 「広場」; change them together so that users are sent to one
 * name.
 */
export default {
  'chat.section.newUpdates': '新着',
  'chat.section.chat': '✦ チャット',
  'chat.section.followingEmpty': '✦ フォロー中 · まだいません',
  'chat.section.pinned': 'ピン留め',
  'chat.section.today': '今日',
  'chat.section.yesterday': '昨日',
  'chat.section.thisWeek': '今週',
  'chat.section.earlier': 'それ以前',
  'chat.empty.title': '最初のチャットを始めよう',
  'chat.empty.subtitle': '「広場」で気になるキャラクターを見つけて、話しかけてみましょう',
  'chat.empty.cta': '「広場」を見る ›',
  'chat.empty.secondary': '✦ 人気のおすすめを見る ›',
  'chat.followingEyebrowPlain': 'フォロー中 · {n}',
  'chat.banner.newUnread': '新着{n}件 · タップして表示',
  'chat.remove_session_title': '会話を削除',
  'chat.remove_session_content_with_save':
    'このプレイにはセーブデータがあります。削除するとセーブも消えます。削除しますか？',
  'chat.remove_session_content_no_save': '一覧から消え、元に戻せません。削除しますか？',
  'chat.remove_session_failed': '削除できませんでした。しばらくしてからもう一度お試しください。',
  'follow.empty.title': 'まだフォローしていません',
  'follow.empty.subtitle': 'キャラクターカードで「フォロー」をタップすると、更新がここに届きます。',
  'follow.empty.cta': '「広場」で探す ›',
  'follow.empty.secondary': '✦ 人気の作者を見る ›',
  'interaction.empty': 'まだメッセージはありません',
} satisfies Record<keyof typeof en, string>
