import { computed, inject, provide, ref, shallowRef, watch, type InjectionKey } from 'vue'
import { useSession } from '@/account'
import { t } from '@/i18n'
import { readdress, redirectTo, type PageEntry } from '@/platform/pages'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { getModDetail } from '../client/authorMods'
import { validateIndustryFields } from '../source/document'
import { createContent } from './content'
import { checkForm } from './form/checks'
import { marketProblem } from './market/problem'
import { useNewerVersion } from './newerVersion/useNewerVersion'
import { beginAnew, describeOpenMod, openMod } from './openMod'
import { blocksSubmit } from './pictures/slots'
import { isDeleted } from './saveErrors'
import { firstFaultAt, useSections, type Faults } from './sections'
import type { Attempt } from './sendSave'
import { useImports } from './useImports'
import { useSaving } from './useSaving'
import { useUnsavedEdits } from './useUnsavedEdits'
import { useWorldbook } from './worldbook/useWorldbook'

type Find = (anchor: string) => Element | null | undefined

/** A mod while it is written: a new one, or one of the author's that is changed or only shown. */
export function createEditor(page: PageEntry, find: Find) {
  const { modId = '', readonly, section } = page.query
  const mod = openMod(modId, readonly === '1')
  const content = createContent(mod)
  const { form, market, pictures } = content
  /** A session that ends later leaves the form where it is. */
  const isGuest = !useSession().hasLogin
  const loading = ref<'done' | 'running' | 'failed' | 'guest'>(
    isGuest ? 'guest' : modId ? 'running' : 'done',
  )
  const faults = ref<Faults>({})
  const sections = useSections(find)
  if (section === 'advanced') sections.active.value = 'advanced'
  const worldbook = useWorldbook(mod, form, () => market.settings.isOpen)
  const { packages, takeRules } = useImports({
    mod,
    content,
    sections,
    loadWorldbook: () => void worldbook.load(),
    leaveEdits: () => unsaved.leave(),
  })
  const unanswered = shallowRef<Attempt>()
  const newerVersion = useNewerVersion(mod, content, () =>
    saving.tell(() => t('mod.author.editsMerged')),
  )
  const unsaved = useUnsavedEdits({ mod, content, unanswered, unite: newerVersion.unite })
  const ask = useLatest()

  // Also when it is open again after a reload.
  watch(content.template.isOpen, (isOpen) => isOpen && (sections.active.value = 'card'))
  // A reload shows the mod that was made here.
  watch(
    () => mod.modId,
    (id) => void readdress(page, `/pages/create/modEdit?modId=${encodeURIComponent(id)}`),
  )

  async function load() {
    const isLatest = ask()
    loading.value = 'running'
    try {
      if (await showStored(isLatest)) loading.value = 'done'
    } catch (error) {
      console.warn('A mod could not be loaded for its author:', error)
      if (!isLatest()) return
      const isLeft = isDeleted(error) && unsaved.isKept()
      if (isLeft) beginAnew(mod)
      loading.value = isLeft ? 'done' : 'failed'
    }
  }

  /** Answers whether the editor now shows what the service has. */
  async function showStored(isLatest: () => boolean): Promise<boolean> {
    const sent = await getModDetail(mod.modId)
    if (!isLatest()) return false
    describeOpenMod(mod, sent)
    content.show(sent)
    const isAuthor = mod.readonly || (await market.load())
    if (!isLatest()) return false
    if (!isAuthor) {
      // There others can propose a change, or take a copy.
      await redirectTo(`/pages/mod/modMarket?modId=${encodeURIComponent(mod.modId)}`)
      return false
    }
    content.markSaved()
    return true
  }

  /** Says what has to be mended, and leads there; true when nothing has. */
  function check(): boolean {
    const marketplace = marketProblem(market.settings, market.ceilings.value)
    faults.value = { ...checkForm(form), ...(marketplace && { marketplace }) }
    const place = firstFaultAt(faults.value)
    // Defaults must not take the place of stored settings that haven't loaded.
    const areSettingsKnown = market.state.value === 'ready'
    if (!place && areSettingsKnown) return true
    toast(t(place ? 'mod.author.validationFailed' : 'mod.author.marketplace.settingsError'))
    void sections.scrollTo(place ?? 'mod-author-market-settings')
    return false
  }

  const saving = useSaving({
    mod,
    content,
    unanswered,
    worldbook,
    check,
    onSaved: packages.markSaved,
  })

  const isListed = computed(() => mod.status === 2)

  /** Asks, saves and publishes. Answers whether the page has done its work. */
  async function confirmAndSubmit(): Promise<boolean> {
    if (packages.tasks.value.length) {
      sections.active.value = 'basic'
      toast(t('mod.packageV2.submitBlocked'))
      return false
    }
    // What is saved of a published mod reaches everybody, so nothing is before the answer.
    return (
      (await arePicturesAccepted()) &&
      check() &&
      (await confirms()) &&
      saving.submit(arePicturesAccepted)
    )
  }

  async function confirms(): Promise<boolean> {
    const [title, body] = isListed.value
      ? (['mod.author.publishUpdateConfirmTitle', 'mod.author.publishUpdateConfirmBody'] as const)
      : (['mod.author.submitConfirmTitle', 'mod.author.submitConfirmBody'] as const)
    const answer = await askDialog({ title: t(title), content: t(body), maskClosable: true })
    return answer === 'confirmed'
  }

  /** Says so if not. New pictures are looked at once they were saved with their mod. */
  async function arePicturesAccepted(): Promise<boolean> {
    const isBlocked = () =>
      Object.values(pictures).some(
        ({ picture, state }) =>
          state !== 'uploaded-unsaved' && blocksSubmit(picture.imageId, state),
      )
    if (!isBlocked()) return true
    // What was being looked at when the mod was saved may have been accepted since.
    const sent = mod.modId && (await getModDetail(mod.modId).catch(() => undefined))
    if (sent) content.refreshPictures(sent)
    if (!isBlocked()) return true
    void sections.scrollTo('mod-author-media')
    const isUnsent = Object.values(pictures).some(({ mayRetry }) => mayRetry)
    toast(t(isUnsent ? 'mod.author.media.uploadError' : 'mod.author.media.submitBlocked'))
    return false
  }

  return {
    mod,
    form,
    market,
    pictures,
    template: content.template,
    loading,
    faults,
    sections,
    saving,
    worldbook,
    packages,
    takeRules,
    unsaved,
    isListed,
    isOverBudget: computed(
      () => Object.keys(validateIndustryFields(form.industryFields)).length > 0,
    ),
    isChanged: content.isChanged,
    load,
    newerVersion,
    confirmAndSubmit,
    /** The page opens at the look of the card. */
    startsAtStyle: section === 'appearance',
  }
}

type Editor = ReturnType<typeof createEditor>

const key: InjectionKey<Editor> = Symbol('mod editor')
export const provideEditor = (editor: Editor) => provide(key, editor)
export const useEditor = (): Editor => inject(key)!
