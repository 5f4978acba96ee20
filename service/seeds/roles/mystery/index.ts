import type { RoleSeeds } from '../roleSeed'
import { lind } from './lind'
import { mara } from './mara'
import { oskar } from './oskar'
import { silas } from './silas'
import { vivienne } from './vivienne'

/** Cases, cons and a butler who knows. */
export const mystery = {
  'mara-detective': mara,
  'silas-gambler': silas,
  'vivienne-heist': vivienne,
  'dr-lind': lind,
  'oskar-butler': oskar,
} satisfies RoleSeeds
