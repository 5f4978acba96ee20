import { t, type TextKey } from '@/i18n'
import type { Translate } from '../errors'
import { fieldsOf, firstText, isFields, trimmed } from '../fields'

/** What the server is doing to prepare a reply. */
export interface PrepStep {
  stage: string
  resource: string
  query: string
  count: number
  attempt: number
  maxAttempts: number
  retryInSeconds: number
}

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

const countOf = (value: unknown) => (typeof value === 'number' ? value : 0)

export function readPrepStep(input: unknown): PrepStep {
  const raw = fieldsOf(input)
  return {
    stage: trimmed(raw.stage),
    resource: trimmed(raw.resource),
    query: firstText(raw.query, raw.keywords),
    count: countOf(raw.count),
    attempt: countOf(raw.attempt),
    maxAttempts: countOf(raw.maxAttempts),
    retryInSeconds: countOf(raw.retryInSeconds),
  }
}

/** One line that tells the user what is going on; empty when there is nothing to tell. */
export function prepStepText(input: unknown, translate: Translate = t): string {
  if (!isFields(input)) return ''
  const { stage, resource, query, count, ...retry } = readPrepStep(input)
  const place = resources.get(resource)
  const r = place ? translate(place) : ''
  switch (stage) {
    case 'noting':
      if (resource === 'shared') return translate('multiPass.prepNotingShared')
      return r ? translate('multiPass.prepNotingIn', { r }) : translate('multiPass.prepNoting')
    case 'drafting':
      return translate('multiPass.prepDrafting')
    case 'rolling':
      return translate('multiPass.prepRolling')
    case 'sealing':
      return translate('multiPass.prepSealing')
    case 'revealing':
      return translate('multiPass.prepRevealing')
    case 'looking_up':
      if (!query) return translate('multiPass.prepLookingUp')
      return r
        ? translate('multiPass.prepLookingUpIn', { r, q: query })
        : translate('multiPass.prepLookingUpNamed', { q: query })
    case 'retrying':
      return translate('multiPass.prepRetrying', {
        s: retry.retryInSeconds,
        a: retry.attempt,
        m: retry.maxAttempts,
      })
    case 'browsing':
      return r ? translate('multiPass.prepBrowsingIn', { r }) : translate('multiPass.prepBrowsing')
    case 'reading':
      if (resource === 'draft') return translate('multiPass.prepReviewingDraft')
      return r ? translate('multiPass.prepReadingIn', { r }) : translate('multiPass.prepReading')
    case 'found':
      if (count)
        return r
          ? translate('multiPass.prepFoundIn', { r, n: count })
          : translate('multiPass.prepFound', { n: count })
      return r
        ? translate('multiPass.prepFoundNoneIn', { r })
        : translate('multiPass.prepFoundNone')
    case 'deciding':
      return translate('multiPass.prepDeciding')
    default:
      return ''
  }
}

/** The lines of recorded steps, as they stood while the reply was prepared. */
export function prepTrailFromServerSteps(steps: unknown, translate: Translate = t): string[] {
  const lines = Array.isArray(steps) ? steps.map((step) => prepStepText(step, translate)) : []
  return lines.filter((line, index) => line && line !== lines[index - 1])
}
