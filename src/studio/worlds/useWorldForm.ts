import { ref, watch } from 'vue'
import { t } from '@/i18n'
import { usePage } from '@/platform/pages'
import type { RoleCard } from '@/roles'
import { useCustomDialog } from '@/ui/dialog'
import { useDraft } from '@/ui/drafts/useDraft'
import { leavePage } from '@/ui/leavePage'
import { loadingManager } from '@/ui/loading'
import { useOneAtATime } from '@/ui/useOneAtATime'
import { usePageEvent } from '@/ui/usePageEvent'
import { markWorksChanged } from '../works'
import { localCopyOf } from '../wizard/picture/localCopy'
import { createWorld, saveWorld, type WorldFields, type WorldRecord } from './client'

declare module '@/platform/events' {
  interface PageEvents {
    /** Roles that the user has ticked. */
    selectRoleList: RoleCard[]
  }
}

type Form = Pick<WorldFields, 'name' | 'description' | 'visibility' | 'roles'>

const emptyForm = (): Form => ({ name: '', description: '', visibility: '', roles: [] })
const formOf = (world: WorldRecord): Form => ({
  name: world.worldName ?? '',
  description: world.worldDescription ?? '',
  visibility: world.worldDefinitionVisibility ?? '',
  roles: world.roleList ?? [],
})

/** A world being written. `visibilityText` is what the form says about who may see it. */
export function useWorldForm(world: WorldRecord, visibilityText: () => string) {
  const page = usePage()
  const { $customAlert } = useCustomDialog()
  const { worldId = '' } = world
  const form = ref(formOf(world))
  /** An address, or a file of this device. No draft can keep a file. */
  const icon = ref(world.worldIcon ?? '')

  const draft = useDraft({
    draftKey: () => `world_draft:${worldId}`,
    formData: form,
    isEdit: () => false,
    getInitialFormData: emptyForm,
  })

  const isSame = (one: RoleCard) => (other: RoleCard) =>
    String(one.characterRoleId) === String(other.characterRoleId)

  let added: RoleCard[] = []
  /** Whoever is there stays where they are. */
  function addRoles(roles: RoleCard[]) {
    const missing = roles.filter((role) => !form.value.roles.some(isSame(role)))
    form.value.roles = [...form.value.roles, ...missing]
  }
  usePageEvent('selectRoleList', (roles) => {
    added = roles
    addRoles(roles)
  })
  // After a reload the choice comes before the draft, which knows nothing of it.
  watch(draft.isDraftLoaded, () => addRoles(added))
  usePageEvent('handClickPicture', ({ headpicture }) => (icon.value = headpicture))

  const removeRole = (role: RoleCard) => {
    added = added.filter((one) => !isSame(role)(one))
    form.value.roles = form.value.roles.filter((one) => !isSame(role)(one))
  }

  function missing() {
    if (!icon.value) return 'world.uploadIcon'
    if (!form.value.name) return 'world.enterWorldName'
    if (!form.value.description) return 'world.enterWorldBackground'
    if (!form.value.visibility) return 'world.selectVisibility'
    return form.value.roles.length ? undefined : 'world.selectOneRole'
  }

  const [save, isSaving] = useOneAtATime(async () => {
    const fault = missing()
    if (fault) return $customAlert(t(fault))
    const wait = loadingManager.show(t('world.sending'))
    const failure = await send()
    loadingManager.hide(wait)
    if (failure) return $customAlert(failure)
    draft.clearDraftOnSuccess()
    markWorksChanged()
    if (page.visible) await leavePage()
  })

  /** Answers why the world was not saved. */
  async function send(): Promise<string | undefined> {
    try {
      // The service takes the icon as a file, also the one that it has.
      if (icon.value.startsWith('http')) icon.value = await localCopyOf(icon.value)
    } catch (error) {
      console.warn('The icon of the world did not load:', error)
      return t('common.networkError')
    }
    const { ok, statusCode, data } = await (worldId ? saveWorld : createWorld)({
      ...form.value,
      worldId,
      icon: icon.value,
      visibilityText: visibilityText(),
    })
    if (ok) return undefined
    return data?.error || t(statusCode ? 'main.error' : 'common.networkError')
  }

  return { form, icon, removeRole, save, isSaving }
}
