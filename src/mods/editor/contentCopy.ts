import type { AuthorMod } from '../client/authorMods'
import type { ModEditorForm } from './form/form'
import { readForm } from './form/readForm'
import { writeCore } from './form/writeForm'
import { writeSettings, type MarketSettings } from './market/settings'
import { creatorMediaIdForWrite, pictureIn, type SlotPicture } from './pictures/slots'

/** Everything that an author changes of a mod, at one moment. */
export interface ContentCopy {
  form: ModEditorForm
  settings: MarketSettings
  avatar: SlotPicture
  background: SlotPicture
  /** What the service had of it. */
  saved: string
}

/** What a save sends beside the id and the version. */
export const writeContent = (content: Omit<ContentCopy, 'saved'>) => ({
  core: {
    ...writeCore(content.form),
    avatarImageId: creatorMediaIdForWrite(content.avatar.imageId),
    backgroundImageId: creatorMediaIdForWrite(content.background.imageId),
  },
  ...writeSettings(content.settings),
})

export type Written = ReturnType<typeof writeContent>

/** A mod as the service has it. */
export function storedContent(sent: AuthorMod, settings: MarketSettings): ContentCopy {
  const content = {
    form: readForm(sent),
    settings,
    avatar: pictureIn(sent, 'avatar'),
    background: pictureIn(sent, 'background'),
  }
  return { ...content, saved: JSON.stringify(writeContent(content)) }
}
