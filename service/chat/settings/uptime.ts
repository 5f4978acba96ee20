/*
 * Answers with hourly uptime figures for one model. They are computed, not measured: hourOf draws
 * them from a generator seeded with model and hour, around the percentage in the model's status,
 * and the endpoint adds them up.
 */
import { findModelByValue } from '@/chat/settings/models/findModel'
import type { ModelGroup } from '@/chat/settings/models/model'
import type { UptimeBucket } from '@/chat/settings/models/tones'
import { endpoint } from '../../frame/endpoint'
import { count, text } from '../../frame/fields'
import { randomOf } from '../../content/random'
import { modelGroups } from '../../content/models'

const hour = 3_600_000
const longest = 24 * 7

/** How a model did, hour by hour. An hour that is over stays as it was, whoever asks when. */
const history = endpoint(
  'GET',
  '/ai/character/modelUptimeHistory',
  { fields: { model: text, hours: count } },
  ({ fields: { model, hours } }) => {
    const lane = findModelByValue(modelGroups as unknown as ModelGroup[], model)
    if (!lane?.status) return { model, buckets: [], totalSamples: 0, percent: 0 }
    const now = Math.floor(Date.now() / hour)
    const length = Math.min(hours, longest)
    const usual = lane.status.uptime?.percent24h ?? 99
    // Oldest hour first, the running hour last: with a length of 3 and hour 100 now, these are 98,
    // 99 and 100.
    const buckets = Array.from({ length }, (_, index) =>
      hourOf(model, now - length + 1 + index, usual),
    )
    const totalSamples = buckets.reduce((sum, { total }) => sum + total, 0)
    // Weighted by samples: 10 at 100 and 30 at 96 give 3880 / 40 = 97.
    const good = buckets.reduce((sum, { total, percent }) => sum + total * percent, 0)
    return { model, buckets, totalSamples, percent: totalSamples ? good / totalSamples : 0 }
  },
)

function hourOf(model: string, nth: number, usual: number) {
  // The order of the draws below matters: another order would change hours that are already over.
  const random = randomOf(`${model} ${nth}`)
  const total = Math.floor(random() * 60)
  // Now and then a model has a bad hour.
  const drop = random() < 0.08 ? random() * 40 : random() * 4
  // The 2 offsets the mean of an ordinary drop. With a usual 99, a drop of 3 gives 98, and one of
  // 0.5 gives 100.5, which is capped at 100.
  const percent = Math.round(Math.max(0, Math.min(100, usual + 2 - drop)) * 10) / 10
  return { hourStartMs: nth * hour, total, percent } satisfies UptimeBucket
}

export const uptimeEndpoints = [history]
