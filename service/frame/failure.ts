import type { Text } from './language'

interface Details {
  errorCode?: string
  retryAfterSeconds?: number
  [field: string]: unknown
}

/** A refusal that the caller is told about. Everything else that is thrown is a fault: 500. */
export class Failure extends Error {
  constructor(
    readonly status: number,
    readonly text: Text,
    readonly details: Details = {},
  ) {
    super(text.en)
  }
}

/** Ends the call with this status and sentence: `const role = store.get(…) ?? fail(404, noRole)`. */
export function fail(status: number, text: Text, details?: Details): never {
  throw new Failure(status, text, details)
}
