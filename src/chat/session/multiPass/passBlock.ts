/*
 * Checks the raw result of an extra pass, given as an object or as JSON text, and decides how it
 * is shown. Normalizing comes first and yields null for what can't be used, which is then hidden;
 * a usable block is shown as content when it carries a payload and as a notice otherwise.
 */
import { isFields, type Fields } from '../fields'

const outcomes = ['ok', 'failed', 'skipped', 'skipped_moderation'] as const

/** What an extra pass after a reply left to show under it. */
export interface PassBlock {
  passType: string
  outcome: (typeof outcomes)[number]
  /** "structured_markup" is drawn like a reply, anything else as plain text. */
  format: string
  payload?: string
  usageRef: string
}

type PassBlockPresentation =
  | { kind: 'hidden' }
  | { kind: 'notice'; block: PassBlock }
  | { kind: 'content'; block: PassBlock; format: string; payload: string }

const textField = (raw: Fields, name: string) => {
  const value = raw[name]
  return typeof value === 'string' ? value : ''
}

export function normalizePassBlock(input: unknown): PassBlock | null {
  const raw = typeof input === 'string' ? parseJson(input) : input
  if (!isFields(raw)) return null
  const outcome = outcomes.find((known) => known === raw.outcome)
  const payload = textField(raw, 'payload')
  // A successful pass with a blank payload has nothing to show, while a failed or skipped one
  // needs no payload.
  if (!outcome || (outcome === 'ok' && !payload.trim())) return null
  return {
    passType: textField(raw, 'passType'),
    outcome,
    format: textField(raw, 'format'),
    ...(outcome === 'ok' && { payload }),
    usageRef: textField(raw, 'usageRef'),
  }
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return null
  }
}

export function getPassBlockPresentation(input: unknown): PassBlockPresentation {
  const block = normalizePassBlock(input)
  if (!block) return { kind: 'hidden' }
  // Normalizing sets the payload for "ok" alone, so here the pass failed or was skipped.
  if (block.payload === undefined) return { kind: 'notice', block }
  return { kind: 'content', block, format: block.format, payload: block.payload }
}
