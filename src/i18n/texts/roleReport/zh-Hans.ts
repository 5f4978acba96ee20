/*
 * Simplified Chinese texts of the report form, with its reasons, hints and closing notice.
 */
import type en from './en'

/**
 * The keys are numbered, so reason1 to reason6 must mean the same here as in the other languages;
 * 6 is "other".
 */
export default {
  'chat.report_reason': '选择举报原因',
  'chat.report_desc': '举报说明',
  'chat.report_image': '图片证据',
  'chat.report_reason1': '淫秽或色情内容',
  'chat.report_reason2': '政治敏感内容',
  'chat.report_reason3': '侵犯隐私',
  'chat.report_reason4': '抄袭或侵犯知识产权',
  'chat.report_reason5': '诈骗',
  'chat.report_reason6': '其他',
  'chat.report_image_limit': '最多可添加 5 张图片。',
  'chat.report_desc_placeholder': '请详细描述问题',
  'chat.report_image_tip': '最多 5 张图片',
  'chat.report_reason_required': '请至少选择一个原因',
  'chat.report_success': '举报已提交',
} satisfies Record<keyof typeof en, string>
