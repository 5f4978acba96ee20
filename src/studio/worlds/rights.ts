import type { UserInfo } from '@/account'
import type { WorldRecord } from './client'

type Viewer = Partial<Pick<UserInfo, 'accountId' | 'isAdmin'>>

interface Rights {
  action?: 'edit' | 'review'
  mayDelete: boolean
}

/** Which controls of a world its viewer gets. The service decides what they may do. */
export function rightsTo(world: WorldRecord | undefined, { accountId, isAdmin }: Viewer): Rights {
  if (!world) return { mayDelete: false }
  const isOwner = !!accountId && String(world.accountId) === String(accountId)
  const isWaiting = world.worldDefinitionVisibility === 'waitReview'
  const own = isOwner ? 'edit' : undefined
  return { action: isAdmin && isWaiting ? 'review' : own, mayDelete: isOwner || !!isAdmin }
}
