/*
 * Keeps track of whether the shown author is hidden from the viewer's recommendations, and
 * switches that after a confirmation. The state is loaded when the author's id changes and when
 * the page is shown, and a successful change sets it directly instead of loading the list again.
 * Loads and changes share one counter of requests, so that a slow, older list can't overwrite
 * newer state.
 */
import { computed, ref, watch, type Ref } from 'vue'
import { loginCheck, useLogin } from '@/account'
import { t } from '@/i18n'
import { onShow } from '@/platform/pages'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import type { Author } from './client'
import {
  hideAuthor,
  isAuthorBlocked,
  loadHiddenAuthors,
  restoreAuthor,
} from './hidden/hiddenAuthors'

/** Whether the viewer has hidden the shown author from the recommendations, and the way to change it. */
export function useRecommendation(author: Ref<Author | undefined>) {
  const { hasLogin, userInfo } = useLogin()
  const isHidden = ref(false)

  /** Everybody but the author. Guests are asked to sign in. */
  const canHide = computed(() => {
    const id = author.value?.accountId
    return !!id && id !== userInfo.value.accountId
  })

  const ask = useLatest()
  async function loadState() {
    // Taken before the early return as well, so that signing out or losing the author also
    // outdates a list still on its way.
    const isLatest = ask()
    const id = author.value?.accountId
    if (!id || !hasLogin.value || !userInfo.value.accountId) return void (isHidden.value = false)
    // A list that can't be loaded counts as empty, so the author appears as not hidden.
    const list = await loadHiddenAuthors().catch(() => [])
    if (isLatest()) isHidden.value = isAuthorBlocked(list, id)
  }
  // The watch doesn't run at setup, only when the id changes.
  watch(() => author.value?.accountId, loadState)
  onShow(loadState)

  async function change() {
    // Id and name are read before the dialog opens, so the request concerns the author that the
    // question named, even if another is shown by then.
    const { accountId = '', nickName: name = '' } = author.value ?? {}
    if (!canHide.value || !loginCheck('page')) return
    const wasHidden = isHidden.value
    const answer = await askDialog({
      ...(wasHidden
        ? {
            title: t('roleDetail.restoreRecommendAuthorConfirmTitle'),
            content: t('roleDetail.restoreRecommendAuthorConfirmDesc', { name }),
            confirmText: t('roleDetail.restoreRecommendAuthor'),
          }
        : {
            title: t('roleDetail.notRecommendAuthorConfirmTitle'),
            content: t('roleDetail.notRecommendAuthorConfirmDesc', { name }),
            confirmText: t('roleDetail.notRecommendAuthor'),
          }),
      cancelText: t('main.cancel'),
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    // Neither function rejects; a failed call arrives as false and leaves `isHidden` as it was.
    const isDone = await (wasHidden ? restoreAuthor : hideAuthor)(accountId)
    if (!isDone) return toast(t('roleDetail.notRecommendAuthorFailed'))
    // Whatever was asked before knows the former state.
    ask()
    isHidden.value = !wasHidden
    toast.success(
      t(
        wasHidden
          ? 'roleDetail.restoreRecommendAuthorSuccess'
          : 'roleDetail.notRecommendAuthorSuccess',
      ),
    )
  }

  return { isHidden, canHide, change }
}
