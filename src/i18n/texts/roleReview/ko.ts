/*
 * Korean wording for the review of role cards, checked key by key against the English table.
 */
import type en from './en'

/**
 * In the system messages the particle 가 follows 카드 and not {roleName}. The right particle depends
 * on the last sound of the word before it, so a name directly in front would need 이 in some cases
 * and 가 in others. Keep a fixed noun between the two when rewording.
 */
export default {
  'roleReview.rejectReasonTitle': '반려 사유',
  'roleReview.reasonTextPolicy': '텍스트가 운영 정책에 어긋나요',
  'roleReview.reasonImagePolicy': '이미지가 운영 정책에 어긋나요',
  'roleReview.reasonIncompleteCard': '캐릭터 카드에 빠진 내용이 있어요',
  'roleReview.reasonCopyrightOrDuplicate': '저작권 문제나 중복일 수 있어요',
  'roleReview.reasonMisleadingMetadata': '제목, 태그, 등급이 내용과 맞지 않아요',
  'roleReview.reasonOther': '기타',
  'roleReview.reasonRequired': '사유를 고르거나 메모를 적어 주세요',
  'roleReview.otherRequiresText': '‘기타’를 고르면 메모도 적어 주세요',
  'roleReview.reasonTooLong': '메모가 너무 길어요',
  'roleReview.historyTypeAi': 'AI 자동 심사',
  'roleReview.historyTypeManual': '담당자 심사',
  'roleReview.historyTypePreviewHuman': '홈 페이지 심사',
  'roleReview.historyTypeUnknown': '기타 심사',
  'roleReview.historyReviewerPrefix': '심사 담당',
  'roleSetting.lastRejectTitle': '지난번 반려 사유',
  'roleSetting.lastRejectDesc': '아래 사유에 맞춰 카드를 고친 뒤 다시 심사를 신청해 주세요.',
  'interaction.systemMessage': '시스템 메시지',
  'interaction.systemRoleReviewApproved': '“{roleName}” 카드가 심사를 통과했어요',
  'interaction.systemRoleReviewRejected': '“{roleName}” 카드가 심사에서 반려됐어요',
  'interaction.systemRoleReviewRejectedWithReason':
    '“{roleName}” 카드가 심사에서 반려됐어요: {reason}',
} satisfies Record<keyof typeof en, string>
