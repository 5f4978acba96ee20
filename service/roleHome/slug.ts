/*
 * Describes one public role for the web, found by its id, which comes in as `slug`. The answer
 * combines the role's listed entry and card with the opening words, which are read from the full
 * role.
 */
import { accounts } from '../frame/account'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { requireAnyRole } from '../roles/access'
import { openingWords } from '../roles/greeting'
import { listedRole } from '../roles/listedRole'
import { listedCard } from '../roles/roleCard'
import { noRole } from '../roles/texts'

/** A public role for the web. Its id serves as its name there. */
export const detailBySlug = endpoint(
  'GET',
  '/ai/character/role/detailBySlug',
  { open: true, fields: { slug: text } },
  ({ fields: { slug }, ...reader }) => {
    const role = listedRole(reader.store, slug)
    // Unknown roles and roles with any other visibility, unlisted ones included, give the same
    // 404.
    if (role?.roleVisibility !== 'public') return fail(404, noRole)
    const { characterRoleId, roleName, roleDesc, ...card } = listedCard(role, reader)
    // The fields are named one by one, so whatever else `listedCard` returns doesn't go out.
    return {
      characterRoleId,
      cardType: card.cardType,
      projectId: card.projectId,
      roleName,
      roleDesc,
      isR18: role.isAdult,
      roleBackground: card.roleBackground,
      roleAvatar: card.roleAvatar,
      userName: reader.store.get(accounts, role.accountId)?.nickName ?? '',
      talkNum: card.talkNum,
      followNum: card.followNum,
      roleTag: card.roleTag,
      roleWelcome: openingWords(requireAnyRole(reader.store, slug), reader.language),
    }
  },
)
