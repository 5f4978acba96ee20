/*
 * Japanese wording for the review of role cards, with the same keys and the same slots as the
 * English table.
 */
import type en from './en'

/**
 * {roleName} and {reason} are slots and keep their English spelling; the type check compares keys
 * but not slots, so a renamed slot would go unnoticed. A rejection has two texts, so that one
 * without a reason does not end in a bare colon.
 */
export default {
  'roleReview.rejectReasonTitle': '却下の理由',
  'roleReview.reasonTextPolicy': 'テキストが利用規約に違反しています',
  'roleReview.reasonImagePolicy': '画像が利用規約に違反しています',
  'roleReview.reasonIncompleteCard': 'キャラクターカードに不足があります',
  'roleReview.reasonCopyrightOrDuplicate': '著作権の問題、または重複の可能性があります',
  'roleReview.reasonMisleadingMetadata': 'タイトル、タグ、レーティングが内容と合っていません',
  'roleReview.reasonOther': 'その他',
  'roleReview.reasonRequired': '理由を選ぶか、メモを入力してください',
  'roleReview.otherRequiresText': '「その他」を選んだときは、メモを入力してください',
  'roleReview.reasonTooLong': 'メモが長すぎます',
  'roleReview.historyTypeAi': 'AIによる自動審査',
  'roleReview.historyTypeManual': '担当者による審査',
  'roleReview.historyTypePreviewHuman': 'ホームの審査',
  'roleReview.historyTypeUnknown': 'その他の審査',
  'roleReview.historyReviewerPrefix': '審査担当',
  'roleSetting.lastRejectTitle': '前回の却下理由',
  'roleSetting.lastRejectDesc': '下の理由をもとにカードを直して、もう一度審査に出してください。',
  'interaction.systemMessage': 'システムメッセージ',
  'interaction.systemRoleReviewApproved': 'キャラクターカード「{roleName}」が審査を通過しました',
  'interaction.systemRoleReviewRejected':
    'キャラクターカード「{roleName}」は審査を通過しませんでした',
  'interaction.systemRoleReviewRejectedWithReason':
    'キャラクターカード「{roleName}」は審査を通過しませんでした：{reason}',
} satisfies Record<keyof typeof en, string>
