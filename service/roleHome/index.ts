import { authoringEndpoints } from '../studio/roles/authoring'
import { roleEndpoints as details } from './detail'
import { previewPageEndpoints } from './previewPage'
import { reportProblem } from './report'
import { detailBySlug } from './slug'
import { roleStoryEndpoints } from './story'

export const roleEndpoints = [
  ...authoringEndpoints,
  ...details,
  ...previewPageEndpoints,
  reportProblem,
  detailBySlug,
  ...roleStoryEndpoints,
]
