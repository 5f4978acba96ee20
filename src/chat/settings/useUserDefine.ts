import { ref, shallowRef, toValue, type MaybeRefOrGetter } from 'vue'
import { useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { useCustomDialog } from '@/ui/dialog'
import { toast } from '@/ui/toast'
import { useLatest } from '@/ui/useLatest'
import { setCachedModelDisplay } from './modelDisplay'
import { findModelByValue } from './models/findModel'
import type { ModelGroup } from './models/model'
import { readUserDefine, type UserDefineAnswer } from './readUserDefine'
import { getShowThinkingProcess } from './thinkingDisplay'
import type { UserDefine } from './userDefine'
import { findVoiceName } from './voices'

interface Host {
  /** The model list, as soon as the host has it. */
  modelGroups?: MaybeRefOrGetter<readonly ModelGroup[] | undefined>
  /** Says nothing of a refused load, because the user didn't ask for the settings. */
  loadsQuietly?: boolean
  /** Shows no voice, so that nobody has to ask for its name. */
  hasNoVoice?: boolean
  /** After every successful save. */
  setDefineSuccess?: () => void
}

/**
 * Loads and saves what the user has chosen for one role. `formData` is the host's form, with its
 * `roleId` set.
 */
export function useUserDefine(formData: UserDefine, host: Host = {}) {
  const session = useSession()
  const { $customAlert } = useCustomDialog()
  const ask = useLatest()
  const recordState = ref<'unread' | 'loading' | 'loaded' | 'failed'>('unread')
  const defaultJailbreak = ref('')

  /** The form as the service has it, as far as that is known. */
  const saved = shallowRef({ ...formData })
  /** The form as it was before the first try to load it. */
  let before: UserDefine | undefined

  /**
   * Can be tried again after a failure. What the user changes meanwhile stays, and what differs from
   * `untouched`.
   */
  async function getUserDefine(untouched = { ...formData }) {
    const isLatest = ask()
    const { roleId } = formData
    const shown = (before ??= untouched)
    recordState.value = 'loading'
    const answer = await http
      .get(requestUrl.getUserDefine, { data: { roleId }, background: true })
      .catch((error: unknown) => console.warn('The settings of the role did not load:', error))
    if (!isLatest()) return
    const record = answer && recordOf(answer)
    recordState.value = record ? 'loaded' : 'failed'
    if (!record) {
      if (answer?.data?.error && !host.loadsQuietly) void $customAlert(answer.data.error)
      return
    }
    before = undefined
    const fields = Object.keys(record) as (keyof UserDefine)[]
    const filled = fields.filter((field) => formData[field] === shown[field])
    Object.assign(formData, Object.fromEntries(filled.map((field) => [field, record[field]])))
    saved.value = { ...saved.value, ...record }
    formData.showThinkingProcess = getShowThinkingProcess(roleId)
    setCachedModelDisplay(roleId, formData.selectModel, formData.selectModelName)
    if (formData.roleSpeech && !host.hasNoVoice) await getSpeechList()
  }

  function recordOf({ statusCode, data }: { statusCode: number; data: UserDefineAnswer }) {
    if (statusCode === 200) {
      defaultJailbreak.value = data.defaultJailbreak ?? ''
      // A record may begin with one switch that was flipped, and know of no model.
      return { ...(!data.selectModel && firstModel()), ...readUserDefine(data) }
    }
    const { error } = (data ?? {}) as { error?: string }
    return error === 'record not found' ? firstModel() : undefined
  }

  /** What a role without a record begins with. */
  function firstModel(): Partial<UserDefine> {
    const { hasLogin, userInfo } = session
    if (!hasLogin || !(userInfo.isMember || userInfo.isTryMember))
      return { selectModel: 'qwen:32b', selectModelName: t('userDefine.velmoraFree') }
    const selectModel = 'kiro-claude-sonnet-4-5'
    const known = findModelByValue(toValue(host.modelGroups), selectModel)
    return { selectModel, selectModelName: known?.name || t('userDefine.claude3') }
  }

  /**
   * Saves the given fields, or else the whole form. Before the record has loaded the form holds
   * defaults, which must not replace what the service has. Answers whether it was saved.
   */
  async function setUserDefine(fields?: Partial<UserDefine>): Promise<boolean> {
    if (!fields && recordState.value !== 'loaded') {
      toast(t('userDefine.notLoaded'))
      return false
    }
    const data = fields ? { roleId: formData.roleId, ...fields } : { ...formData }
    const answer = await http
      .post(requestUrl.setUserDefine, { data })
      .catch((error: unknown) => console.warn('The settings of the role were not saved:', error))
    if (answer?.statusCode === 200) {
      host.setDefineSuccess?.()
      return true
    }
    if (answer) void $customAlert(answer.data.error)
    return false
  }

  async function getSpeechList() {
    const { roleSpeech } = formData
    try {
      const name = await findVoiceName(roleSpeech)
      if (name && formData.roleSpeech === roleSpeech) formData.roleSpeechDesc = name
    } catch (error) {
      console.warn('The name of the voice did not load:', error)
    }
  }

  return {
    formData,
    saved,
    recordState,
    defaultJailbreak,
    getUserDefine,
    setUserDefine,
    getSpeechList,
  }
}
