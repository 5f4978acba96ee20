/*
 * Keeps the draft's world book in step with the service and lets the author choose or remove it.
 * The shown book is read from the draft alone; loading, the event from the choosing page and
 * removal all write there. They share `ask`, so that a slow load can't overwrite a later choice or
 * removal.
 */
import { computed } from 'vue'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { navigateTo } from '@/platform/pages'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { loadBoundWorldbook, unbindWorldbook, type BindingTarget } from '@/worldbooks'
import { changeDraft, learnOfRole, roleDraft } from '../../draft'
import { isSameTarget, keepInDraft } from '../../worldbooks/binding/binding'

/** The world book of the role in the making. The draft says nothing of it until it is known. */
export function useRoleWorldbook() {
  // The id is empty for a role that the service doesn't know yet; the functions below branch on
  // that.
  const target = (): BindingTarget => ({
    targetType: 'character',
    targetId: roleDraft().characterRoleId ?? '',
  })
  const book = computed(() => roleDraft().boundWorldbooks?.[0])

  const ask = useLatest()
  async function load() {
    const isLatest = ask()
    const asked = target()
    if (!asked.targetId) return
    try {
      const bound = await loadBoundWorldbook(asked)
      // A book that isn't there is written too, as an empty id, so the draft then says "none"
      // instead of "unknown".
      if (isLatest()) keepInDraft(asked, bound?.worldbookId ?? '', bound)
    } catch (error) {
      console.warn('The world book of the role did not load:', error)
    }
  }
  void load()

  usePageEvent('worldbookBindRefresh', (chosen) => {
    if (!isSameTarget(chosen, target())) return
    // An empty `boundIds` gives an empty id, which stands for no book.
    const [id = ''] = chosen.boundIds
    const [chosenBook] = chosen.boundWorldbooks ?? []
    // The page that chose knows the name of a book only while it is in the user's list.
    if (!chosen.boundWorldbooks || (id && !chosenBook)) return load()
    // Makes a load that is still under way outdated before the chosen book is written.
    ask()
    keepInDraft(chosen, id, chosenBook)
  })

  function choose() {
    const { targetId } = target()
    const ids = book.value?.worldbookId ? [book.value.worldbookId] : []
    // Without a role id the page can't ask the service, so the current book travels in the
    // address, such as `["harbour"]` before encoding.
    const query = targetId
      ? `targetId=${encodeURIComponent(targetId)}`
      : `staged=1&stagedIds=${encodeURIComponent(JSON.stringify(ids))}`
    return navigateTo(`/pages/create/worldbookBind?targetType=character&${query}`)
  }

  const [remove] = useOneAtATime(async () => {
    // Read before the dialog opens: the draft may get another book while the question stands, and
    // the answer concerns this one.
    const id = book.value?.worldbookId ?? roleDraft().worldbookIds?.[0]
    const answer = await askDialog({
      content: t('roleSetting.removeWorldbookConfirm'),
      dangerous: true,
      maskClosable: true,
    })
    if (answer !== 'confirmed') return
    const { draftId } = roleDraft()
    const from = target()
    // Without a role id or a book there is nothing to undo at the service, and only the draft
    // changes.
    const change = from.targetId && id ? await unbindWorldbook(id, from) : undefined
    if (change && !change.ok) return toast(reasonOr(t('worldbook.bind.error'), change.data))
    ask()
    const nothing = { worldbookIds: [], boundWorldbooks: [] }
    // A role known to the service has already been changed there, so the draft merely learns of
    // it; otherwise this is a change of the draft itself.
    if (from.targetId) learnOfRole(nothing, draftId)
    else changeDraft(nothing, draftId)
  })

  return { book, choose, remove }
}
