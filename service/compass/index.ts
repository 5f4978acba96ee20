import { endpoint } from '../frame/endpoint'
import { oneOf, optional, rowCount, text } from '../frame/fields'
import { languages } from '../frame/language'
import { withTag } from '../roles/groups'
import { listedRoles } from '../roles/listedRole'
import { tagNames } from '../roles/tags'
import { remembered } from '../store/memory'
import { totalsOf } from './growth'
import { market } from './market'
import { briefOf, ownCards } from './own'
import { patternsOf } from './patterns'

const folder = '/ai/character/analytics'
const span = {
  period: oneOf([
    ...['last1d', 'last7d', 'last30d', 'last90d', 'lastMonth', 'lastQuarter'],
    'custom',
  ]),
  startMonth: optional(text),
  endMonth: optional(text),
  lang: oneOf(languages),
}

const categories = endpoint('GET', `${folder}/categories`, { code: 0 }, () =>
  Object.entries(tagNames).map(([key, names]) => ({
    key,
    zhHant: names['zh-Hant'],
    english: names.en,
  })),
)

const trending = endpoint(
  'GET',
  `${folder}/trending`,
  { code: 0, fields: span },
  ({ fields: { period, lang }, store }) => market(store, period, lang),
)

const brief = endpoint(
  'GET',
  `${folder}/creator-brief`,
  { account: 'required', code: 0, fields: span },
  ({ fields: { period, lang }, store, account }) => briefOf({ store, account, period, lang }),
)

const cards = endpoint(
  'GET',
  `${folder}/my-cards`,
  { account: 'required', code: 0, fields: span },
  ({ fields: { period, lang }, store, account }) => ownCards({ store, account, period, lang }),
)

const patterns = endpoint(
  'GET',
  `${folder}/success-patterns`,
  { code: 0, fields: { ...span, category: text, limit: rowCount } },
  ({ fields: { category, limit, lang }, store }) =>
    patternsOf(store, category, lang).slice(0, limit),
)

const weeks = endpoint(
  'GET',
  `${folder}/category-trend`,
  { code: 0, fields: { category: text, period: oneOf(['weekly']), limit: rowCount } },
  ({ fields: { category, limit }, store }) => {
    const cards = withTag(listedRoles(store), category)
    const span = { days: 7, count: Math.min(limit, 12) }
    const totals = remembered(cards, `weeks ${span.count}`, () => totalsOf(store, cards, span))
    return totals.map((totalTalks) => ({ totalTalks }))
  },
)

export const compassEndpoints = [categories, trending, brief, cards, patterns, weeks]
