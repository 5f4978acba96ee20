/*
 * Joins the market's endpoints into one list, with search ahead of the other groups.
 */
import { commerceEndpoints } from './commerce'
import { detailEndpoints } from './detail'
import { favoriteEndpoints } from './favorites'
import { search } from './search'

export const marketEndpoints = [
  search,
  ...detailEndpoints,
  ...favoriteEndpoints,
  ...commerceEndpoints,
]
