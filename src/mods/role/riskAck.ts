/*
 * Has the user accept the risk of mods and stores a yes on the device. Calls made while the dialog
 * is open share its answer through `asking`. A refusal isn't stored.
 */
import { t } from '@/i18n'
import { storage } from '@/platform/storage'
import { askDialog } from '@/ui/dialogs/dialog'

const MOD_RISK_ACK_STORAGE_KEY = 'velmora_mod_risk_ack'

let asking: Promise<boolean> | undefined

/** Whether the user knows what mods do to a role. Asked once on each device. */
export async function ensureModRiskAck(): Promise<boolean> {
  const stored = storage.get(MOD_RISK_ACK_STORAGE_KEY)
  if (stored === true || stored === 'true' || stored === 1) return true
  // Cleared once answered, or a refusal would be handed to later calls without asking again.
  asking ??= ask().finally(() => (asking = undefined))
  return asking
}

async function ask(): Promise<boolean> {
  const answer = await askDialog({
    title: t('mod.risk.title'),
    content: t('mod.risk.body'),
    cancelText: t('mod.risk.cancel'),
    confirmText: t('mod.risk.confirm'),
  })
  if (answer !== 'confirmed') return false
  try {
    storage.set(MOD_RISK_ACK_STORAGE_KEY, true)
  } catch (error) {
    console.warn('The next mod will ask again:', error)
  }
  return true
}
