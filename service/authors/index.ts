/*
 * Joins the endpoints for author pages, following, hiding and banning into one list.
 */
import { banEndpoint } from './ban'
import { followEndpoints } from './follow'
import { hiddenAuthorEndpoints } from './hidden'
import { authorPageEndpoints } from './page'

export const authorEndpoints = [
  ...authorPageEndpoints,
  ...followEndpoints,
  ...hiddenAuthorEndpoints,
  banEndpoint,
]
