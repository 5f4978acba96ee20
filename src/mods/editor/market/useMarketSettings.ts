import { computed, reactive, ref, shallowRef } from 'vue'
import { getAuthorMarketplaceSettings, getAuthorTier } from '../../client/authorMods'
import { safeAuthorTier, type AuthorTier } from '../../client/authorTier'
import { ModRequestError } from '../../client/modRequest'
import type { OpenMod } from '../openMod'
import { ceilingsBeside } from './problem'
import { defaultSettings, readSettings } from './settings'

/** Who may build on the mod and what it costs, beside the form. Every save takes them along. */
export function useMarketSettings(mod: OpenMod) {
  const settings = reactive(defaultSettings())
  const tier = ref<AuthorTier>(safeAuthorTier(undefined))
  const stored = shallowRef(defaultSettings())
  const ceilings = computed(() => ceilingsBeside(stored.value, tier.value.planMaxPointPrice))
  /** Until the stored settings are here, the defaults must not take their place. */
  const state = ref<'ready' | 'loading' | 'failed'>('ready')

  /** Answers false for a mod that isn't the user's own: nobody else learns its settings. */
  async function load(): Promise<boolean> {
    const { modId } = mod
    state.value = 'loading'
    try {
      const answer = await getAuthorMarketplaceSettings(modId)
      if (modId !== mod.modId) return true
      const mustBeOpen = mod.hasOpenLineage || settings.isOpen
      stored.value = readSettings(answer, mustBeOpen)
      Object.assign(settings, readSettings(answer, mustBeOpen))
      state.value = 'ready'
    } catch (error) {
      console.warn('The market settings of a mod could not be loaded:', error)
      state.value = 'failed'
      return !(error instanceof ModRequestError && error.statusCode === 404)
    }
    return true
  }

  /** Without it only the ceilings of the platform count. */
  const loadTier = () =>
    getAuthorTier().then(
      (own) => void (tier.value = own),
      (error: unknown) => console.warn('The price ceiling could not be loaded:', error),
    )

  /** For a mod that has none stored, or whose settings can't be changed here. */
  const begin = (isOpen: boolean) =>
    Object.assign(settings, defaultSettings(isOpen || mod.hasOpenLineage))

  const setOpen = (isOpen: boolean) => void (settings.isOpen = isOpen || mod.hasOpenLineage)

  const mayChange = computed(() => !mod.readonly && state.value === 'ready')

  return { settings, tier, ceilings, state, mayChange, load, loadTier, begin, setOpen }
}
