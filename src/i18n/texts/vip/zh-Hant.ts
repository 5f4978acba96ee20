/*
 * Traditional Chinese for the gallery benefit, its name and its description.
 */
import type en from './en'

export default {
  'vip.character_gallery': '角色圖庫',
  'vip.character_gallery_desc': '會員可以在圖庫裡用 MJ 和 SD 模型生成角色圖片',
} satisfies Partial<Record<keyof typeof en, string>>
