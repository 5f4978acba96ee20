/*
 * Turns a complaint about a mod, its author or a review into a message for the administrators. The
 * target type picks the sentence, the mod gives its name, and the reason, details and quoted
 * review are joined line by line in each language. The link leads to the author's page or to the
 * mod on the market.
 */
import en from '@/i18n/texts/modDetail/en'
import ja from '@/i18n/texts/modDetail/ja'
import ko from '@/i18n/texts/modDetail/ko'
import zhHans from '@/i18n/texts/modDetail/zh-Hans'
import { reported } from '../../activity/texts'
import { tellAdministrators } from '../../activity/tellAdministrators'
import { endpoint } from '../../frame/endpoint'
import { oneOf, optional, text, textUpTo } from '../../frame/fields'
import { changeWords } from '../../frame/words'
import { requireMod } from '../access'
import { reviews } from './reviews/review'

/**
 * Each value is also the end of a text key, so a new reason needs its text in all four language
 * tables.
 */
const reasons = [
  'safety',
  'privacy',
  'policy',
  'rights',
  'marketplace_integrity',
  'legal',
  'other',
] as const

/** As whoever chose it has read it. */
function nameOf(reason: (typeof reasons)[number]) {
  // As a literal type and not a plain string, the key can be checked against the tables it is
  // looked up in.
  const key = `mod.marketplaceV2.reportReason.${reason}` as const
  return { en: en[key], 'zh-Hans': zhHans[key], ja: ja[key], ko: ko[key] }
}

/** What somebody thinks is wrong with a mod, its author or a review. */
export const report = endpoint(
  'POST',
  '/ai/mod/market/report',
  {
    account: 'evenBanned',
    fields: {
      targetType: oneOf(['mod', 'author', 'review']),
      modId: text,
      reviewId: optional(text),
      reason: oneOf(reasons),
      details: optional(textUpTo(1000)),
    },
    code: 0,
  },
  ({ fields: { targetType, reason, details, ...fields }, ...asker }) => {
    const { store, account } = asker
    const { modId, name, accountId } = requireMod(asker, fields.modId)
    const review = store.get(reviews, fields.reviewId ?? '')
    // A review that is only a rating leaves nothing to quote, and the filter below drops the empty
    // line.
    const quote = review?.body && `“${review.body}”`
    const page = `/pages/mod/modMarket?modId=${encodeURIComponent(modId)}` as const
    // An official mod has no accountId, so a report on its author links to the market page
    // instead.
    const isAuthor = targetType === 'author' && accountId
    tellAdministrators(store, account, {
      sentence: reported[targetType],
      what: name,
      why: changeWords(nameOf(reason), (reason) =>
        [reason, details, quote].filter(Boolean).join('\n'),
      ),
      deepLink: isAuthor
        ? `/pages/mine/homePage?accountId=${accountId}`
        : `${page}${review ? `&reviewId=${review.reviewId}` : ''}`,
    })
  },
)
