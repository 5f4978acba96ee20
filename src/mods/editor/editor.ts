import { computed, inject, provide, reactive, ref, type InjectionKey } from 'vue'
import { t } from '@/i18n'
import type { PageEntry } from '@/platform/pages'
import { askDialog } from '@/ui/dialog'
import { toast } from '@/ui/toast'
import { useLatest } from '@/ui/useLatest'
import { getModDetail } from '../client/authorMods'
import { validateIndustryFields } from '../source/document'
import { checkForm } from './form/checks'
import { emptyForm } from './form/form'
import { readForm } from './form/readForm'
import { writeCore } from './form/writeForm'
import { marketProblem } from './market/problem'
import { writeSettings } from './market/settings'
import { useMarketSettings } from './market/useMarketSettings'
import { describeOpenMod, openMod } from './openMod'
import { blocksSubmit, creatorMediaIdForWrite, storedPicture } from './pictures/slots'
import { usePicture } from './pictures/usePicture'
import { firstFaultAt, useSections, type Faults } from './sections'
import { useSaving } from './useSaving'

/** A mod while it is written: a new one, or one of the author's that is changed or only shown. */
export function createEditor(
  page: PageEntry,
  find: (anchor: string) => Element | null | undefined,
) {
  const { modId = '', readonly, section } = page.query
  const mod = openMod(modId, readonly === '1')
  const form = reactive(emptyForm())
  const loading = ref<'done' | 'running' | 'failed'>(modId ? 'running' : 'done')
  const faults = ref<Faults>({})
  const sections = useSections(find)
  const market = useMarketSettings(mod)
  const pictures = { avatar: usePicture(), background: usePicture() }
  const ask = useLatest()

  async function load() {
    const isLatest = ask()
    loading.value = 'running'
    try {
      const sent = await getModDetail(mod.modId)
      if (!isLatest()) return
      describeOpenMod(mod, sent)
      Object.assign(form, readForm(sent))
      pictures.avatar.set(
        storedPicture(sent.avatarImageId, sent.avatarUrl, sent.avatarModerationState),
      )
      pictures.background.set(
        storedPicture(sent.backgroundImageId, sent.backgroundUrl, sent.backgroundModerationState),
      )
      market.begin(!!sent.implementationPublic)
      if (!mod.readonly) await market.load()
      markSaved(content())
      loading.value = 'done'
    } catch (error) {
      console.warn('A mod could not be loaded for its author:', error)
      if (isLatest()) loading.value = 'failed'
    }
  }

  const pictureId = (slot: keyof typeof pictures) =>
    creatorMediaIdForWrite(pictures[slot].picture.imageId)

  const content = () => ({
    core: {
      ...writeCore(form),
      avatarImageId: pictureId('avatar'),
      backgroundImageId: pictureId('background'),
    },
    ...writeSettings(market.settings),
  })
  type Content = ReturnType<typeof content>

  let savedContent = JSON.stringify(content())
  const isChanged = () => !mod.readonly && JSON.stringify(content()) !== savedContent

  function markSaved(saved: Content) {
    savedContent = JSON.stringify(saved)
    form.sourceBase = JSON.parse(saved.core.sourceJson)
    pictures.avatar.markSaved(String(saved.core.avatarImageId))
    pictures.background.markSaved(String(saved.core.backgroundImageId))
  }

  function check(): boolean {
    const marketplace = marketProblem(market.settings, market.tier.value.planMaxPointPrice)
    faults.value = { ...checkForm(form), ...(marketplace && { marketplace }) }
    const place = firstFaultAt(faults.value)
    if (!place) return requireSettings()
    toast(t('mod.author.validationFailed'))
    void sections.scrollTo(place)
    return false
  }

  /** Defaults must not take the place of stored settings that haven't loaded. */
  function requireSettings(): boolean {
    if (market.state.value === 'ready') return true
    toast(t('mod.author.marketplace.settingsError'))
    void sections.scrollTo('mod-author-market-settings')
    return false
  }

  const saving = useSaving({
    mod,
    check,
    rules: () =>
      Object.values(form.industryFields)
        .map((text) => text.trim())
        .join(''),
    content,
    markSaved: (saved) => markSaved(saved as Content),
  })

  const isListed = computed(() => mod.status === 2)

  /** Asks, saves and publishes. Answers whether the page has done its work. */
  async function confirmAndSubmit(): Promise<boolean> {
    if (!(await arePicturesAccepted())) {
      void sections.scrollTo('mod-author-media')
      toast(t('mod.author.media.submitBlocked'))
      return false
    }
    if (!check()) return false
    const question = isListed.value
      ? {
          title: t('mod.author.publishUpdateConfirmTitle'),
          content: t('mod.author.publishUpdateConfirmBody'),
        }
      : { title: t('mod.author.submitConfirmTitle'), content: t('mod.author.submitConfirmBody') }
    if ((await askDialog({ ...question, maskClosable: true })) !== 'confirmed') return false
    return saving.submit()
  }

  /** What was being looked at when the mod was saved may have been accepted since. */
  async function arePicturesAccepted(): Promise<boolean> {
    const slots = Object.values(pictures)
    const isBlocked = () => slots.some(({ picture, state }) => blocksSubmit(picture.imageId, state))
    if (!isBlocked() || !mod.modId) return !isBlocked()
    const sent = await getModDetail(mod.modId).catch(() => undefined)
    for (const slot of ['avatar', 'background'] as const) {
      const { picture } = pictures[slot]
      const stored = storedPicture(
        sent?.[`${slot}ImageId`],
        sent?.[`${slot}Url`],
        sent?.[`${slot}ModerationState`],
      )
      if (Number(stored.imageId) > 0 && stored.imageId === picture.imageId)
        pictures[slot].set(stored)
    }
    return !isBlocked()
  }

  const isOverBudget = computed(
    () => Object.keys(validateIndustryFields(form.industryFields)).length > 0,
  )

  return {
    mod,
    form,
    loading,
    faults,
    sections,
    market,
    pictures,
    saving,
    isListed,
    isOverBudget,
    isChanged,
    load,
    confirmAndSubmit,
    /** The page opens at the look of the card. */
    startsAtStyle: section === 'appearance',
  }
}

export type Editor = ReturnType<typeof createEditor>

const key: InjectionKey<Editor> = Symbol('mod editor')
export const provideEditor = (editor: Editor) => provide(key, editor)
export const useEditor = (): Editor => inject(key)!
