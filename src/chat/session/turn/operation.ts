/*
 * Reads the server's records of turns into one strict shape and decides whether a new record may
 * replace the one held. The checks take unknown input and normalize it themselves, so raw and
 * normalized records can both be passed; a normalized one carries no schemaVersion and reads the
 * same again. Input that can't be read gives null, which counts as not terminal and never replaces
 * a record.
 */
import { fieldsOf, isFields, trimmed, wholeNumber, type Fields } from '../fields'

const activeStates = ['accepted', 'generating'] as const
/**
 * A state belongs in one of the two lists: the types and the reading of records follow from both,
 * but just this one makes a turn count as over.
 */
const terminalStates = [
  'completed',
  'interrupted',
  'stopped',
  'failed_retryable',
  'failed_terminal',
] as const
const states = [...activeStates, ...terminalStates]

type OperationState = (typeof states)[number]

/** The server's record of one turn. It outlives sockets, and only it ends a turn that has one. */
export interface ChatOperation {
  operationId: string
  /** As on the wire. */
  kind: string
  state: OperationState
  /**
   * Left out when the server gave none that can be read; the order of records then can't be told.
   */
  version?: number
  agentTurn?: boolean
  clientOperationId?: string
  conversationId?: string
  sourceChatId?: string
  outputDisposition?: string
  assistantChatId?: string
  reasonCode?: string
  messageKey?: string
  acceptedAt?: string
  terminalAt?: string
  lastUpdateTime?: string
  /**
   * An empty list when the record has none, so a missing list and an empty one look the same from
   * here on.
   */
  allowedActions: string[]
  retryable?: boolean
}

/**
 * Names must match the optional texts of ChatOperation by hand: presentTexts builds its object
 * from them at run time, and the compiler won't notice one left out.
 */
const optionalTexts = [
  'clientOperationId',
  'conversationId',
  'sourceChatId',
  'outputDisposition',
  'assistantChatId',
  'reasonCode',
  'messageKey',
  'acceptedAt',
  'terminalAt',
  'lastUpdateTime',
] as const

export const OUTCOME_SCHEMA = 'outcome_v1'

/** Reads a record, bare or as `{operation}`. Null when it isn't one that this app understands. */
export function normalizeChatOperationStatus(input: unknown): ChatOperation | null {
  const outer = fieldsOf(input)
  // Tests for the field itself: a record without it is accepted, but one with null or another
  // schema is not.
  if ('schemaVersion' in outer && trimmed(outer.schemaVersion) !== OUTCOME_SCHEMA) return null
  const raw = isFields(outer.operation) ? outer.operation : outer
  const operationId = trimmed(raw.operationId)
  const state = states.find((state) => state === trimmed(raw.state))
  if (!operationId || !state) return null
  const version = wholeNumber(raw.version)
  return {
    operationId,
    kind: trimmed(raw.kind),
    state,
    ...(version !== undefined && { version }),
    ...(typeof raw.agentTurn === 'boolean' && { agentTurn: raw.agentTurn }),
    ...presentTexts(raw),
    allowedActions: textsIn(raw.allowedActions),
    ...(typeof raw.retryable === 'boolean' && { retryable: raw.retryable }),
  }
}

function presentTexts(raw: Fields) {
  // A numeric 0 counts as no value, like a blank text, and the field is left out instead of being
  // set empty.
  const present = optionalTexts.filter((name) => raw[name] !== 0 && trimmed(raw[name]))
  return Object.fromEntries(present.map((name) => [name, trimmed(raw[name])]))
}

export function textsIn(list: unknown): string[] {
  const texts = Array.isArray(list) ? list.filter((entry) => typeof entry === 'string') : []
  return texts.map((text) => text.trim()).filter(Boolean)
}

export function isChatOperationTerminal(input: unknown): boolean {
  const state = normalizeChatOperationStatus(input)?.state
  return terminalStates.some((terminal) => terminal === state)
}

/** Whether a status may take the place of the one held: records never go back. */
export function shouldApplyChatOperationStatus(held: unknown, incoming: unknown): boolean {
  const next = normalizeChatOperationStatus(incoming)
  const last = normalizeChatOperationStatus(held)
  if (!next) return false
  // Also true when nothing is held yet, so from here on both are records of the same turn.
  if (last?.operationId !== next.operationId) return true
  if (isChatOperationTerminal(last) && !isChatOperationTerminal(next)) return false
  if (last.version === undefined) return true
  // Once the held record has a version, one without can't be placed in order and is refused.
  if (next.version === undefined || next.version < last.version) return false
  // Equal versions with equal states may still bring other fields up to date; with different
  // states the held one stays.
  return next.version > last.version || next.state === last.state
}
