import { isRefused } from '@/api/afterLostAnswer'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { t } from '@/i18n'
import { NoAnswerError } from '@/platform/transfer'
import { useCustomDialog } from '@/ui/dialogs/dialog'
import { isSame } from '@/ui/drafts/draftContent'
import { toast } from '@/ui/dialogs/toast'
import { readUserDefine } from './readUserDefine'
import type { SettingsChange } from './roleOwn'

/** Saves some of a role's settings. Says why when it fails, and answers whether they are saved. */
export const changeSettings = (roleId: string, change: SettingsChange) =>
  send(requestUrl.setUserDefine, { roleId, ...change }, change)

/** What recaps should heed has an address of its own, too. */
export const changeRecapWish = (roleId: string, extraInstruction: string) =>
  send(
    requestUrl.updateCompactPreference,
    { roleId, sections: '', extraInstruction },
    { compactExtraInstruction: extraInstruction },
  )

async function send(
  url: typeof requestUrl.setUserDefine | typeof requestUrl.updateCompactPreference,
  data: { roleId: string } & Record<string, unknown>,
  change: SettingsChange,
): Promise<boolean> {
  const answer = await http
    .post(url, { data, background: true, showLoading: true })
    .catch((error: unknown) => (isStopped(error) ? 'stopped' : undefined))
  // Of a session that has ended the app tells by itself.
  if (answer === 'stopped') return false
  if (answer?.statusCode === 200) return true
  // Without an answer the change may have arrived all the same.
  if (!isRefused(answer ?? {}) && (await holds(data.roleId, change))) return true
  if (answer) void useCustomDialog().$customAlert(answer.data.error)
  else toast(t('common.networkError'))
  return false
}

const isStopped = (error: unknown) => error instanceof NoAnswerError && error.reason === 'abort'

async function holds(roleId: string, change: SettingsChange): Promise<boolean> {
  const answer = await http
    .get(requestUrl.getUserDefine, { data: { roleId }, background: true })
    .catch(() => undefined)
  if (answer?.statusCode !== 200) return false
  const stored: SettingsChange = readUserDefine(answer.data)
  const names = Object.keys(change) as (keyof SettingsChange)[]
  return names.every((name) => isSame(stored[name] ?? null, change[name]))
}
