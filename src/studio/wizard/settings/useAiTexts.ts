/*
 * Asks the service for a role's main texts and writes them into the form, with an overlay held for
 * as long as the request runs. What it wrote and what it replaced are kept in the form's own
 * `aiTexts`, from which `canUndo` and `undo` work.
 */
import { computed, type Ref } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { usePage } from '@/platform/pages'
import { holdOverlay } from '@/ui/dialogs/holdOverlay'
import { useModelCall } from '@/ui/useModelCall'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { tell } from '../client'
import type { RoleForm } from './roleForm'

const mainTexts = ['roleName', 'roleWelcome', 'roleDesc', 'roleDetailDesc'] as const
type Texts = Partial<Pick<RoleForm, (typeof mainTexts)[number]>>

/** Has the service write the main texts. Those that the author had typed can be had back. */
export function useAiTexts(form: Ref<RoleForm>) {
  const page = usePage()
  const call = useModelCall()

  const [generate] = useOneAtATime(async () => {
    const hideOverlay = holdOverlay(page, t('roleSetting.aiGenerating'))
    const answer = await http
      .get(requestUrl.generateRole, { background: true, ...call })
      .catch(() => undefined)
      .finally(hideOverlay)
    // An abort also ends in an undefined answer, so it has to be told apart before the error
    // message below.
    if (call.signal.aborted) return
    if (!answer) return tell(t('roleSetting.aiGenerateError'))
    const { roleInfo, error } = answer.data ?? {}
    if (answer.statusCode !== 200 || !roleInfo)
      return tell((answer.statusCode !== 200 && error) || t('roleSetting.aiGenerateFailed'))
    // Texts that came back empty are left out, so they never blank a field.
    const names = mainTexts.filter((name) => roleInfo[name])
    const { written, replaced } = form.value.aiTexts
    // Only what the author typed is worth keeping. With "Mei" typed and "Odile" written over it, a
    // second run finds "Odile" equal to `written` and leaves "Mei" in `replaced`.
    const own = names.filter(
      (name) => form.value[name].trim() && form.value[name] !== written?.[name],
    )
    const texts = pick(roleInfo, names)
    form.value.aiTexts = {
      written: { ...written, ...texts },
      replaced: { ...replaced, ...pick(form.value, own) },
    }
    // Comes last, because `own` and `replaced` are read from the form as it was before.
    Object.assign(form.value, texts)
  })

  const canUndo = computed(() => Object.keys(form.value.aiTexts.replaced ?? {}).length > 0)
  // Fields that were blank before have no entry in `replaced` and keep the generated text.
  const undo = () => void Object.assign(form.value, form.value.aiTexts.replaced, { aiTexts: {} })

  return { generate, canUndo, undo }
}

const pick = (from: Texts, names: readonly (typeof mainTexts)[number][]): Texts =>
  Object.fromEntries(names.map((name) => [name, from[name]]))
