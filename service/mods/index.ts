/*
 * Gathers the mod endpoints of each area into one list, and passes on the functions for resuming
 * releases and settling orphans that are needed outside this folder.
 */
import { assetEndpoints } from './assets'
import { authoringEndpoints } from './authoring'
import { contributionEndpoints } from './contributions'
import { marketEndpoints } from './market'
import { params } from './params'
import { updateEndpoints } from './update'
import { bindingEndpoints } from './worldbooks'

export { resumeReleases } from './authoring/release'
export { orphanMods, settleOrphan } from './orphans'

export const modEndpoints = [
  params,
  ...updateEndpoints,
  ...assetEndpoints,
  ...authoringEndpoints,
  ...contributionEndpoints,
  ...bindingEndpoints,
  ...marketEndpoints,
]
