import { feedEndpoints } from './feeds'
import { tagEndpoints } from './tags'

export const discoverEndpoints = [...feedEndpoints, ...tagEndpoints]
