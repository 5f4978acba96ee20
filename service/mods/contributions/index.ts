/*
 * Joins the endpoints for proposing, settling and discussing into one list.
 */
import { comments } from './comments'
import { proposing } from './proposing'
import { settling } from './settling'

export const contributionEndpoints = [...proposing, ...settling, ...comments]
