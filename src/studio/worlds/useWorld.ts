/*
 * Loads the world named in the page's query, derives what its viewer may do, and carries out
 * editing, review and deletion. It loads anew whenever the page shows, and `rights` follows both
 * the world and the session. Review and deletion ask first, and once the service has agreed they
 * announce the change and leave the page if it still shows.
 */
import { computed, shallowRef } from 'vue'
import { useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { RefusedError } from '@/api/load'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { navigateTo, onReconnect, onShow, usePage } from '@/platform/pages'
import { askDialog, useCustomDialog } from '@/ui/dialogs/dialog'
import { leavePage } from '@/ui/page/leavePage'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { deleteWork } from '../tab/lists/deleteWork'
import { markWorksChanged } from '../works'
import { decideOnWorld, loadWorld, type WorldRecord } from './client'
import { rightsTo } from './rights'
import { handOverWorld } from './worldData'

/** The world of a page, and what its viewer may do with it. */
export function useWorld() {
  const page = usePage()
  const { worldId = '' } = page.query
  const session = useSession()
  const { $customAlert } = useCustomDialog()

  const world = shallowRef<WorldRecord>()
  /** Why there is no newer one. */
  const failure = shallowRef('')
  const rights = computed(() => rightsTo(world.value, session.userInfo))

  const ask = useLatest()
  async function load() {
    if (!worldId) return
    // Taken before the request, so that an answer overtaken by a later load changes neither the
    // world nor the failure.
    const isLatest = ask()
    failure.value = ''
    try {
      const loaded = await loadWorld(worldId)
      if (isLatest()) world.value = loaded
    } catch (error) {
      console.warn('The world did not load:', error)
      const reason = error instanceof RefusedError ? error.message : ''
      // A refusal gives its own reason; any other error, or a refusal without a message, gets the
      // general sentence. The world loaded before stays in place.
      if (isLatest()) failure.value = reason || t('common.networkError')
    }
  }
  onShow(() => void load())
  // Loads again only if the last try failed.
  onReconnect(() => failure.value && load())

  function edit() {
    // Needs a loaded world, as the `!` checks nothing at run time. `rights` offers no action until
    // there is one. The record is stored before the page opens, since the address does not say
    // which world is meant.
    handOverWorld(world.value!)
    return navigateTo('/pages/create/world?isEdit=true')
  }

  /** A tap beside the question decides nothing. */
  const [review] = useOneAtATime(async () => {
    const answer = await askDialog({
      title: t('worldPreview.auditTitle'),
      content: t('worldPreview.auditContent'),
      cancelText: t('worldPreview.reject'),
      confirmText: t('worldPreview.approve'),
      maskClosable: true,
    })
    if (answer === 'dismissed') return
    // Dismissal has returned above, so whatever is not 'confirmed' here makes the world private.
    const decision = answer === 'confirmed' ? 'public' : 'private'
    const { ok, data } = await decideOnWorld(worldId, decision)
    if (!ok) return $customAlert(reasonOr(t('common.networkError'), data))
    pageEventBus.emit('checkWorld', { check: true })
    if (page.visible) await leavePage()
  })

  const [remove] = useOneAtATime(async () => {
    const answer = await askDialog({
      title: t('worldPreview.deleteWorldTitle'),
      content: t('worldPreview.deleteWorldContent'),
      dangerous: true,
      maskClosable: true,
    })
    // The request goes out only after a confirmation, because `||` stops at the first true side.
    if (answer !== 'confirmed' || !(await deleteWork(requestUrl.worldDelete, { worldId }))) return
    markWorksChanged()
    if (page.visible) await leavePage()
  })

  return { world, failure, rights, load, edit, review, remove }
}
