/*
 * Takes a user's report about a role and passes it on to the administrators with a link, a quote
 * and up to five pictures. The pictures change their owner on the way, so that they outlast the
 * account which sent them.
 */
import { reported } from '../activity/texts'
import { tellAdministrators } from '../activity/tellAdministrators'
import { administrators, type Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { line, optional, text, textUpTo } from '../frame/fields'
import { requireLivingRole } from '../roles/access'
import { picturesIn } from '../uploads/keepPictures'
import { uploads } from '../uploads/upload'

const mostPictures = 5

/** What a user thinks is wrong with a role, or with something that it said. */
export const reportProblem = endpoint(
  'POST',
  '/ai/character/reportProblem',
  {
    account: 'evenBanned',
    fields: {
      roleId: text,
      type: textUpTo(1000),
      description: optional(textUpTo(500)),
      imageUrl: optional(textUpTo(2000)),
      messageContent: optional(line),
    },
  },
  ({ fields: { roleId, type, description, imageUrl = '', messageContent }, ...reader }) => {
    const { store, account } = reader
    const { characterRoleId, roleName } = requireLivingRole(reader, roleId)
    const quote = messageContent && `“${messageContent}”`
    // `handedIn` runs inside as well, so the change of owner and the message to the administrators
    // are stored together or not at all.
    store.transaction(() =>
      tellAdministrators(store, account, {
        sentence: reported.role,
        what: roleName,
        why: [type, description, quote].filter(Boolean).join('\n'),
        deepLink: `/pages/chat/roleDetail?roleId=${encodeURIComponent(characterRoleId)}`,
        pictures: handedIn(reader, imageUrl),
      }),
    )
  },
)

/** Pictures of a report belong to an administrator from now on: their sender may leave. */
function handedIn({ store, account }: Asker<Account>, imageUrl: string): string[] {
  // The last administrator in the list keeps the pictures; without one, they stay with their
  // sender.
  const keeper = administrators(store).at(-1) ?? account
  return picturesIn({ imageUrl })
    .slice(0, mostPictures)
    .flatMap((fileId) => {
      // Only the sender's own uploads change hands. One that already belongs to somebody else, for
      // instance after an earlier report, is linked but keeps its owner, and an unknown id is left
      // out.
      const picture = store.get(uploads, fileId)
      if (picture?.accountId === account.accountId)
        store.put(uploads, { ...picture, accountId: keeper.accountId })
      return picture ? `/uploads/${fileId}` : []
    })
}
