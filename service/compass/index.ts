/*
 * Declares the analytics endpoints and hands each request to the module that works out its
 * figures. Where a period is asked for, its fields are checked first and then turned by daysOf
 * into days counted back from today, which the figures go by. The categories and the weekly trend
 * do without such a period. Only the author's own cards and the brief need an account.
 */
import { endpoint } from '../frame/endpoint'
import { oneOf, optional, rowCount, text } from '../frame/fields'
import { languages } from '../frame/language'
import { withTag } from '../roles/groups'
import { listedRoles } from '../roles/listedRole'
import { tagNames } from '../roles/tags'
import { remembered } from '../store/memory'
import { market } from './market'
import { briefOf, ownCards } from './own'
import { patternsOf } from './patterns'
import { daysOf, month, periods } from './span'
import { weeklyTotals } from './weeks'

const folder = '/ai/character/analytics'
/**
 * Checks each field by itself. Whether the months are there and make a range is left to daysOf,
 * which answers 400 if a custom period has no start.
 */
const span = {
  period: oneOf(periods),
  startMonth: optional(month),
  endMonth: optional(month),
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
  ({ fields, store }) => market(store, daysOf(fields), fields.lang),
)

const brief = endpoint(
  'GET',
  `${folder}/creator-brief`,
  { account: 'required', code: 0, fields: span },
  ({ fields, store, account }) =>
    briefOf({ store, account, days: daysOf(fields), lang: fields.lang }),
)

const cards = endpoint(
  'GET',
  `${folder}/my-cards`,
  { account: 'required', code: 0, fields: span },
  ({ fields, store, account }) =>
    ownCards({ store, account, days: daysOf(fields), lang: fields.lang }),
)

/**
 * The limit is applied last, so that the remembered rows stay complete and serve a request with
 * another limit too.
 */
const patterns = endpoint(
  'GET',
  `${folder}/success-patterns`,
  { code: 0, fields: { ...span, category: text, limit: rowCount } },
  ({ fields: { category, limit, lang, ...span }, store }) =>
    patternsOf(store, category, daysOf(span), lang).slice(0, limit),
)

const weeks = endpoint(
  'GET',
  `${folder}/category-trend`,
  { code: 0, fields: { category: text, period: oneOf(['weekly']), limit: rowCount } },
  ({ fields: { category, limit }, store }) => {
    const cards = withTag(listedRoles(store), category)
    // Capped before it becomes part of the name, so limits of 12 and of 50 share one remembered
    // result.
    const count = Math.min(limit, 12)
    const totals = remembered(cards, `weeks ${count}`, () => weeklyTotals(store, cards, count))
    return totals.map((totalTalks) => ({ totalTalks }))
  },
)

export const compassEndpoints = [categories, trending, brief, cards, patterns, weeks]
