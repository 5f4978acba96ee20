import type { Words } from '../../frame/words'
import { defineKind } from '../../store/kind'

/** A place that several roles share. */
export interface World {
  worldId: string
  /** Account of the author; the service's own worlds have none. */
  accountId?: string
  worldName: Words
  worldDescription: Words
  worldIcon: string
  roleIds: string[]
  /** Public when absent. */
  worldVisibility?: 'public' | 'private' | 'waitReview'
  /** When its author last changed it, in milliseconds. */
  updatedAt?: number
}

export const longestDescription = 1000

export const isPublicWorld = ({ worldVisibility = 'public' }: World) => worldVisibility === 'public'

export const worlds = defineKind<World>({
  name: 'world',
  id: (world) => world.worldId,
  owner: { kind: 'account', id: ({ accountId = '' }) => accountId },
  countsFor: ({ accountId }) => (accountId ? [accountId] : []),
  indexes: ['worldVisibility'],
})
