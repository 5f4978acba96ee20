/*
 * Wordings in five languages for refusals of the chat settings. In userDefine.ts, noSettings goes
 * with a 404 when a role has no choices to show, and membersModel with a 403 when a model is
 * refused.
 */
import type { Text } from '../../frame/language'

export const noSettings: Text = {
  en: 'Nothing has been chosen for this character yet.',
  'zh-Hans': '还没有为该角色保存设置。',
  'zh-Hant': '還沒有為該角色儲存設定。',
  ja: 'このキャラクターの設定はまだありません。',
  ko: '이 캐릭터에 저장된 설정이 아직 없어요.',
}

export const membersModel: Text = {
  en: 'This model is for members. Please choose another one.',
  'zh-Hans': '这个模型仅限会员使用，请选择其他模型。',
  'zh-Hant': '這個模型僅限會員使用，請選擇其他模型。',
  ja: 'このモデルはメンバー限定です。別のモデルを選んでください。',
  ko: '멤버 전용 모델이에요. 다른 모델을 골라 주세요.',
}

export const noTemplate: Text = {
  en: 'This template no longer exists.',
  'zh-Hans': '该模板已不存在。',
  'zh-Hant': '該範本已不存在。',
  ja: 'このテンプレートはもうありません。',
  ko: '찾을 수 없는 템플릿이에요.',
}
