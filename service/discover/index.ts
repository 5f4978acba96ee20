/*
 * Gathers the endpoints of feeds, rankings, tags and search into one exported list.
 */
import { feedEndpoints } from './feeds'
import { rankingEndpoints } from './rankings'
import { searchEndpoints } from './search'
import { tagEndpoints } from './tags'

export const discoverEndpoints = [
  ...feedEndpoints,
  ...rankingEndpoints,
  ...tagEndpoints,
  ...searchEndpoints,
]
