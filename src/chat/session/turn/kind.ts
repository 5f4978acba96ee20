import { trimmed, type Fields } from '../fields'

/** What a turn does to the conversation. */
export type OperationKind = 'send' | 'rewrite' | 'continue' | 'retry_generation'

export type WireOperationKind =
  'send' | 'rewrite_response' | 'continue_response' | 'retry_generation'

const wireKinds: Record<OperationKind, WireOperationKind> = {
  send: 'send',
  rewrite: 'rewrite_response',
  continue: 'continue_response',
  retry_generation: 'retry_generation',
}

const kinds = new Map<string, OperationKind>([
  ['send', 'send'],
  ['rewrite_response', 'rewrite'],
  ['rewrite', 'rewrite'],
  ['continue_response', 'continue'],
  ['continue', 'continue'],
  ['retry_generation', 'retry_generation'],
])

const kindNamed = (name: unknown) => kinds.get(trimmed(name).toLowerCase())

/** The kind of a turn by its payload. Its own word decides, then the flags. */
export function operationKindFromPayload(payload: Fields): OperationKind {
  const named = kindNamed(payload.operationKind)
  if (named) return named
  if (payload.rewrite === true) return 'rewrite'
  return payload.contine === true && !trimmed(payload.message) ? 'continue' : 'send'
}

export function wireOperationKindForChatPayload(payload: Fields): WireOperationKind {
  return wireKinds[operationKindFromPayload(payload)]
}

export const operationKindFromServer = (wire: unknown): OperationKind => kindNamed(wire) ?? 'send'

/** Whether the turn's reply takes the place of an earlier one. */
export function isReplacementOperationKind(kind: OperationKind): boolean {
  return kind === 'rewrite' || kind === 'retry_generation'
}
