/*
 * Gathers the endpoints for authoring mods into one list, so that whoever registers them needs a
 * single import. Groups that come as arrays are spread to keep it flat.
 */
import { derive } from './derive'
import { imageEndpoints } from './images'
import { industryImport } from './industryImport'
import { marketplaceEndpoints } from './marketplace'
import { packageEndpoints } from './packages'
import { permanentize } from './permanentize'
import { publishEndpoints } from './publish'
import { readEndpoints } from './read'
import { save } from './save'
import { tier } from './tier'

export const authoringEndpoints = [
  ...readEndpoints,
  derive,
  save,
  ...publishEndpoints,
  permanentize,
  ...marketplaceEndpoints,
  tier,
  ...imageEndpoints,
  industryImport,
  ...packageEndpoints,
]
