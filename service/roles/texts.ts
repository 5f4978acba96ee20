/*
 * Messages and default rules about roles, each written out in five languages.
 */
import type { Text } from '../frame/language'

/**
 * It names both cases in one sentence, so whoever reads it can't tell a private role from one that
 * doesn't exist.
 */
export const noRole: Text = {
  en: 'This character doesn’t exist, or isn’t public.',
  'zh-Hans': '该角色不存在，或未公开。',
  'zh-Hant': '該角色不存在，或未公開。',
  ja: 'このキャラクターは存在しないか、公開されていません。',
  ko: '없거나 공개되지 않은 캐릭터예요.',
}

/** For those who still have a chat with it. */
export const roleWasDeleted: Text = {
  en: 'This character was deleted. You can still read your chats with it.',
  'zh-Hans': '该角色已被删除，之前的对话仍可以查看。',
  'zh-Hant': '該角色已被刪除，之前的對話仍可以查看。',
  ja: 'このキャラクターは削除されました。これまでの会話は引き続き読めます。',
  ko: '삭제된 캐릭터예요. 지금까지 나눈 대화는 계속 볼 수 있어요.',
}

/** What holds for a role whose author wrote no rules about content. */
export const usualRules: Text = {
  en: 'Stay in character. Respect the limits that the user sets.',
  'zh-Hans': '始终保持角色身份，尊重用户设定的界限。',
  'zh-Hant': '始終保持角色身分，尊重使用者設定的界限。',
  ja: '役になりきり、ユーザーが決めた一線を越えないこと。',
  ko: '캐릭터를 유지하고, 사용자가 정한 선을 지키세요.',
}

/**
 * The limit is written into each translation by hand, with or without a comma, so a new limit
 * means changing all five.
 */
export const longRole: Text = {
  en: 'The texts of this character are too long. 50,000 characters fit in all of them together.',
  'zh-Hans': '这个角色的文字太长了，总共最多 50000 字。',
  'zh-Hant': '這個角色的文字太長了，總共最多 50000 字。',
  ja: 'このキャラクターの文章が長すぎます。合計50,000文字まで入力できます。',
  ko: '이 캐릭터의 글이 너무 길어요. 모두 합쳐 50,000자까지 쓸 수 있어요.',
}
