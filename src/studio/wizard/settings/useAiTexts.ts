import { shallowRef, type Ref } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { usePage } from '@/platform/pages'
import { holdOverlay } from '@/ui/dialogs/holdOverlay'
import { useModelCall } from '@/ui/useModelCall'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { tell } from '../client'
import type { RoleForm } from './roleForm'

const written = ['roleName', 'roleWelcome', 'roleDesc', 'roleDetailDesc'] as const
type Texts = Partial<Pick<RoleForm, (typeof written)[number]>>

/** Has the service write the main texts. Those that the author had typed can be had back. */
export function useAiTexts(form: Ref<RoleForm>) {
  const replaced = shallowRef<Texts>()
  let brought: Texts = {}

  const page = usePage()
  const call = useModelCall()

  const [generate] = useOneAtATime(async () => {
    const hideOverlay = holdOverlay(page, t('roleSetting.aiGenerating'))
    const answer = await http
      .get(requestUrl.generateRole, { background: true, ...call })
      .catch(() => undefined)
      .finally(hideOverlay)
    if (call.signal.aborted) return
    if (!answer) return tell(t('roleSetting.aiGenerateError'))
    const { roleInfo, error } = answer.data ?? {}
    if (answer.statusCode !== 200 || !roleInfo)
      return tell((answer.statusCode !== 200 && error) || t('roleSetting.aiGenerateFailed'))
    const names = written.filter((name) => roleInfo[name])
    const own = names.filter(
      (name) => form.value[name].trim() && form.value[name] !== brought[name],
    )
    if (own.length) replaced.value = { ...replaced.value, ...pick(form.value, own) }
    brought = { ...brought, ...pick(roleInfo, names) }
    Object.assign(form.value, pick(roleInfo, names))
  })

  function undo() {
    Object.assign(form.value, replaced.value)
    replaced.value = undefined
  }

  return { generate, replaced, undo }
}

const pick = (from: Texts, names: readonly (typeof written)[number][]): Texts =>
  Object.fromEntries(names.map((name) => [name, from[name]]))
