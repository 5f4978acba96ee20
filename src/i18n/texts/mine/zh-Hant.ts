/*
 * Traditional Chinese wording for six profile, album, logout and theme texts; Partial leaves the
 * other keys optional.
 */
import type en from './en'

export default {
  'mine.editProfile': '編輯個資',
  'mine.main.photoLibrary': '相冊',
  'mine.main.viewAlbum': '查看相冊',
  'mine.main.logoutConfirmTitle': '確認登出',
  'mine.main.logoutConfirmContent': '確定要登出嗎？',
  'mine.theme_mode.system_desc': '依 OS 偏好；無偏好時依時段（白天 / 夜間 / 深夜）自動切換',
} satisfies Partial<Record<keyof typeof en, string>>
