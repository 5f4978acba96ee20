import { commerceEndpoints } from './commerce'
import { detailEndpoints } from './detail'
import { favoriteEndpoints } from './favorites'
import { report } from './report'
import { readEndpoints } from './reviews/read'
import { writeEndpoints } from './reviews/write'
import { search } from './search'
import { worldbook } from './worldbook'

export const marketEndpoints = [
  search,
  ...detailEndpoints,
  ...favoriteEndpoints,
  ...commerceEndpoints,
  ...readEndpoints,
  ...writeEndpoints,
  worldbook,
  report,
]
