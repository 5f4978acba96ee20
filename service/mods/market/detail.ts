import type {} from '@/mods/client/marketAnswers'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { noMod } from '../texts'
import { lineageOf } from './lineage'
import { marketMod } from './marketMod'
import { publicBookOf } from './worldbook'

const rollout = endpoint('GET', '/ai/mod/market/rollout', { code: 0 }, () => ({
  acquisitionEnabled: true,
}))

const detail = endpoint(
  'GET',
  '/ai/mod/market/detail',
  { fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...asker }) => {
    const { mod, card } = marketMod(modId, asker) ?? fail(404, noMod)
    return {
      item: card,
      publicWorldbook: publicBookOf(modId, asker)?.summary,
      lineage: lineageOf(mod, asker),
    }
  },
)

export const detailEndpoints = [rollout, detail]
