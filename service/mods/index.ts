import { assetEndpoints } from './assets'
import { authoringEndpoints } from './authoring'
import { contributionEndpoints } from './contributions'
import { list } from './list'
import { params } from './params'
import { toggleEndpoints } from '../chat/mods/toggle'
import { updateEndpoints } from './update'

export { resumeReleases } from './authoring/release'

export const modEndpoints = [
  list,
  ...toggleEndpoints,
  params,
  ...updateEndpoints,
  ...assetEndpoints,
  ...authoringEndpoints,
  ...contributionEndpoints,
]
