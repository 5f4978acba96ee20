import { effect, nextTick, ref, watch } from 'vue'
import { t } from '@/i18n'
import { onLoad } from '@/platform/pages'
import { changesIn } from '@/ui/drafts/changesIn'
import { useAutosave } from '@/ui/drafts/useAutosave'
import { toast } from '@/ui/dialogs/toast'
import { changeDraft, keepTyped, type RoleDraft } from '../../draft'
import { offerLeftRole, offerUnsent } from '../offerUnsent'
import { useOpenRole } from '../useOpenRole'
import { formOf } from './roleForm'
import { useNewestRole } from './useNewestRole'

/**
 * The form over the role in the making. What changes there while this page is open, in a later step
 * for example, is taken over; what the author has typed here goes there with `merge`.
 */
export function useRoleForm() {
  const role = useOpenRole()
  let merged = formOf(role.value)
  const form = ref(formOf(role.value))

  watch(role, (draft, before) => {
    const next = formOf(draft)
    const isSame = draft.draftId === before.draftId
    Object.assign(form.value, isSame ? { ...changesIn(next, merged), ...changes() } : next)
    merged = next
  })

  const changes = () => changesIn(form.value, merged)
  useNewestRole(role, changes)
  const autosave = useAutosave(() => void keep())
  const isDraftLoaded = ref(false)

  function keep(manual = false): boolean {
    autosave.cancel()
    const isKept = keepTyped(changes(), role.value, manual)
    listen()
    return isKept
  }

  /** Reads all of the form, to hear of its changes. A watcher would do so again with every key. */
  const listen = effect(() => void JSON.stringify(form.value), {
    scheduler: autosave.changed,
  })

  async function offer() {
    await offerUnsent(form.value, takeOver)
    await offerLeftRole()
    isDraftLoaded.value = true
  }
  onLoad(() => void nextTick(offer))

  /** What belongs to other steps, such as the world book, goes where they keep it. */
  function takeOver(fields: RoleDraft) {
    const names = Object.keys(fields) as (keyof RoleDraft)[]
    const isTyped = (name: keyof RoleDraft) => name in form.value
    const only = (some: (keyof RoleDraft)[]) =>
      Object.fromEntries(some.map((name) => [name, fields[name]]))
    changeDraft(only(names.filter((name) => !isTyped(name))))
    Object.assign(form.value, only(names.filter(isTyped)))
    if (role.value.isDefineByTemplate) form.value.roleVisibility = 'private'
  }

  /** Fields that nobody has touched stay as they are, also those that the service never told. */
  function merge() {
    autosave.cancel()
    keepTyped({}, role.value)
    changeDraft(changes())
  }

  function saveDraft() {
    if (keep(true)) toast.success(t('create.saveDraftSuccess'))
    else toast(t('create.saveDraftFailed'))
  }

  return { form, isDraftLoaded, saveDraft, merge }
}
