import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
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
export async function orderDream({
  prompt,
  reference,
  weight,
  seed,
}: Wish): Promise<{ taskId: string } | { error: string }> {
  const common = { prompt, steps: 15, seed, upscale: false }
  if (!reference) return order(requestUrl.taskCreate, { ...common, width: 576, height: 1024 })
  const sent = await sendPicture(reference, requestUrl.cosputFile)
  if ('error' in sent) return sent
  const denoise = denoiseOf(weight)
  return order(requestUrl.fluxImg2Img, { ...common, imageUrl: sent.url, denoise })
}

async function order(url: string, data: object) {
  try {
    const answer = await http.post(url, { data, host: '', background: true })
    const { taskId } = (answer.data ?? {}) as { taskId?: string }
    if (answer.statusCode === 200 && taskId) return { taskId }
    return { error: reasonOr(t('createMain.createTaskFailed'), answer.data) }
  } catch (error) {
    console.warn('The picture could not be ordered:', error)
    return { error: t('common.networkError') }
  }
}
