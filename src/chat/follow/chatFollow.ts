import { defineStore } from 'pinia'
import { computed, reactive, ref, watch } from 'vue'
import { useSession } from '@/account'
import type { RoleCard } from '@/roles'
import { DEFAULT_SORT, type FollowSort } from './sortOrder'

/** News of followed roles and authors. */
export interface FollowUpdateItem extends Pick<
  RoleCard,
  | 'roleId'
  | 'cardType'
  | 'projectId'
  | 'roleName'
  | 'roleAvatar'
  | 'authorName'
  | 'authorAvatar'
  | 'authorId'
  | 'lastViewedAt'
  | 'contentLastEditedAt'
  | 'lastUpdateTime'
> {
  type?: string
}

type RoleId = string | number
type Followed = RoleCard | FollowUpdateItem

/** Lists older than this are worth asking for again. */
const freshness = 60_000

/** As text, the form in which the address of a page carries it. */
export function roleIdOf(role?: Followed | null): string | undefined {
  const { characterRoleId, roleId, id }: RoleCard = role ?? {}
  const found = characterRoleId ?? roleId ?? id
  return found ? String(found) : undefined
}

/** One record for each role, the first; records without an id stay. */
export function dedupRoleListByRoleId<Role extends Followed>(roles: readonly Role[]): Role[] {
  const known = new Set<string>()
  return roles.filter((role) => {
    const id = roleIdOf(role)
    if (id === undefined) return true
    if (known.has(id)) return false
    known.add(id)
    return true
  })
}

function isUpdated({ contentLastEditedAt, lastUpdateTime, lastViewedAt }: Followed): boolean {
  const changed = contentLastEditedAt ?? lastUpdateTime
  return !!changed && !!lastViewedAt && new Date(changed) > new Date(lastViewedAt)
}

/** What the user follows, and when they last looked. Lives as long as the session. */
export const useChatFollow = defineStore('chatFollow', () => {
  const session = useSession()
  /** The records that the lists draw, so that a change here shows there at once. */
  const followList = ref<RoleCard[]>([])
  const updateStripList = ref<FollowUpdateItem[]>([])
  const sortOrder = ref<FollowSort>(DEFAULT_SORT)
  const lastFetch = reactive({ follow: 0, updates: 0 })
  /** What `lastViewedAt` was before a visit that the service may yet refuse. */
  const lastViewedBefore = new Map<string, string | undefined>()

  const updated = computed(() => {
    const roles: Followed[] = [...followList.value, ...updateStripList.value]
    return new Set(dedupRoleListByRoleId(roles).filter(isUpdated).map(roleIdOf))
  })

  const recordsOf = (id: RoleId): Followed[] =>
    [...followList.value, ...updateStripList.value].filter((role) => roleIdOf(role) === String(id))

  function setFollowList(given: { list?: RoleCard[]; sortOrder?: FollowSort; append?: boolean }) {
    const { list = [], append } = given
    followList.value = append ? dedupRoleListByRoleId([...followList.value, ...list]) : list
    if (given.sortOrder) sortOrder.value = given.sortOrder
    lastFetch.follow = Date.now()
  }

  function setUpdateStripList(list: FollowUpdateItem[] = []) {
    updateStripList.value = list
    lastFetch.updates = Date.now()
  }

  /** Counts a role as seen before the service has agreed. */
  function optimisticMarkViewed({ roleId, fromTime }: { roleId?: RoleId; fromTime?: string }) {
    if (!roleId) return
    lastViewedBefore.set(String(roleId), fromTime)
    const now = new Date().toISOString()
    for (const role of recordsOf(roleId)) role.lastViewedAt = now
  }

  function revertOptimisticMarkViewed({ roleId }: { roleId?: RoleId }) {
    const id = String(roleId)
    if (!lastViewedBefore.has(id)) return
    for (const role of recordsOf(id)) role.lastViewedAt = lastViewedBefore.get(id)
    lastViewedBefore.delete(id)
  }

  function resetChatFollow() {
    followList.value = []
    updateStripList.value = []
    sortOrder.value = DEFAULT_SORT
    Object.assign(lastFetch, { follow: 0, updates: 0 })
    lastViewedBefore.clear()
  }

  watch(() => session.epoch, resetChatFollow, { flush: 'sync' })

  return {
    followList,
    updateStripList,
    sortOrder,
    setFollowList,
    setUpdateStripList,
    setSortOrder: (order: FollowSort) => void (sortOrder.value = order),
    optimisticMarkViewed,
    revertOptimisticMarkViewed,
    resetChatFollow,
    getFollowRoleById: (id: RoleId) =>
      followList.value.find((role) => roleIdOf(role) === String(id)),
    /** Whether a role has changed since the user last opened it. */
    hasUpdate: (id?: RoleId) => id !== undefined && updated.value.has(String(id)),
    shouldRefresh: (kind: 'follow' | 'updates') => Date.now() - lastFetch[kind] > freshness,
  }
})
