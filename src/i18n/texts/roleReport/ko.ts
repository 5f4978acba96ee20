/*
 * Korean texts of the report form, from the choice of a reason to the notice that the report was
 * made.
 */
import type en from './en'

/**
 * A key that is left out here, or that the English table lacks, fails the type check.
 */
export default {
  'chat.report_reason': '신고 사유 선택',
  'chat.report_desc': '신고 내용',
  'chat.report_image': '증거 이미지',
  'chat.report_reason1': '음란하거나 선정적인 내용',
  'chat.report_reason2': '정치적으로 민감한 내용',
  'chat.report_reason3': '사생활 침해',
  'chat.report_reason4': '표절 또는 지식재산권 침해',
  'chat.report_reason5': '사기',
  'chat.report_reason6': '기타',
  'chat.report_image_limit': '이미지는 5장까지 넣을 수 있어요.',
  'chat.report_desc_placeholder': '무엇이 문제인지 자세히 적어 주세요',
  'chat.report_image_tip': '이미지는 5장까지',
  'chat.report_reason_required': '사유를 하나 이상 골라 주세요',
  'chat.report_success': '신고했어요',
} satisfies Record<keyof typeof en, string>
