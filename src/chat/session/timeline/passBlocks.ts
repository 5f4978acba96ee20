import { sameId } from '../fields'
import { normalizePassBlock, type PassBlock } from '../multiPass/passBlock'
import { unwrapAnswer } from '../multiPass/preference'
import type { ChatMessage } from './message'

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
