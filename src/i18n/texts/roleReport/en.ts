/**
 * Holds the English texts for reporting content: the reasons, a description and image evidence.
 * The limit of 5 images is written in both report_image_limit and report_image_tip, so change them
 * together. The required message asks for at least one reason, so several may be chosen.
 */
const texts = {
  'chat.report_reason': 'Select Report Reason',
  'chat.report_desc': 'Report Description',
  'chat.report_image': 'Image Evidence',
  'chat.report_reason1': 'Obscene or pornographic content',
  'chat.report_reason2': 'Politically sensitive content',
  'chat.report_reason3': 'Privacy violation',
  'chat.report_reason4': 'Plagiarism or IP infringement',
  'chat.report_reason5': 'Scam or fraud',
  'chat.report_reason6': 'Other',
  'chat.report_image_limit': 'You can add up to 5 images.',
  'chat.report_desc_placeholder': 'Describe the issue in detail',
  'chat.report_image_tip': 'Max 5 images',
  'chat.report_reason_required': 'Please select at least one reason',
  'chat.report_success': 'Report submitted',
} as const

export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    roleReport: typeof texts
  }
}
