/*
 * Gathers the sharing endpoints and those of the league into one list.
 */
import { leagueEndpoints } from './league'
import { recommendedRoles } from './recommended'
import { shareText } from './shareText'

export const sharingEndpoints = [shareText, recommendedRoles, ...leagueEndpoints]
