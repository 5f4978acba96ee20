import type { RoleSeeds } from '../roleSeed'
import { aurel } from './aurel'
import { ferro } from './ferro'
import { keeper } from './keeper'
import { liu } from './liu'
import { minjun } from './minjun'
import { ophelia } from './ophelia'
import { pixel } from './pixel'
import { sage } from './sage'
import { voss } from './voss'

/** Family, courts, teachers and companions. */
export const home = {
  'grandma-liu': liu,
  'uncle-ferro': ferro,
  'minjun-brother': minjun,
  'regent-aurel': aurel,
  'senator-voss': voss,
  'dungeon-master': keeper,
  'ophelia-tutor': ophelia,
  'pixel-barista': pixel,
  'mentor-sage': sage,
} satisfies RoleSeeds
