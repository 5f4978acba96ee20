import { ref, shallowRef, toValue, type MaybeRefOrGetter } from 'vue'
import { hasMembership, useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { useCustomDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { changeSettings } from './changeSettings'
import { setCachedModelDisplay } from './modelDisplay'
import { findModelByValue } from './models/findModel'
import type { ModelGroup } from './models/model'
import { readUserDefine, type UserDefineAnswer } from './readUserDefine'
import { withOwn, withoutOwn, type RoleOwn } from './roleOwn'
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
  /** What the role itself has, for a form that shows it where the user has chosen nothing. */
  own?: () => RoleOwn | undefined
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

  /** The form without what its user changes, as far as the service has told it. */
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
    const own = host.own?.()
    const stored = { selectModel: '', ...(own ? withOwn(record, own) : record) }
    const filled = { ...stored, ...(!stored.selectModel && firstModel()) }
    const fields = Object.keys(filled) as (keyof UserDefine)[]
    const untyped = fields.filter((field) => formData[field] === shown[field])
    Object.assign(formData, Object.fromEntries(untyped.map((field) => [field, filled[field]])))
    saved.value = { ...saved.value, ...stored }
    formData.showThinkingProcess = getShowThinkingProcess(roleId)
    setCachedModelDisplay(roleId, formData.selectModel, formData.selectModelName)
    const isNameless = formData.roleSpeech && !formData.roleSpeechDesc
    if (isNameless && !host.hasNoVoice) await getSpeechList()
  }

  /** Empty for a role without a record, undefined when the answer says nothing. */
  function recordOf({ statusCode, data }: { statusCode: number; data: UserDefineAnswer }) {
    if (statusCode === 200) {
      defaultJailbreak.value = data.defaultJailbreak ?? ''
      return readUserDefine(data)
    }
    const { error } = (data ?? {}) as { error?: string }
    return error === 'record not found' ? {} : undefined
  }

  /** What a role begins with for whom no model is stored. */
  function firstModel(): Partial<UserDefine> {
    const { hasLogin, userInfo } = session
    if (!hasLogin || !hasMembership(userInfo))
      return { selectModel: 'qwen:32b', selectModelName: t('userDefine.velmoraFree') }
    const selectModel = 'kiro-claude-sonnet-4-5'
    const known = findModelByValue(toValue(host.modelGroups), selectModel)
    return { selectModel, selectModelName: known?.name || t('userDefine.claude3') }
  }

  /**
   * Saves what the user has changed, and nothing else: the rest may be newer than this form. Before
   * the record has loaded nobody knows what that is. Answers whether it was saved.
   */
  async function setUserDefine(change: Partial<UserDefine>): Promise<boolean> {
    if (recordState.value !== 'loaded') {
      toast(t('userDefine.notLoaded'))
      return false
    }
    if (!Object.keys(change).length) return true
    const own = host.own?.()
    const isSaved = await changeSettings(formData.roleId, own ? withoutOwn(change, own) : change)
    if (isSaved) saved.value = { ...saved.value, ...change }
    return isSaved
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
