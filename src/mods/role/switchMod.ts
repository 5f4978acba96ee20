import { hasText, t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { createModAttemptLifecycle } from '../client/attemptKeys'
import { isUndecided, sendTwice } from '../client/modRequest'
import {
  listRoleMods,
  setRoleModEnabled,
  type RoleModSwitch,
  type ToggleAnswer,
} from '../client/roleMods'
import { modErrorText } from '../commerce/errorText'
import { modToast } from '../modToast'
import { isAttached } from './pickerRows'

declare module '@/platform/events' {
  interface PageEvents {
    /** Mods of a role were switched, or may have been. */
    'roleMods:changed': { roleId: string }
  }
}

const attempts = createModAttemptLifecycle('role_add')

interface ModOnRole {
  roleId: string
  modId: string
  /** It stands on the role's list already. */
  attached: boolean
}

/** Tells the user what came of it. Nothing is returned when it failed. */
export async function switchMod(mod: ModOnRole, isOn: boolean): Promise<ToggleAnswer | undefined> {
  const { roleId, modId, attached } = mod
  const identity = `${roleId}:${modId}:enable`
  const attemptKey = isOn ? attempts.keyFor(identity) : undefined
  try {
    const wanted = { roleId, modId, enabled: isOn, installed: attached, attemptKey }
    const answer = await sendSwitch(wanted)
    if (isOn) attempts.finish(identity)
    tellResult(answer, isOn)
    return answer
  } catch (error) {
    console.warn(`The mod "${modId}" was not switched:`, error)
    modToast(modErrorText(error, 'mod.toggle.failed'))
  } finally {
    // Also when this sheet or page is gone: the rooms of the role go by it.
    pageEventBus.emit('roleMods:changed', { roleId })
  }
}

/** Both answers can be lost. Then the list of the role tells whether the mod was switched. */
export async function sendSwitch(wanted: RoleModSwitch): Promise<ToggleAnswer> {
  const { roleId, modId, enabled } = wanted
  try {
    return await sendTwice(() => setRoleModEnabled(wanted))
  } catch (error) {
    const list = isUndecided(error) && (await listRoleMods(roleId).catch(() => undefined))
    if (!list) throw error
    const isOn = list.items.some((mod) => mod.modId === modId && isAttached(mod))
    if (isOn !== enabled) throw error
    return { enabled, autoDisabledModIds: [], hints: [] }
  }
}

/** Each notice can be read before the next one takes its place. */
const pause = 1800

/** What else has happened: which mods made room for this one, and how large it is. */
function tellResult({ autoDisabledModIds, hints }: ToggleAnswer, isOn: boolean) {
  const replaced = isOn ? autoDisabledModIds.length : 0
  const notices = replaced ? [t('mod.toggle.replaced', { count: replaced })] : []
  for (const hint of hints) {
    const key = `mod.hint.${hint}`
    if (hasText(key)) notices.push(t(key))
  }
  notices.forEach((notice, index) => setTimeout(modToast, index * pause, notice))
}
