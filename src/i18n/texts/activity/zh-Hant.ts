/*
 * Traditional Chinese wording for this area, where `satisfies` refuses keys that English lacks and
 * `Partial` lets others be left out.
 */
import type en from './en'

export default {
  'interaction.likedRole': '對{roleName}按讚',
  'interaction.likedComment': '對你的留言按讚',
} satisfies Partial<Record<keyof typeof en, string>>
