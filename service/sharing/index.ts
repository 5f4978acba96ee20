import { leagueEndpoints } from './league'
import { recommendedRoles } from './recommended'
import { shareText } from './shareText'

export { seedLeague } from './league'

export const sharingEndpoints = [shareText, recommendedRoles, ...leagueEndpoints]
