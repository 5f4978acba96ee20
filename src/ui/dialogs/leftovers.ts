import type { App } from 'vue'
import { ignoreRejections } from '@/platform/rejections'

/** A declined question rejects without a reason, which no page needs to handle. */
const isDeclined = (reason: unknown) => reason === undefined

export function answerLeftovers(app: App) {
  ignoreRejections(isDeclined)
  app.config.errorHandler = (error) => {
    if (!isDeclined(error)) console.error(error)
  }
}
