/*
 * Holds one Traditional Chinese hint for an empty gallery; unlisted keys are allowed, misspelled
 * ones are not.
 */
import type en from './en'

export default {
  'photoLibrary.noImagesTips': '打開角色的圖庫，生成第一張圖片',
} satisfies Partial<Record<keyof typeof en, string>>
