import { reactive } from 'vue'
import type { AuthorMod } from '../client/authorMods'
import { writeContent, type ContentCopy, type Written } from './contentCopy'
import { emptyForm } from './form/form'
import { readForm } from './form/readForm'
import { pricesSince, questionBefore } from './market/settings'
import { useMarketSettings } from './market/useMarketSettings'
import type { OpenMod } from './openMod'
import { pictureIn } from './pictures/slots'
import { usePicture } from './pictures/usePicture'
import { useTemplate } from './style/useTemplate'

/** Everything that an author changes of a mod: its form, its pictures and its place in the market. */
export function createContent(mod: OpenMod) {
  const form = reactive(emptyForm())
  const market = useMarketSettings(mod)
  const pictures = { avatar: usePicture(), background: usePicture() }
  const template = useTemplate(form)

  const now = () => ({
    form,
    settings: market.settings,
    avatar: pictures.avatar.picture,
    background: pictures.background.picture,
  })
  const written = () => writeContent(now())

  let saved = JSON.stringify(written())
  const isChanged = () => !mod.readonly && JSON.stringify(written()) !== saved

  /** The service has this by now. What was typed meanwhile is still to be saved. */
  function markSaved(sent: Written = written()) {
    saved = JSON.stringify(sent)
    form.sourceBase = JSON.parse(sent.core.sourceJson)
    pictures.avatar.markSaved(String(sent.core.avatarImageId))
    pictures.background.markSaved(String(sent.core.backgroundImageId))
  }

  /** What a save says of the prices. */
  const changedPrices = ({ commerceSettings }: Written) =>
    pricesSince((JSON.parse(saved) as Written).commerceSettings, commerceSettings)

  /** What its author is asked before a published mod is saved like this. */
  const questionBeforeSave = () => questionBefore(JSON.parse(saved) as Written, written())

  function show(sent: AuthorMod) {
    Object.assign(form, readForm(sent))
    pictures.avatar.set(pictureIn(sent, 'avatar'))
    pictures.background.set(pictureIn(sent, 'background'))
    market.begin(!!sent.implementationPublic)
  }

  /** The service may have judged a picture since it was saved. */
  function refreshPictures(sent: AuthorMod) {
    for (const slot of ['avatar', 'background'] as const) {
      // The author wants another one by now.
      if (pictures[slot].mayRetry) continue
      const stored = pictureIn(sent, slot)
      if (Number(stored.imageId) > 0 && stored.imageId === pictures[slot].picture.imageId)
        pictures[slot].set(stored)
    }
  }

  /** Everything as it is now, to be put back. */
  const copy = (): ContentCopy => JSON.parse(JSON.stringify({ ...now(), saved }))

  function putBack(kept: ContentCopy) {
    Object.assign(form, kept.form)
    Object.assign(market.settings, kept.settings)
    pictures.avatar.set(kept.avatar)
    pictures.background.set(kept.background)
    saved = kept.saved
  }

  return {
    form,
    market,
    pictures,
    template,
    written,
    changedPrices,
    questionBeforeSave,
    isChanged,
    markSaved,
    show,
    refreshPictures,
    copy,
    putBack,
  }
}

export type Content = ReturnType<typeof createContent>
