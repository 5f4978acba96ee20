import { isFields, sameId, type Fields } from '../fields'
import type { ChatMessage } from '../timeline/message'
import { unwrapAnswer } from './preference'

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
  if (block.payload === undefined) return { kind: 'notice', block }
  return { kind: 'content', block, format: block.format, payload: block.payload }
}

const identityOf = ({ usageRef, passType, outcome, format, payload = '' }: PassBlock) =>
  usageRef ? `usage:${usageRef}` : JSON.stringify([passType, outcome, format, payload])

/**
 * Puts a block under the reply with this id, else under the last one. False when it isn't a block
 * or stands there already.
 */
export function attachPassBlock(timeline: ChatMessage[], input: unknown, chatId?: unknown) {
  const block = normalizePassBlock(input)
  const named = timeline.findIndex((row) => row.type === 0 && sameId(row.id, chatId))
  const index = named < 0 ? timeline.findLastIndex((row) => row.type === 0) : named
  const row = timeline[index]
  if (!block || !row) return false
  const blocks = row.passBlocks ?? []
  if (blocks.some((known) => identityOf(known) === identityOf(block))) return false
  timeline[index] = { ...row, passBlocks: [...blocks, block] }
  return true
}

/** Puts the blocks of a replay answer under their reply. Returns how many were new. */
export function applyReplayPassBlocks(timeline: ChatMessage[], chatId: unknown, answer: unknown) {
  const { passBlocks } = unwrapAnswer(answer)
  if (!Array.isArray(passBlocks)) return 0
  return passBlocks.filter((block) => attachPassBlock(timeline, block, chatId)).length
}
