import type { App } from 'vue'
import { t } from '@/i18n'
import { NavigationError, PageNotLoaded, PageNotWanted } from '@/platform/pages'
import { ignoreRejections } from '@/platform/rejections'
import { toast } from './toast'

/**
 * What a page may leave unhandled: a declined question, a page that opens too late and one that
 * can't be loaded, of which the user is told. Anything else is a fault and goes to the console.
 */
export function answerLeftovers(app: App) {
  ignoreRejections(answer)
  app.config.errorHandler = (error) => {
    if (!answer(error)) console.error(error)
  }
}

/** False for what is no leftover. */
function answer(reason: unknown): boolean {
  const cause = reason instanceof NavigationError ? reason.cause : undefined
  if (cause instanceof PageNotLoaded) toast(t('common.networkError'))
  return reason === undefined || cause instanceof PageNotLoaded || cause instanceof PageNotWanted
}
