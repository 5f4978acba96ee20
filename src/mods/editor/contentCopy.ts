import type { ModEditorForm } from './form/form'
import { writeCore } from './form/writeForm'
import { writeSettings, type MarketSettings } from './market/settings'
import { creatorMediaIdForWrite, type SlotPicture } from './pictures/slots'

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
