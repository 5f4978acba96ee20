/** A transfer that ended without an answer from the server. */
export class NoAnswerError extends Error {
  readonly errMsg: string

  constructor(
    readonly reason: 'timeout' | 'abort' | 'network',
    options?: ErrorOptions,
  ) {
    super(`request:fail ${reason}`, options)
    this.errMsg = this.message
  }
}

export function asNoAnswer(error: unknown): NoAnswerError {
  return error instanceof NoAnswerError ? error : new NoAnswerError('network', { cause: error })
}

/** One signal for the time limit of a transfer and its caller's wish to stop it. */
export function limitTransfer(milliseconds: number, outside?: AbortSignal) {
  const controller = new AbortController()
  const stop = (reason: 'timeout' | 'abort') => controller.abort(new NoAnswerError(reason))
  const stopFromOutside = () => stop('abort')
  const timer = setTimeout(stop, milliseconds, 'timeout')
  if (outside?.aborted) stopFromOutside()
  outside?.addEventListener('abort', stopFromOutside)
  return {
    signal: controller.signal,
    release() {
      clearTimeout(timer)
      outside?.removeEventListener('abort', stopFromOutside)
    },
  }
}

export type HeaderMap = Record<string, string>
