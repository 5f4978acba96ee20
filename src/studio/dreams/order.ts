import { requestUrl } from '@/api/endpoints'
import { orderPicture, type Order } from '../drawing/client'
import { sendPicture } from '../wizard/picture/sendPicture'

export interface Wish {
  prompt: string
  /** A picture of this device to go by; empty for none. */
  reference: string
  /** How much the reference counts, from 0.5 to 2. */
  weight: number
  seed: number
}

/** How far a drawing may stray from its reference. */
export const denoiseOf = (weight: number) =>
  Math.max(0.25, Math.min(1, 1.25 - 0.5 * (Number(weight) || 1)))

/** Orders one picture. Answers its task, or why there is none. */
export async function orderDream({ prompt, reference, weight, seed }: Wish): Promise<Order> {
  const common = { prompt, steps: 15, seed, upscale: false }
  if (!reference)
    return orderPicture(requestUrl.taskCreate, { ...common, width: 576, height: 1024 })
  const sent = await sendPicture(reference, requestUrl.cosputFile)
  if ('error' in sent) return sent
  const denoise = denoiseOf(weight)
  return orderPicture(requestUrl.fluxImg2Img, { ...common, imageUrl: sent.url, denoise })
}
