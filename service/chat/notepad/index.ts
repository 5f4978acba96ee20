/*
 * Joins the endpoint lists of the notepad, its directives, templates and share codes into one.
 */
import { directiveEndpoints } from './directives'
import { notepadEndpoints } from './notepad'
import { shareCodeEndpoints } from './shareCodes'
import { templateEndpoints } from './templates'

export const noteEndpoints = [
  ...notepadEndpoints,
  ...directiveEndpoints,
  ...templateEndpoints,
  ...shareCodeEndpoints,
]
