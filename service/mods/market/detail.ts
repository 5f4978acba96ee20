/*
 * Answers with the card of one mod, the summary of its public world book if it has one, and its
 * lineage. marketMod decides whether this asker gets the mod; if not, the answer is 404.
 */
import type {} from '@/mods/client/marketAnswers'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { noMod } from '../texts'
import { lineageOf } from './lineage'
import { marketMod } from './marketMod'
import { publicBookOf } from './worldbook'

export const detail = endpoint(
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
