import type { App } from 'vue'
import { ignoreRejections } from '@/platform/rejections'

/** A declined question rejects without a reason. That is an answer and no fault to report. */
const isDeclined = (reason: unknown) => reason === undefined

export function ignoreDeclined(app: App) {
  ignoreRejections(isDeclined)
  app.config.errorHandler = (error) => {
    if (!isDeclined(error)) console.error(error)
  }
}
