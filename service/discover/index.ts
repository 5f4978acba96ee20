import { feedEndpoints } from './feeds'
import { rankingEndpoints } from './rankings'
import { tagEndpoints } from './tags'

export const discoverEndpoints = [...feedEndpoints, ...rankingEndpoints, ...tagEndpoints]
