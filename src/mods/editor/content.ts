import { reactive } from 'vue'
import type { AuthorMod } from '../client/authorMods'
import { emptyForm, type ModEditorForm } from './form/form'
import { readForm } from './form/readForm'
import { writeCore } from './form/writeForm'
import { writeSettings, type MarketSettings } from './market/settings'
import { useMarketSettings } from './market/useMarketSettings'
import type { OpenMod } from './openMod'
import {
  creatorMediaIdForWrite,
  storedPicture,
  type Slot,
  type SlotPicture,
} from './pictures/slots'
import { usePicture } from './pictures/usePicture'

export interface ContentCopy {
  form: ModEditorForm
  settings: MarketSettings
  avatar: SlotPicture
  background: SlotPicture
  /** What the service had of it. */
  saved: string
}

/** Everything that an author changes of a mod: its form, its pictures and its place in the market. */
export function createContent(mod: OpenMod) {
  const form = reactive(emptyForm())
  const market = useMarketSettings(mod)
  const pictures = { avatar: usePicture(), background: usePicture() }

  const idOf = (slot: Slot) => creatorMediaIdForWrite(pictures[slot].picture.imageId)

  /** What a save sends beside the id and the version. */
  const written = () => ({
    core: {
      ...writeCore(form),
      avatarImageId: idOf('avatar'),
      backgroundImageId: idOf('background'),
    },
    ...writeSettings(market.settings),
  })

  let saved = JSON.stringify(written())
  const isChanged = () => !mod.readonly && JSON.stringify(written()) !== saved

  /** The service has this by now. What was typed meanwhile is still to be saved. */
  function markSaved(sent: ReturnType<typeof written> = written()) {
    saved = JSON.stringify(sent)
    form.sourceBase = JSON.parse(sent.core.sourceJson)
    pictures.avatar.markSaved(String(sent.core.avatarImageId))
    pictures.background.markSaved(String(sent.core.backgroundImageId))
  }

  const slotOf = (sent: AuthorMod, slot: Slot) =>
    storedPicture(sent[`${slot}ImageId`], sent[`${slot}Url`], sent[`${slot}ModerationState`])

  function show(sent: AuthorMod) {
    Object.assign(form, readForm(sent))
    pictures.avatar.set(slotOf(sent, 'avatar'))
    pictures.background.set(slotOf(sent, 'background'))
    market.begin(!!sent.implementationPublic)
  }

  /** The service may have judged a picture since it was saved. */
  function refreshPictures(sent: AuthorMod) {
    for (const slot of ['avatar', 'background'] as const) {
      const stored = slotOf(sent, slot)
      if (Number(stored.imageId) > 0 && stored.imageId === pictures[slot].picture.imageId)
        pictures[slot].set(stored)
    }
  }

  /** Everything as it is now, to be put back. */
  const copy = (): ContentCopy =>
    JSON.parse(
      JSON.stringify({
        form,
        settings: market.settings,
        avatar: pictures.avatar.picture,
        background: pictures.background.picture,
        saved,
      }),
    )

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
    written,
    isChanged,
    markSaved,
    show,
    refreshPictures,
    copy,
    putBack,
  }
}

export type Content = ReturnType<typeof createContent>
