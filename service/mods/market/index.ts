/*
 * Joins the endpoints of the market, from search and details to purchases, reviews and reports,
 * into one flat list; modules with several endpoints are spread into it.
 */
import { commerceEndpoints } from './commerce'
import { detail } from './detail'
import { favoriteEndpoints } from './favorites'
import { report } from './report'
import { readEndpoints } from './reviews/read'
import { writeEndpoints } from './reviews/write'
import { search } from './search'
import { worldbook } from './worldbook'

export const marketEndpoints = [
  search,
  detail,
  ...favoriteEndpoints,
  ...commerceEndpoints,
  ...readEndpoints,
  ...writeEndpoints,
  worldbook,
  report,
]
