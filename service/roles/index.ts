/*
 * Joins the role endpoints of the neighbouring modules into one list, spreading those that come as
 * lists.
 */
import { roleEndpoints as details } from './detail'
import { previewPageEndpoints } from './previewPage'
import { reportProblem } from './report'
import { detailBySlug } from './slug'
import { roleStoryEndpoints } from './story'

export const roleEndpoints = [
  ...details,
  ...previewPageEndpoints,
  reportProblem,
  detailBySlug,
  ...roleStoryEndpoints,
]
