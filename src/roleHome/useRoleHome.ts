/*
 * Holds the state of a role's home and the actions on it. It starts with what the page entry
 * already knows of the role, then `load` replaces that with the service's detail and afterwards
 * looks for the page that the author designed. The two parts have separate states, so a missing
 * designed page does not make the role fail. Follows change the local role only once the service
 * has accepted them.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { loginCheck, useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { RefusedError } from '@/api/load'
import { normSkinId } from '@/cards'
import { t } from '@/i18n'
import type { PageEntry } from '@/platform/pages'
import { roleOfPreview, shouldPrewarmHome, type RoleDetail } from '@/roles'
import { modal } from '@/ui/dialogs/dialog'
import { countAfter } from '@/ui/format/counts'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { loadPreviewPage, loadRoleDetail } from './client'

/**
 * Only a shown page carries a document, so checking `state` is enough to reach `doc`.
 */
type Preview = { state: 'none' | 'loading' } | { state: 'shown'; doc: unknown; skinId: string }

/** Everything that a role's home shows of the role itself. */
export function useRoleHome({ query, preview: known }: PageEntry) {
  const { roleId = '' } = query
  const session = useSession()
  const role = ref<RoleDetail>(roleOfPreview(known) ?? {})
  const state = ref<'loading' | 'ready' | 'failed'>('loading')
  /** Why the service shows no such role. */
  const refusal = ref<string>()
  // Shallow, because the document is replaced as a whole and its inside needs no tracking.
  const preview = shallowRef<Preview>({ state: shouldPrewarmHome(query) ? 'loading' : 'none' })

  const isOwner = computed(() => {
    const { id } = session.userInfo
    // The check for undefined matters: before the role has loaded, both ids could be missing, and
    // as strings they would be equal.
    return session.hasLogin && id !== undefined && String(id) === String(role.value.accountNumId)
  })

  async function load() {
    if (!roleId) return void (state.value = 'failed')
    state.value = 'loading'
    refusal.value = undefined
    try {
      role.value = await loadRoleDetail(roleId)
      state.value = 'ready'
      // Needs the loaded role, which tells whether there is a designed page and who owns it. The
      // state is ready by now, so the role need not wait for that page.
      await showPreview()
    } catch (error) {
      state.value = 'failed'
      preview.value = { state: 'none' }
      // Only a refusal has a message for the user; other errors just leave the state at failed.
      if (!(error instanceof RefusedError)) return
      refusal.value = error.message
      await modal.alert(error.message)
    }
  }

  async function showPreview() {
    if (!role.value.hasPreviewPage) return hidePreview()
    preview.value = { state: 'loading' }
    // Caught here, since an error passed on would make `load` mark the whole role as failed.
    const { doc, skinId } = await loadPreviewPage(roleId, isOwner.value).catch(
      (): { doc?: unknown; skinId?: string } => ({}),
    )
    preview.value = doc ? { state: 'shown', doc, skinId: normSkinId(skinId) } : { state: 'none' }
  }

  const hidePreview = () => void (preview.value = { state: 'none' })

  const change = (fields: Partial<RoleDetail>) => void Object.assign(role.value, fields)

  /** Whether the service has taken it. */
  async function follow(url: string, data: object) {
    if (!loginCheck('page')) return false
    const answer = await http.post(url, { data }).catch(() => undefined)
    // Without any answer there is no alert here, and the result is false as well.
    if (answer && answer.statusCode !== 200) await modal.alert(answer.data.error || t('main.error'))
    return answer?.statusCode === 200
  }

  const [toggleFollow] = useOneAtATime(async () => {
    // The wanted state is fixed before the request, and a missing flag counts as not following.
    const isFollow = !role.value.isFollow
    if (!(await follow(isFollow ? requestUrl.roleFollow : requestUrl.roleUnfollow, { roleId })))
      return
    change({ isFollow, followNum: countAfter(role.value.followNum, isFollow) })
  })

  const [toggleAuthorFollow] = useOneAtATime(async () => {
    const isUserFollow = !role.value.isUserFollow
    const url = isUserFollow ? requestUrl.userFollow : requestUrl.userUnfollow
    if (await follow(url, { authorId: role.value.accountId })) change({ isUserFollow })
  })

  return reactive({
    roleId,
    role,
    state,
    refusal,
    preview,
    isOwner,
    load,
    hidePreview,
    change,
    toggleFollow,
    toggleAuthorFollow,
  })
}

export type RoleHome = ReturnType<typeof useRoleHome>
