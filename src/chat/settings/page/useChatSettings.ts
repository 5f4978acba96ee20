import { reactive, ref, shallowRef } from 'vue'
import { listRoleMods } from '@/mods'
import { onShow } from '@/platform/pages'
import { pageEventBus } from '@/platform/events'
import type { RoleDetail } from '@/roles'
import { useUnsavedForm } from '@/ui/drafts/useUnsavedForm'
import { usePageEvent } from '@/ui/usePageEvent'
import { buildUserDefineSavedEvent } from '../../session'
import { handedRole } from '../handedRole'
import { defaultUserDefine, type UserDefine } from '../userDefine'
import { useModelList } from '../useModelList'
import { useUserDefine } from '../useUserDefine'
import { takeVoice } from '../voices'

declare module '@/platform/events' {
  interface PageEvents {
    importTemplate: UserDefine['talkExample']
    restSetting: undefined
  }
}

/** What a user types here. */
const textsOf = ({ userName, userDefine, systemPrompt, jailbreak }: UserDefine) => ({
  userName,
  userDefine,
  systemPrompt,
  jailbreak,
})

/** The settings of a role as a form, and what the pages opened from it hand back. */
export function useChatSettings(roleId: string) {
  const form = reactive(defaultUserDefine(roleId)) as UserDefine
  const { modelGroups, loadModelList } = useModelList(form)
  const settings = useUserDefine(form, { modelGroups })
  const role = shallowRef<RoleDetail>()
  const state = ref<'loading' | 'loaded' | 'failed'>('loading')
  const unsaved = useUnsavedForm(`chat_settings_draft:${roleId}`, form, () =>
    textsOf(settings.saved.value),
  )

  /** Whatever the user has not chosen is the role's own. */
  async function open() {
    state.value = 'loading'
    try {
      role.value ??= await handedRole(roleId)
    } catch (error) {
      console.warn('The role did not load:', error)
      state.value = 'failed'
      return
    }
    if (settings.recordState.value === 'unread') {
      const { talkExample = [], roleSpeech = '', speechSpeed } = role.value
      Object.assign(form, { talkExample, roleSpeech, speechSpeed: speechSpeed || 1 })
    }
    // Some may have been typed while the role loaded.
    await settings.getUserDefine({ ...form, ...textsOf(defaultUserDefine(roleId)) })
    state.value = settings.recordState.value === 'loaded' ? 'loaded' : 'failed'
  }
  void open()
  void loadModelList()

  const modCount = ref(0)
  onShow(async () => {
    try {
      const { items } = await listRoleMods(roleId)
      modCount.value = items.filter(({ enabled }) => enabled === true).length
    } catch (error) {
      console.warn('The mods did not load:', error)
    }
  })

  usePageEvent('importTemplate', (turns) => (form.talkExample = turns))
  usePageEvent('restSetting', () => (form.talkExample = role.value?.talkExample ?? []))
  usePageEvent('roleAudio', (answer) => Object.assign(form, takeVoice(form, answer)))
  // Saved on a page above. Saving here would set it back.
  usePageEvent('userDefineSaved', ({ roleId: savedFor, fields }) => {
    if (savedFor !== roleId) return
    const { autoCompactEnabled, compactExtraInstruction } = fields as Partial<UserDefine>
    form.autoCompactEnabled = autoCompactEnabled ?? form.autoCompactEnabled
    form.compactExtraInstruction = compactExtraInstruction ?? form.compactExtraInstruction
  })

  async function save() {
    const isSaved = await settings.setUserDefine()
    if (!isSaved) return false
    unsaved.forget()
    pageEventBus.emit('userDefineSaved', buildUserDefineSavedEvent(form))
    return true
  }

  const { defaultJailbreak } = settings
  return reactive({ form, role, state, modCount, defaultJailbreak, open, save })
}
