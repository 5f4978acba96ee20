/*
 * Gathers the endpoints around a role's own page into one list; the groups are spread, single
 * endpoints stand as they are.
 */
import { cardPreview } from './cardPreview'
import { commentEndpoints } from './comments'
import { roleEndpoints as details } from './detail'
import { previewPageEndpoints } from './previewPage'
import { reportProblem } from './report'
import { detailBySlug } from './slug'
import { roleStoryEndpoints } from './story'

export const roleHomeEndpoints = [
  ...details,
  ...previewPageEndpoints,
  reportProblem,
  detailBySlug,
  ...roleStoryEndpoints,
  cardPreview,
  ...commentEndpoints,
]
