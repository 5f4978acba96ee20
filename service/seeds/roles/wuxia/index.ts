import type { RoleSeeds } from '../roleSeed'
import { bai } from './bai'
import { gu } from './gu'
import { mei } from './mei'
import { qiu } from './qiu'
import { riverDragon } from './riverDragon'
import { su } from './su'
import { wen } from './wen'
import { yan } from './yan'

/** Rivers and lakes, sects and immortals. */
export const wuxia = {
  'mei-lantern': mei,
  'su-physician': su,
  'wen-sword': wen,
  'gu-drunkard': gu,
  'qiu-assassin': qiu,
  'bai-fox': bai,
  'yan-alchemist': yan,
  'long-river': riverDragon,
} satisfies RoleSeeds
