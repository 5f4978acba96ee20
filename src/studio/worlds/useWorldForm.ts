import { reactive, ref, watch } from 'vue'
import { RefusedError } from '@/api/load'
import { t } from '@/i18n'
import { usePage } from '@/platform/pages'
import type { RoleCard } from '@/roles'
import { useCustomDialog } from '@/ui/dialogs/dialog'
import { changesIn } from '@/ui/drafts/changesIn'
import { mergedList } from '@/ui/drafts/mergedList'
import { useUnsavedForm } from '@/ui/drafts/useUnsavedForm'
import { leavePage } from '@/ui/page/leavePage'
import { loadingManager } from '@/ui/dialogs/loading'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { markWorksChanged } from '../works'
import { localCopyOf } from '../wizard/picture/localCopy'
import { createWorld, loadWorld, saveWorld, type WorldFields, type WorldRecord } from './client'

declare module '@/platform/events' {
  interface PageEvents {
    /** Roles that the user has ticked. */
    selectRoleList: RoleCard[]
  }
}

type Form = Pick<WorldFields, 'name' | 'description' | 'visibility' | 'roles'>

const formOf = (world: WorldRecord): Form => ({
  name: world.worldName ?? '',
  description: world.worldDescription ?? '',
  visibility: world.worldDefinitionVisibility ?? '',
  roles: world.roleList ?? [],
})

const idOf = (role: RoleCard) => String(role.characterRoleId)

/** A world being written. `visibilityText` is what the form says about who may see it. */
export function useWorldForm(world: WorldRecord, visibilityText: () => string) {
  const page = usePage()
  const { $customAlert } = useCustomDialog()
  const { worldId = '' } = world
  const saved = formOf(world)
  const form = reactive({ ...saved })
  /** An address, or a file of this device. No draft can keep a file. */
  const savedIcon = world.worldIcon ?? ''
  const icon = ref(savedIcon)

  const unsaved = useUnsavedForm(`world_draft:${worldId}`, form, () => saved)

  const isSame = (one: RoleCard) => (other: RoleCard) => idOf(one) === idOf(other)

  let added: RoleCard[] = []
  /** Whoever is there stays where they are. */
  function addRoles(roles: RoleCard[]) {
    const missing = roles.filter((role) => !form.roles.some(isSame(role)))
    form.roles = [...form.roles, ...missing]
  }
  usePageEvent('selectRoleList', (roles) => {
    added = roles
    addRoles(roles)
  })
  // After a reload the choice comes before the draft, which knows nothing of it.
  watch(unsaved.isSettled, () => addRoles(added))
  usePageEvent('handClickPicture', ({ headpicture }) => (icon.value = headpicture))

  const removeRole = (role: RoleCard) => {
    added = added.filter((one) => !isSame(role)(one))
    form.roles = form.roles.filter((one) => !isSame(role)(one))
  }

  function missing() {
    if (!icon.value) return 'world.uploadIcon'
    if (!form.name) return 'world.enterWorldName'
    if (!form.description) return 'world.enterWorldBackground'
    if (!form.visibility) return 'world.selectVisibility'
    return form.roles.length ? undefined : 'world.selectOneRole'
  }

  const [save, isSaving] = useOneAtATime(async () => {
    const fault = missing()
    if (fault) return $customAlert(t(fault))
    const wait = loadingManager.show(t('world.sending'))
    const arrived = unsaved.send()
    const failure = await send()
    loadingManager.hide(wait)
    if (failure) return $customAlert(failure)
    arrived()
    markWorksChanged()
    if (page.visible) await leavePage()
  })

  /** Answers why the world was not saved. */
  async function send(): Promise<string | undefined> {
    let whole
    try {
      whole = { ...form, icon: icon.value, ...(worldId && (await newestWithChanges())) }
      // The service takes the icon as a file, also the one that it has.
      if (whole.icon.startsWith('http')) whole.icon = await localCopyOf(whole.icon)
    } catch (error) {
      console.warn('The world or its icon did not load:', error)
      return error instanceof RefusedError ? error.message : t('common.networkError')
    }
    const { ok, statusCode, data } = await (worldId ? saveWorld : createWorld)({
      ...whole,
      worldId,
      visibilityText: visibilityText(),
    })
    if (ok) return undefined
    return data?.error || t(statusCode ? 'main.error' : 'common.networkError')
  }

  /** The service takes a world whole, and it may have changed elsewhere. */
  async function newestWithChanges() {
    const world = await loadWorld(worldId)
    const newest = formOf(world)
    return {
      ...newest,
      ...changesIn(form, saved),
      roles: mergedList(newest.roles, saved.roles, form.roles, idOf),
      icon: icon.value === savedIcon ? (world.worldIcon ?? icon.value) : icon.value,
    }
  }

  return { form, icon, removeRole, save, isSaving }
}
