/*
 * Traditional Chinese page titles; they must already be in that script, as tify.test.ts checks.
 */
import type en from './en'

export default {
  'pages.avatarCrop': '裁切頭像',
  'pages.backgroundGallery': '背景圖庫',
  'worldbook.createTitle': '新增世界書',
  'photoLibrary.pageTitle': '相冊',
  'promoRewards.navTitle': '宣傳有獎',
} satisfies Partial<Record<keyof typeof en, string>>
