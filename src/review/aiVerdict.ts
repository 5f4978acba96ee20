/*
 * Puts an AI moderation into words: the action it proposes, the model that judged and how it
 * judged. An action or model without a label is shown as it came, an empty one as a dash.
 */
import { t, type TextKey } from '@/i18n'
import type { AiModeration } from '@/roles'

const actions: Record<string, TextKey> = {
  toHumanReview: 'roleDetail.aiReviewActionHuman',
  publish: 'roleDetail.aiReviewActionPublish',
  suggestR18: 'roleDetail.aiReviewActionSuggestR18',
}

/**
 * hasOwn keeps an action such as 'toString' from finding a method of the object's prototype.
 */
export const actionLabel = (action = '') =>
  Object.hasOwn(actions, action) ? t(actions[action]!) : action || '—'

/** The family of a model, of which the id says too much. */
export function modelLabel(id = ''): string {
  const name = id.toLowerCase()
  if (name.includes('gpt')) return 'GPT'
  if (name.includes('minimax')) return 'MiniMax'
  return name.includes('claude') || name.includes('sonnet') ? 'Sonnet' : id || '—'
}

type Verdict = NonNullable<AiModeration['textModels']>[number]

/**
 * The error is asked first, so a model that failed isn't shown as having flagged the role.
 */
export function modelStatus({ error, isPass }: Verdict): string {
  if (error) return t('roleDetail.aiReviewModelError')
  return t(isPass ? 'roleDetail.aiReviewModelPass' : 'roleDetail.aiReviewModelFlagged')
}
