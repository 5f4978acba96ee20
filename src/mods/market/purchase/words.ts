import { t, tify } from '@/i18n'
import { planLabel, pointText } from '../labels'
import type { Attempt } from './attempt'
import type { Subject } from './view'

const nameOf = ({ name, modId }: Subject): string => tify(name) || modId

/** What the user has now: the very plan and price that came of it. */
export const addedText = (subject: Subject, bought?: Attempt['quote']): string =>
  t('mod.marketplaceV2.purchaseSuccess', {
    what: [
      nameOf(subject),
      ...(bought ? [planLabel(bought.plan), pointText(bought.finalPointPrice)] : []),
    ].join(' · '),
  })

export const notBoughtText = ({ subject }: Attempt): string =>
  t('mod.marketplaceV2.purchaseNotMade', { name: nameOf(subject) })

/** Why nothing else can be bought yet. */
export const conflictText = ({ subject }: Attempt): string =>
  t('mod.marketplaceV2.pendingPurchaseConflict', {
    name: nameOf(subject),
    author: subject.authorName || t('mod.marketplaceV2.authorUnavailable'),
  })
