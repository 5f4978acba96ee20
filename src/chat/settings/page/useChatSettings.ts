import { reactive, ref, shallowRef } from 'vue'
import { listRoleMods } from '@/mods'
import { onShow } from '@/platform/pages'
import { pageEventBus } from '@/platform/events'
import type { RoleDetail } from '@/roles'
import { changesIn } from '@/ui/drafts/changesIn'
import { useUnsavedForm } from '@/ui/drafts/useUnsavedForm'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { buildUserDefineSavedEvent } from '../../session'
import { handedRole } from '../handedRole'
import { ownOf, withoutOwn } from '../roleOwn'
import { defaultUserDefine, type StoredSetting, type UserDefine } from '../userDefine'
import { useModelList } from '../useModelList'
import { useUserDefine } from '../useUserDefine'
import { takeVoice } from '../voices'

declare module '@/platform/events' {
  interface PageEvents {
    importTemplate: UserDefine['talkExample']
    restSetting: undefined
  }
}

/** Settings that other pages and the room save by themselves. */
type ChosenElsewhere =
  | 'selectModel'
  | 'selectModelName'
  | 'thinkingDepth'
  | 'autoAudio'
  | 'permanentMemory'
  | 'statusBarMode'
  | 'replyLength'
  | 'showAll'
  | 'backgroundUrl'
  | 'context'
  | 'autoCompactEnabled'
  | 'compactExtraInstruction'

/** What is typed or chosen on this page, and so is saved by it. */
const choicesOf = (form: UserDefine): Pick<UserDefine, Exclude<StoredSetting, ChosenElsewhere>> => {
  const { userName, userSex, userDefine, systemPrompt, jailbreak } = form
  const { templateStyle, limitLevel, sandboxLevel, talkExample, roleSpeech, speechSpeed } = form
  const texts = { userName, userSex, userDefine, systemPrompt, jailbreak }
  return { ...texts, templateStyle, limitLevel, sandboxLevel, talkExample, roleSpeech, speechSpeed }
}

/** The settings of a role as a form, and what the pages opened from it hand back. */
export function useChatSettings(roleId: string) {
  const form = reactive(defaultUserDefine(roleId)) as UserDefine
  const { modelGroups, loadModelList } = useModelList(form)
  const role = shallowRef<RoleDetail>()
  const own = () => role.value && ownOf(role.value)
  const settings = useUserDefine(form, { modelGroups, own })
  const state = ref<'loading' | 'loaded' | 'failed'>('loading')
  const known = () => {
    const saved = settings.saved.value
    // The name of a voice is no change of its own: it may have come later.
    const { roleSpeechDesc } = form.roleSpeech === saved.roleSpeech ? form : saved
    return { ...choicesOf(saved), roleSpeechDesc }
  }
  const hasLoaded = () => state.value === 'loaded'
  const unsaved = useUnsavedForm(`chat_settings_draft:${roleId}`, form, known, { hasLoaded })

  async function open() {
    state.value = 'loading'
    try {
      role.value ??= await handedRole(roleId)
    } catch (error) {
      console.warn('The role did not load:', error)
      state.value = 'failed'
      return
    }
    // Some may have been typed or picked while the role loaded.
    await settings.getUserDefine(settings.saved.value)
    state.value = settings.recordState.value === 'loaded' ? 'loaded' : 'failed'
  }
  const opening = open()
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

  usePageEvent('importTemplate', (talkExample) => unsaved.take({ talkExample }))
  usePageEvent('restSetting', async () => {
    await opening
    unsaved.take({ talkExample: own()?.talkExample ?? form.talkExample })
  })
  usePageEvent('roleAudio', async (answer) => {
    // Until the form has loaded, “no voice” looks like one that nobody has chosen.
    if (!hasLoaded()) await opening
    unsaved.take(takeVoice(form, answer))
  })
  // Saved on a page above. Saving here would set it back.
  usePageEvent('userDefineSaved', ({ roleId: savedFor, fields }) => {
    if (savedFor !== roleId) return
    const { autoCompactEnabled, compactExtraInstruction } = fields as Partial<UserDefine>
    form.autoCompactEnabled = autoCompactEnabled ?? form.autoCompactEnabled
    form.compactExtraInstruction = compactExtraInstruction ?? form.compactExtraInstruction
  })

  async function save() {
    const change = changesIn(form, choicesOf(settings.saved.value))
    const arrived = unsaved.send()
    if (!(await settings.setUserDefine(change))) return false
    arrived()
    const chosen = withoutOwn(change, own()!)
    pageEventBus.emit('userDefineSaved', buildUserDefineSavedEvent({ roleId, ...chosen }))
    return true
  }

  const { defaultJailbreak } = settings
  return reactive({ form, role, state, modCount, defaultJailbreak, open, save })
}
