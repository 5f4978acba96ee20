import type { AuthorMod } from '../client/authorMods'

export type ModAction =
  'edit' | 'submit' | 'delete' | 'unpublish' | 'resubmit' | 'publishUpdate' | 'view' | 'readOnly'

const statuses = ['draft', 'pending', 'approved', 'rejected', 'delisted'] as const
export type ModStatus = (typeof statuses)[number]

export const statusOf = ({ status }: Partial<AuthorMod>): ModStatus =>
  statuses[Number(status)] ?? 'delisted'

/** The platform took it off the market, so its author can't bring it back. */
export const isAdminDelisted = (mod: AuthorMod) =>
  Number(mod.status) === 4 && mod.adminDelisted === true

/** Saved changes of a published mod that the market doesn't have yet. */
export const hasPendingUpdate = (mod: AuthorMod): boolean =>
  statusOf(mod) === 'approved' && !!mod.version && mod.version !== (mod.lastPublishedVersion ?? '')

/** What an author can do with a mod, in the order shown. */
export function actionsOf(mod: AuthorMod): ModAction[] {
  if (isAdminDelisted(mod)) return ['readOnly']
  switch (statusOf(mod)) {
    case 'draft':
    case 'rejected':
      return ['edit', 'submit', 'delete']
    case 'pending':
      return ['readOnly']
    case 'approved':
      return hasPendingUpdate(mod)
        ? ['edit', 'unpublish', 'publishUpdate', 'view']
        : ['edit', 'unpublish', 'view']
    case 'delisted':
      return ['edit', 'resubmit']
  }
}
