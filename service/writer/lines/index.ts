/*
 * Decides in whose manner a role speaks. Two tables lead to the prepared voices, one by role id
 * and one by tag, and voicesOf consults them in that order, with city as the last resort. The
 * narrators are kept apart from this, one for each language.
 */
import type { Role } from '../../roles/role'
import { assistant } from './kinds/assistant'
import { campus } from './kinds/campus'
import { city } from './kinds/city'
import { court } from './kinds/court'
import { family } from './kinds/family'
import { fantasy } from './kinds/fantasy'
import { future } from './kinds/future'
import { game } from './kinds/game'
import { mystery } from './kinds/mystery'
import { romance } from './kinds/romance'
import { ruins } from './kinds/ruins'
import { tutor } from './kinds/tutor'
import { wuxia } from './kinds/wuxia'
import { en } from './narrator/en'
import { ja } from './narrator/ja'
import { ko } from './narrator/ko'
import { chinese } from './narrator/zh-Hans'
import { adrian } from './roles/adrian'
import { azra } from './roles/azra'
import { kai } from './roles/kai'
import { mara } from './roles/mara'
import { miso } from './roles/miso'
import { theo } from './roles/theo'
import { vivienne } from './roles/vivienne'
import { wren } from './roles/wren'
import { yuna } from './roles/yuna'
import type { Voices } from './voice'

export const narrators = { en, 'zh-Hans': chinese, ja, ko }

/** By the role's id. */
const ofRoles: Record<string, Voices> = {
  'adrian-counsel': adrian,
  'azra-dragon': azra,
  'cat-innkeeper': miso,
  'kai-netrunner': kai,
  'mara-detective': mara,
  'theo-neighbour': theo,
  'vivienne-heist': vivienne,
  'wren-radio': wren,
  'yuna-president': yuna,
}

/** By tag. */
const ofKinds: Record<string, Voices> = {
  assistant,
  campus,
  crime_dark: mystery,
  cultivation: wuxia,
  family_drama: family,
  interactive_sim: game,
  isekai: fantasy,
  political: court,
  post_apocalyptic: ruins,
  romance,
  sci_fi_cyber: future,
  tool_utility: tutor,
  urban_modern: city,
}

/** A role without a voice of its own speaks as its kind of stories does, which its first tag tells. */
export function voicesOf({ characterRoleId, tags }: Role): Voices {
  // The order of the role's tags decides, not that of the table, and unknown tags are passed over:
  // ['unknown', 'romance', 'isekai'] speaks as romance.
  const kind = tags.find((tag) => tag in ofKinds)
  // A voice of the role's own wins over its tags. Without one, a role that has no known tag, or no
  // tags at all, gets city.
  return ofRoles[characterRoleId] ?? (kind ? ofKinds[kind]! : city)
}
