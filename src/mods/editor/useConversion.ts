import { reactive } from 'vue'
import { t } from '@/i18n'
import { startAuthorPermanentizeJob } from '../client/authorMods'
import type { OpenMod } from './openMod'

interface Host {
  mod: OpenMod
  tell: (text: () => string, isError?: boolean) => void
  /** The mod keeps its price. */
  keepPrice: () => void
}

/** A save that would make a mod free was refused: its buyers have to be told apart first. */
export function useConversion({ mod, tell, keepPrice }: Host) {
  const conversion = reactive({ isOffered: false, isStarting: false })

  async function startConversion() {
    if (!conversion.isOffered || conversion.isStarting) return
    conversion.isStarting = true
    try {
      await startAuthorPermanentizeJob(mod.modId, mod.currentVersion)
      conversion.isOffered = false
      tell(() => t('mod.author.permanentize.started'))
    } catch (error) {
      console.warn('The conversion of a mod did not start:', error)
      tell(() => t('mod.author.permanentize.startError'), true)
    } finally {
      conversion.isStarting = false
    }
  }

  function declineConversion() {
    conversion.isOffered = false
    keepPrice()
  }

  return { conversion, startConversion, declineConversion }
}
