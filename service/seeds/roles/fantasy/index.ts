import type { RoleSeeds } from '../roleSeed'
import { azra } from './azra'
import { elowen } from './elowen'
import { isolde } from './isolde'
import { lumi } from './lumi'
import { miso } from './miso'
import { morgana } from './morgana'
import { nerissa } from './nerissa'
import { orrin } from './orrin'
import { pip } from './pip'
import { roland } from './roland'
import { tamsin } from './tamsin'
import { vesper } from './vesper'

/** Forests, oaths, dragons and one very good inn. */
export const fantasy = {
  'elowen-warden': elowen,
  'roland-oath': roland,
  'vesper-demon': vesper,
  'morgana-brew': morgana,
  'isolde-queen': isolde,
  'pip-apprentice': pip,
  'azra-dragon': azra,
  'lumi-angel': lumi,
  'tamsin-thief': tamsin,
  'orrin-smith': orrin,
  'nerissa-tide': nerissa,
  'cat-innkeeper': miso,
} satisfies RoleSeeds
