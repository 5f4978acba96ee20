import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { roleIdOf, useChatFollow } from './chatFollow'

/** Tells the service that the user has opened a role. Its mark goes at once, or comes back. */
export async function markRoleViewed(roleId: string | number) {
  const follow = useChatFollow()
  const role =
    follow.getFollowRoleById(roleId) ??
    follow.updateStripList.find((one) => roleIdOf(one) === String(roleId))
  follow.optimisticMarkViewed({ roleId, fromTime: role?.lastViewedAt })
  const isDone = await http
    .post(requestUrl.markViewedRole, { data: { roleId }, background: true })
    .then(({ statusCode }) => statusCode === 200)
    .catch(() => false)
  if (!isDone) follow.revertOptimisticMarkViewed({ roleId })
}
