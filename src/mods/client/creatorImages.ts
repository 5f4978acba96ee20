/*
 * Lists and uploads the pictures of an author's library and brings what the service sends into one
 * shape. Both ways end in normalizeCreatorImage, which fills gaps instead of failing. The upload
 * then insists on an id and an address, while the list keeps each entry as it was read.
 */
import { requestUrl } from '@/api/endpoints'
import { uploadFile } from '@/api/upload'
import { ModRequestError, sendModRequest, unwrapModResponse } from './modRequest'
import { asFinite, asNumber, asText, listOf, recordOf } from './values'

export type CreatorMediaState = 'pending' | 'accepted' | 'rejected' | 'unavailable'

/** A picture of the author's own library. */
export interface CreatorImage {
  imageId: string
  imageUrl: string
  moderationState: CreatorMediaState
  pixelWidth: number
  pixelHeight: number
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/creator/image/list': { data?: { total: number; imageList: CreatorImage[] } }
    'POST /ai/creator/image/upload': { data?: CreatorImage }
  }
}

/** Older names are still in use. */
const states: Record<string, CreatorMediaState> = {
  pass: 'accepted',
  accepted: 'accepted',
  pending: 'pending',
  reject: 'rejected',
  rejected: 'rejected',
}

/**
 * ' PASS ' becomes 'accepted', and a word like 'queued', which the table lacks, becomes
 * 'unavailable', so that a new state isn't shown as accepted.
 */
export const normalizeCreatorMediaState = (value: unknown): CreatorMediaState =>
  states[asText(value).trim().toLowerCase()] ?? 'unavailable'

/**
 * The picture's id may come under either name; id is used when imageId is missing, empty or 0.
 */
export function normalizeCreatorImage(value: unknown): CreatorImage {
  const sent = recordOf(value)
  return {
    imageId: asText(sent.imageId || sent.id),
    imageUrl: typeof sent.imageUrl === 'string' ? sent.imageUrl : '',
    moderationState: normalizeCreatorMediaState(sent.moderationState),
    pixelWidth: asFinite(sent.pixelWidth) ?? 0,
    pixelHeight: asFinite(sent.pixelHeight) ?? 0,
  }
}

/**
 * Asks for the first page of 50 only, so total may be larger than the length of the list.
 */
export async function listCreatorImages() {
  const payload = await sendModRequest('GET', '/ai/creator/image/list', {
    data: { pageNum: 1, pageSize: 50 },
  })
  const { total, imageList } = recordOf(payload)
  return { total: asNumber(total) || 0, imageList: listOf(imageList).map(normalizeCreatorImage) }
}

export async function uploadCreatorImage(file: Blob): Promise<CreatorImage> {
  const answer = await uploadFile<unknown>(requestUrl.creatorImageUpload, { file })
  const { error } = recordOf(answer.data)
  // An error in the body counts as failure even with status 200, so it is looked at before the
  // answer is unwrapped.
  if (answer.statusCode < 200 || answer.statusCode >= 300 || error)
    throw new ModRequestError(answer)
  const image = normalizeCreatorImage(unwrapModResponse(answer))
  // Normalizing has filled missing fields, so without this check an answer of no use would pass
  // for a picture.
  if (!image.imageId || !image.imageUrl) throw new Error('creator_image_upload_bad_response')
  return image
}
