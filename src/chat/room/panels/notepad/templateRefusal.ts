import type { Refusal } from '@/api/http'
import { reasonOr } from '@/api/post'
import { hasText, t, type TextKey } from '@/i18n'

const reasons: Partial<Record<string, TextKey>> = {
  TEMPLATE_LIMIT_REACHED: 'template.limitReached',
  TEMPLATE_TOO_LONG: 'template.tooLong',
  TEMPLATE_TITLE_INVALID: 'template.titleInvalid',
}

interface Failure {
  statusCode?: number
  data?: Partial<Refusal> & { messageKey?: string }
}

/** Why a template was not saved or shown. `failed` is what the screen has to say of a fault. */
export function templateRefusal({ statusCode, data }: Failure, failed: TextKey): string {
  if (!statusCode) return t('common.networkError')
  const key = reasons[data?.errorCode ?? ''] ?? data?.messageKey ?? ''
  return hasText(key) ? t(key) : reasonOr(t(failed), data)
}
