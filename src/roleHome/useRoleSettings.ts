/*
 * Holds the viewer's chat settings for one role and lets a page flip two of them. One reactive
 * `settings` object is filled by the load, read and saved by `flip`, and returned to the page. The
 * settings and the multi-pass preference load side by side, so either can fail without stopping
 * the other.
 */
import { reactive, ref } from 'vue'
import { hasMembership, loginCheck, useLogin } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { isMultiPassEffective } from '@/chat/session'
import { defaultUserDefine, saveSettings, useUserDefine, type UserDefine } from '@/chat/settings'
import { t } from '@/i18n'
import { onReconnect, onShow } from '@/platform/pages'
import { modal } from '@/ui/dialogs/dialog'

type Switch = 'permanentMemory' | 'autoAudio'

const membersOnly = {
  permanentMemory: 'roleDetail.permanentMemoryRequiresMember',
  autoAudio: 'roleDetail.autoVoiceRequiresMember',
} as const

/** What the viewer has chosen for the role's chats, read anew whenever the page shows. */
export function useRoleSettings(roleId: string) {
  const { hasLogin, userInfo } = useLogin()
  const settings = reactive(defaultUserDefine(roleId)) as UserDefine
  const { recordState, getUserDefine } = useUserDefine(settings, { loadsQuietly: true })
  const isMultiPass = ref(false)

  function loadSettings() {
    if (!hasLogin.value || !roleId) return
    void getUserDefine()
    load(requestUrl.multiPassPreference, { roleId }).then(
      (answer) => (isMultiPass.value = isMultiPassEffective(answer)),
      (error: unknown) => console.warn('The multi-pass preference did not load:', error),
    )
  }
  onShow(loadSettings)
  // Only a failed load of the settings is repeated here. A failed multi-pass request is just
  // logged and waits for the next load.
  onReconnect(() => recordState.value === 'failed' && loadSettings())

  /** Only the switch itself is saved, and returns when the service refuses it. */
  async function flip(name: Switch) {
    if (!loginCheck('page')) return
    const isOn = settings[name]
    // Membership matters only for turning a switch on, so a viewer without one can still turn it
    // off.
    if (!isOn && !hasMembership(userInfo.value)) return modal.alert(t(membersOnly[name]))
    await saveSettings(settings, { [name]: !isOn })
  }

  return reactive({ settings, isMultiPass, flip })
}

export type RoleSettings = ReturnType<typeof useRoleSettings>
