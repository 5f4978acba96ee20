/*
 * Japanese texts of a report form: the reasons to pick from, the description, the pictures and the
 * notices about them.
 */
import type en from './en'

/**
 * The limit of 5 pictures is written out in two texts, so a new limit means changing both.
 */
export default {
  'chat.report_reason': '通報の理由を選ぶ',
  'chat.report_desc': 'くわしい内容',
  'chat.report_image': '画像',
  'chat.report_reason1': 'わいせつ・ポルノ',
  'chat.report_reason2': '政治的に問題のある内容',
  'chat.report_reason3': 'プライバシーの侵害',
  'chat.report_reason4': '盗用・著作権の侵害',
  'chat.report_reason5': '詐欺',
  'chat.report_reason6': 'その他',
  'chat.report_image_limit': '画像は5枚まで追加できます。',
  'chat.report_desc_placeholder': '問題をくわしく書いてください',
  'chat.report_image_tip': '画像は5枚まで',
  'chat.report_reason_required': '理由を1つ以上選んでください',
  'chat.report_success': '通報を受け付けました',
} satisfies Record<keyof typeof en, string>
