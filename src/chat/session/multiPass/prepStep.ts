/*
 * Turns the recorded steps of a reply's preparation into short translated lines. The stage of a
 * step picks the sentence, and its resource, query and counts fill it in. A whole list goes
 * through the same function step by step, after which blank lines and immediate repeats are
 * dropped.
 */
import { t, type TextKey } from '@/i18n'
import { fieldsOf, firstText, trimmed } from '../fields'

const resources = new Map<string, TextKey>([
  ['setting', 'multiPass.prepResSetting'],
  ['note', 'multiPass.prepResNote'],
  ['shared', 'multiPass.prepResShared'],
  ['past', 'multiPass.prepResPast'],
  ['draft', 'multiPass.prepResDraft'],
  ['mod', 'multiPass.prepResMod'],
  ['requirement', 'multiPass.prepResRequirement'],
  ['status', 'multiPass.prepResStatus'],
  ['settled', 'multiPass.prepResSettled'],
])

/**
 * A number sent as text counts as 0, so it reads like a missing one.
 */
const countOf = (value: unknown) => (typeof value === 'number' ? value : 0)

/** One line that tells the user what is going on; empty when there is nothing to tell. */
export function prepStepText(input: unknown): string {
  const step = fieldsOf(input)
  const resource = trimmed(step.resource)
  const query = firstText(step.query, step.keywords)
  const count = countOf(step.count)
  const place = resources.get(resource)
  // An unknown resource leaves this empty, which selects the wording without a place in the cases
  // below.
  const r = place ? t(place) : ''
  switch (trimmed(step.stage)) {
    case 'noting':
      // Shared notes have a sentence of their own, so this check has to come before the general
      // one with a place.
      if (resource === 'shared') return t('multiPass.prepNotingShared')
      return r ? t('multiPass.prepNotingIn', { r }) : t('multiPass.prepNoting')
    case 'drafting':
      return t('multiPass.prepDrafting')
    case 'rolling':
      return t('multiPass.prepRolling')
    case 'sealing':
      return t('multiPass.prepSealing')
    case 'revealing':
      return t('multiPass.prepRevealing')
    case 'looking_up':
      if (!query) return t('multiPass.prepLookingUp')
      return r
        ? t('multiPass.prepLookingUpIn', { r, q: query })
        : t('multiPass.prepLookingUpNamed', { q: query })
    case 'retrying':
      return t('multiPass.prepRetrying', {
        s: countOf(step.retryInSeconds),
        a: countOf(step.attempt),
        m: countOf(step.maxAttempts),
      })
    case 'browsing':
      return r ? t('multiPass.prepBrowsingIn', { r }) : t('multiPass.prepBrowsing')
    case 'reading':
      if (resource === 'draft') return t('multiPass.prepReviewingDraft')
      return r ? t('multiPass.prepReadingIn', { r }) : t('multiPass.prepReading')
    case 'found':
      // A count of 0 or none at all falls through to the wording for nothing found.
      if (count)
        return r
          ? t('multiPass.prepFoundIn', { r, n: count })
          : t('multiPass.prepFound', { n: count })
      return r ? t('multiPass.prepFoundNoneIn', { r }) : t('multiPass.prepFoundNone')
    case 'deciding':
      return t('multiPass.prepDeciding')
    default:
      return ''
  }
}

/** The lines of recorded steps, as they stood while the reply was prepared. */
export function prepTrailFromServerSteps(steps: unknown): string[] {
  const lines = Array.isArray(steps) ? steps.map(prepStepText) : []
  // The comparison is with the line before in the unfiltered list: drafting, done, drafting keeps
  // both drafting lines, since the blank one stands between them.
  return lines.filter((line, index) => line && line !== lines[index - 1])
}
