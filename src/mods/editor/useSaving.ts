/*
 * Runs a save from the questions before it to the notice after it. persist asks, takes one copy of
 * the content and hands it to saveAll, which stores imported lore, sends the mod and may start
 * over once an obstacle is cleared. The shared mod object is updated from the answer, and later
 * steps read the id and version from there. Publishing goes through the same save first.
 */
import { ref, shallowRef, type Ref } from 'vue'
import { loginCheck } from '@/account'
import { t, type TextKey } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'
import { askDialog } from '@/ui/dialogs/dialog'
import type { SavedMod } from '../client/authorMods'
import { submitAuthorMod } from '../client/publishing'
import { statusOf } from '../mine/modActions'
import { failureText } from '../client/failureText'
import { countCharacters } from '../source/document'
import type { Content } from './content'
import type { Written } from './contentCopy'
import { beginAnew, type OpenMod } from './openMod'
import {
  isAboveCeiling,
  isDeleted,
  needsConversion,
  needsPublicBook,
  saveFailure,
  submitFailure,
} from './saveErrors'
import { createSaveSender, type Attempt, type Save } from './sendSave'
import { useConversion } from './useConversion'
import type { useWorldbook } from './worldbook/useWorldbook'

const shortestRules = 20

/**
 * Keyed by how far saveAll came. A text here wins over the reason read from the error; while lore
 * is waiting there is none, so the error decides.
 */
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
  content: Content
  unanswered: Ref<Attempt | undefined>
  worldbook: ReturnType<typeof useWorldbook>
  /** Tells the author what has to be mended; true when nothing has. */
  check: () => boolean
  onSaved: () => void
}

/** Saves the mod: whatever goes wrong, all that was typed stays. */
export function useSaving({ mod, content, unanswered, worldbook, check, onSaved }: Editor) {
  const isSaving = ref(false)
  /** Read when it is drawn, so that it follows the language. */
  const notice = shallowRef<Notice>()

  const tell = (text: () => string, isError = false) => (notice.value = { text, isError })
  const { conversion, ...conversionChoices } = useConversion({
    mod,
    tell,
    // Declining takes the refusal off the screen and loads the market again, without waiting for
    // it.
    keepPrice() {
      notice.value = undefined
      void content.market.load()
    },
  })

  const sendSave = createSaveSender(unanswered, takeSaved)

  function takeSaved(saved: SavedMod, written: Written) {
    // An empty field in the answer leaves what is known in place, here and in the two lines below.
    mod.modId = saved.modId || mod.modId
    mod.currentVersion = saved.candidateVersion || mod.currentVersion
    mod.lastPublishedVersion = saved.lastPublishedVersion || mod.lastPublishedVersion
    // Just a mod without a status gets 0; one that is already listed keeps its 2 and gets the
    // other text below.
    mod.status ??= 0
    // Marks the copy that was sent, not the form as it is by now, so that what was typed during
    // the save still counts as unsaved.
    content.markSaved(written)
    onSaved()
    tell(() => (mod.status === 2 ? t('mod.author.saveResultListed') : describeSaved()))
  }

  const describeSaved = () =>
    t('mod.author.saveResult', {
      candidateVersion: mod.currentVersion,
      lastPublishedVersion: mod.lastPublishedVersion || '—',
      reviewStatus: t(`mod.author.status.${statusOf(mod)}`),
    })

  /** Without a reason that the editor knows, the service may have told one. */
  function tellFailure(reason: TextKey | undefined, error: unknown, own: TextKey) {
    const text = () => (reason ? t(reason) : failureText(error, own))
    notice.value = {
      text,
      isError: reason !== 'mod.author.nothingToPublish',
      isOvertaken: reason === 'mod.author.saveConflict',
    }
    // The toast gets the words of this moment, while the notice keeps the function and can change
    // its language.
    toast(text())
  }

  function nextSave(written: Written): Save {
    const { modId, currentVersion: expectedVersion } = mod
    // An update names the version it builds on and sends just the changed prices. A new mod has
    // nothing to compare with and sends its whole commerce settings.
    return modId
      ? {
          target: { operation: 'update', modId, expectedVersion },
          written,
          prices: content.changedPrices(written),
        }
      : { target: { operation: 'create' }, written, prices: written.commerceSettings }
  }

  /** Answers whether the mod is saved. */
  async function persist(): Promise<boolean> {
    if (isSaving.value || !loginCheck('page')) return false
    // The order matters: faults in the form are told before any question is asked, and a refused
    // question ends the save before anything is sent.
    if (!check() || !(await acceptsShortRules()) || !(await mayGiveAway())) return false
    isSaving.value = true
    notice.value = undefined
    conversion.isOffered = false
    return saveAll(content.written()).finally(() => (isSaving.value = false))
  }

  /** Saves what its author has agreed to, whatever they change meanwhile. */
  async function saveAll(written: Written): Promise<boolean> {
    // Lore needs a mod to belong to, so that of a new one follows.
    let loreIs: 'waiting' | 'stored' | 'left' = 'waiting'
    try {
      // Without an id this is skipped, and the call after the save takes its place. If lore was
      // stored here, its list is empty by then and the second call does nothing.
      if (mod.modId && (await worldbook.storeImported())) loreIs = 'stored'
      // Passed as a function, so that the target is read from mod when it is needed; after
      // beginAnew it differs from the one before.
      await sendSave(() => nextSave(written))
      loreIs = 'left'
      await worldbook.storeImported()
      return true
    } catch (error) {
      console.warn('A mod was not saved:', error)
      if (await isMended(error)) return saveAll(written)
      // If the new ceiling makes check find a fault, check has told the author already, and a
      // second message would cover it.
      if (isAboveCeiling(error) && (await isPriceTold())) return false
      // The conversion job is started with an id and a version, so it isn't offered without both.
      conversion.isOffered = needsConversion(error) && !!mod.modId && !!mod.currentVersion
      tellFailure(loreFailures[loreIs] ?? saveFailure(error), error, 'mod.author.error.retry')
      return false
    }
  }

  /** Some obstacles the author can clear with one answer. */
  async function isMended(error: unknown): Promise<boolean> {
    if (needsPublicBook(error)) return worldbook.settlePrivate()
    if (!isDeleted(error) || !mod.modId) return false
    const answer = await askDialog({
      content: t('mod.author.deletedElsewhere'),
      confirmText: t('mod.author.saveAsNew'),
      maskClosable: true,
    })
    if (answer !== 'confirmed') return false
    beginAnew(mod)
    // Not awaited: storeImported waits for the load under way by itself.
    void worldbook.load()
    return true
  }

  /** Says what the most is by now, and where the price stands. */
  async function isPriceTold(): Promise<boolean> {
    await content.market.loadTier()
    // True means that check did find something to mend.
    return !check()
  }

  async function acceptsShortRules(): Promise<boolean> {
    const rules = Object.values(content.form.industryFields).map((text) => text.trim())
    // The trimmed rules count together: 12 letters in one field and 8 in another make 20 and pass,
    // 12 and 7 lead to the question.
    if (countCharacters(rules.join('')) >= shortestRules) return true
    const question = {
      title: t('mod.author.rulesShortTitle'),
      content: t('mod.author.rulesShortBody'),
      maskClosable: true,
    }
    return (await askDialog(question)) === 'confirmed'
  }

  /** Asks before others get for good what they didn’t have. */
  async function mayGiveAway(): Promise<boolean> {
    // A mod that was never published leaves this empty, and so nothing is asked.
    const question = mod.lastPublishedVersion && content.questionBeforeSave()
    return !question || (await askDialog({ content: t(question), isFinal: true })) === 'confirmed'
  }

  async function saveDraft() {
    if (await persist()) toast(t('mod.author.saved'))
  }

  /** Saves, then publishes what was saved. */
  async function submit(arePicturesAccepted: () => Promise<boolean>): Promise<boolean> {
    if (!(await persist())) return false
    // persist has set this back to false by now, so it is raised again for the pictures and the
    // publishing.
    isSaving.value = true
    try {
      if (!(await arePicturesAccepted())) return false
      await submitAuthorMod(mod.modId, mod.currentVersion)
      toast(t('mod.author.submitted'))
      return true
    } catch (error) {
      console.warn('A mod was not submitted:', error)
      tellFailure(submitFailure(error), error, 'mod.author.savedButSubmitFailed')
      return false
    } finally {
      isSaving.value = false
    }
  }

  return {
    isSaving,
    notice,
    tell,
    conversion,
    persist,
    saveDraft,
    submit,
    ...conversionChoices,
  }
}
