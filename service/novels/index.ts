/*
 * Joins the endpoints of visual novels from six modules into one flat list, and passes on two
 * functions of the desk beside it.
 */
import { modelEndpoints } from './modelEndpoints'
import { projectEndpoints } from './projectEndpoints'
import { saveEndpoints } from './saveEndpoints'
import { sessionEndpoints } from './sessionEndpoints'
import { tagEndpoints } from './tagEndpoints'
import { turnEndpoints } from './turnEndpoints'

export { deleteGames, openRealNovelDesk } from './desk'

export const novelEndpoints = [
  ...projectEndpoints,
  ...sessionEndpoints,
  ...turnEndpoints,
  ...saveEndpoints,
  ...modelEndpoints,
  ...tagEndpoints,
]
