import { reactive, ref, shallowRef } from 'vue'
import { loginCheck } from '@/account'
import { t, type TextKey } from '@/i18n'
import { toast } from '@/ui/toast'
import { askDialog } from '@/ui/dialog'
import {
  getModDetail,
  startAuthorPermanentizeJob,
  submitAuthorMod,
  type SavedMod,
} from '../client/authorMods'
import { isUndecided } from '../client/modRequest'
import { countCharacters } from '../source/document'
import type { Content } from './content'
import type { OpenMod } from './openMod'
import { errorMessageKey, needsConversion, submitFailureKey } from './saveErrors'
import { createSaveSender } from './sendSave'

const shortestRules = 20

const loreFailures = {
  waiting: undefined,
  stored: 'mod.author.worldbookDraftStoredPublicationFailed',
  left: 'mod.v4.importedWorldbookSaveFailed',
} as const

interface Notice {
  text: () => string
  isError?: boolean
  /** There is a newer version, saved in a second tab, say. */
  isOvertaken?: boolean
}

interface Editor {
  mod: OpenMod
  /** Tells the author what has to be mended; true when nothing has. */
  check: () => boolean
  rules: () => string
  written: Content['written']
  markSaved: Content['markSaved']
  /** Puts imported lore into the mod's world book. Answers whether there was any. */
  storeLore: () => Promise<boolean>
  reloadPrices: () => Promise<unknown>
}

/** Saves the mod: whatever goes wrong, all that was typed stays. */
export function useSaving({
  mod,
  check,
  rules,
  written,
  markSaved,
  storeLore,
  reloadPrices,
}: Editor) {
  const isSaving = ref(false)
  /** Read when it is drawn, so that it follows the language. */
  const notice = shallowRef<Notice>()
  /** A save that would make a mod free was refused: its buyers have to be told apart first. */
  const conversion = reactive({ isOffered: false, isStarting: false })

  let sent: ReturnType<typeof written> | undefined
  const sendSave = createSaveSender(takeSaved)

  function takeSaved(saved: SavedMod) {
    mod.modId = saved.modId || mod.modId
    mod.currentVersion = saved.candidateVersion || mod.currentVersion
    mod.lastPublishedVersion = saved.lastPublishedVersion || mod.lastPublishedVersion
    mod.status ??= 0
    markSaved(sent)
    const values = {
      candidateVersion: mod.currentVersion,
      lastPublishedVersion: mod.lastPublishedVersion || '—',
      reviewStatus: saved.reviewStatus,
    }
    tell(() =>
      mod.status === 2 ? t('mod.author.saveResultListed') : t('mod.author.saveResult', values),
    )
  }

  const tell = (text: () => string, isError = false) => (notice.value = { text, isError })

  function tellFailure(key: TextKey) {
    notice.value = {
      text: () => t(key),
      isError: key !== 'mod.author.nothingToPublish',
      isOvertaken: key === 'mod.author.saveConflict',
    }
    toast(t(key))
  }

  function payload() {
    const { modId, currentVersion } = mod
    sent = written()
    const target = modId
      ? { operation: 'update', modId, expectedVersion: currentVersion }
      : { operation: 'create' }
    return { writeContractVersion: 'mod.author.save.v1', ...target, ...sent }
  }

  /** Answers whether the mod is saved. */
  async function persist(): Promise<boolean> {
    if (isSaving.value || !loginCheck('page')) return false
    if (!check() || !(await acceptsShortRules())) return false
    isSaving.value = true
    notice.value = undefined
    conversion.isOffered = false
    // Lore needs a mod to belong to, so that of a new one follows.
    let loreIs: 'waiting' | 'stored' | 'left' = 'waiting'
    try {
      if (mod.modId && (await storeLore())) loreIs = 'stored'
      await sendSave(payload)
      loreIs = 'left'
      await storeLore()
      return true
    } catch (error) {
      console.warn('A mod was not saved:', error)
      conversion.isOffered = needsConversion(error) && !!mod.modId && !!mod.currentVersion
      tellFailure(loreFailures[loreIs] ?? errorMessageKey(error))
      return false
    } finally {
      isSaving.value = false
    }
  }

  async function acceptsShortRules(): Promise<boolean> {
    if (countCharacters(rules()) >= shortestRules) return true
    const question = {
      title: t('mod.author.rulesShortTitle'),
      content: t('mod.author.rulesShortBody'),
      maskClosable: true,
    }
    return (await askDialog(question)) === 'confirmed'
  }

  async function saveDraft() {
    if (await persist()) toast(t('mod.author.saved'))
  }

  /** Saves, then publishes what was saved. */
  async function submit(): Promise<boolean> {
    if (!(await persist())) return false
    isSaving.value = true
    try {
      await submitAuthorMod(mod.modId, mod.currentVersion)
      toast(t('mod.author.submitted'))
      return true
    } catch (error) {
      if (isUndecided(error) && (await isSubmitted())) {
        toast(t('mod.author.submitted'))
        return true
      }
      console.warn('A mod was not submitted:', error)
      tellFailure(submitFailureKey(error))
      return false
    } finally {
      isSaving.value = false
    }
  }

  /** Without an answer nobody knows, except the mod itself. */
  async function isSubmitted(): Promise<boolean> {
    const sent = await getModDetail(mod.modId).catch(() => undefined)
    return sent?.status === 1 || sent?.lastPublishedVersion === mod.currentVersion
  }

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

  /** The mod keeps its price. */
  function declineConversion() {
    conversion.isOffered = false
    notice.value = undefined
    void reloadPrices()
  }

  return {
    isSaving,
    notice,
    tell,
    conversion,
    persist,
    saveDraft,
    submit,
    startConversion,
    declineConversion,
  }
}
