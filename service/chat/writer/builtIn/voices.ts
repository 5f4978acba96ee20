import type { Role } from '../../../roles/role'
import { assistant } from '../../../content/lines/kinds/assistant'
import { campus } from '../../../content/lines/kinds/campus'
import { city } from '../../../content/lines/kinds/city'
import { court } from '../../../content/lines/kinds/court'
import { family } from '../../../content/lines/kinds/family'
import { fantasy } from '../../../content/lines/kinds/fantasy'
import { future } from '../../../content/lines/kinds/future'
import { game } from '../../../content/lines/kinds/game'
import { mystery } from '../../../content/lines/kinds/mystery'
import { romance } from '../../../content/lines/kinds/romance'
import { ruins } from '../../../content/lines/kinds/ruins'
import { tutor } from '../../../content/lines/kinds/tutor'
import { wuxia } from '../../../content/lines/kinds/wuxia'
import { adrian } from '../../../content/lines/roles/adrian'
import { azra } from '../../../content/lines/roles/azra'
import { bram } from '../../../content/lines/roles/bram'
import { hale } from '../../../content/lines/roles/hale'
import { kai } from '../../../content/lines/roles/kai'
import { lumi } from '../../../content/lines/roles/lumi'
import { mara } from '../../../content/lines/roles/mara'
import { minjun } from '../../../content/lines/roles/minjun'
import { miso } from '../../../content/lines/roles/miso'
import { seven } from '../../../content/lines/roles/seven'
import { theo } from '../../../content/lines/roles/theo'
import { vivienne } from '../../../content/lines/roles/vivienne'
import { wren } from '../../../content/lines/roles/wren'
import { yuna } from '../../../content/lines/roles/yuna'
import type { Voices } from '../../../content/lines/voice'

/** By the role's id: who has lines of its own, or isn't as casual as its kind. */
const ofRoles = {
  'adrian-counsel': adrian,
  'azra-dragon': azra,
  'bram-coach': bram,
  'cat-innkeeper': miso,
  'kai-netrunner': kai,
  'lumi-angel': lumi,
  'mara-detective': mara,
  'minjun-brother': minjun,
  'mr-hale': hale,
  'roland-oath': court,
  'senator-voss': mystery,
  'theo-neighbour': theo,
  'unit-seven': seven,
  'vivienne-heist': vivienne,
  'wren-radio': wren,
  'yuna-president': yuna,
} satisfies Record<string, Voices>

export type RoleWithVoice = keyof typeof ofRoles

/** The voices of each kind of stories, by its tag. */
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

/** Whether several roles speak so: then the lines don’t say what the speaker is called. */
export const isShared = (voices: Voices) => Object.values(ofKinds).includes(voices)

/** A role without a voice of its own speaks as its kind of stories does, which its first tag tells. */
export function voicesOf({ characterRoleId, tags }: Role): Voices {
  const kind = tags.find((tag) => Object.hasOwn(ofKinds, tag))
  const own = (ofRoles as Record<string, Voices>)[characterRoleId]
  return own ?? (kind ? ofKinds[kind]! : city)
}
