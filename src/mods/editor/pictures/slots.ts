import type { AuthorMod } from '../../client/authorMods'
import {
  normalizeCreatorMediaState,
  type CreatorImage,
  type CreatorMediaState,
} from '../../client/creatorImages'
import { asText } from '../../client/values'

/** Width over height of what a slot holds. */
export const SLOTS = { avatar: 1, background: 2 } as const
export type Slot = keyof typeof SLOTS

/** The picture of a slot. The id "0" says that the author took it away. */
export interface SlotPicture {
  imageId: string
  imageUrl: string
  state: CreatorMediaState | 'empty' | 'uploaded-unsaved'
}

export const noPicture = (imageId = ''): SlotPicture => ({ imageId, imageUrl: '', state: 'empty' })

/** The slot as the service stores it. */
export function pictureIn(mod: AuthorMod, slot: Slot): SlotPicture {
  const imageId = asText(mod[`${slot}ImageId`])
  const state = normalizeCreatorMediaState(mod[`${slot}ModerationState`])
  return {
    imageId,
    imageUrl: asText(mod[`${slot}Url`]),
    state: Number(imageId) > 0 ? state : 'empty',
  }
}

const largestDeviation = 0.01

/** Whether a picture of the library may fill a slot. */
export function creatorImageFitsSlot(image: CreatorImage, slot: Slot): boolean {
  const { pixelWidth: width, pixelHeight: height } = image
  const ratio = SLOTS[slot]
  const isMeasured = width > 0 && height > 0
  const deviation = Math.abs(width / height - ratio) / ratio
  return image.moderationState === 'accepted' && isMeasured && deviation <= largestDeviation
}

/** What a save says of a slot: a picture, 0 for none, nothing for "as it was". */
export function creatorMediaIdForWrite(imageId: string): number | undefined {
  const id = imageId.trim() ? Number(imageId) : NaN
  return Number.isSafeInteger(id) && id >= 0 ? id : undefined
}

/** The picture's own state, or what is happening to it. */
export type SlotState = SlotPicture['state'] | 'selecting' | 'uploading'

/** Only what was accepted may be published. */
export const blocksSubmit = (imageId: string, state: SlotState): boolean =>
  state === 'empty' ? Number(imageId) > 0 : state !== 'accepted'
