import { extractLastStateBlock, readState } from '@/cards/markup/stateBlock'
import { isRecord } from '../../../frame/fields'
import { exampleFor, type ReplyForm } from '../../../roles/replyExample'
import type { Message, Standing } from '../../message'
import type { Task } from '../writer'
import { formOf } from './forms'
import type { Section } from './section'

const readIn: Record<ReplyForm, (reply: string) => Standing> = {
  card(reply) {
    const state = extractLastStateBlock(reply)
    if (!state) return {}
    // A fight that isn’t told any more is over. Older greetings, and replies that somebody has
    // reworded, may hold a secret.
    const { status, ...others } = { ...state, battle: state.battle, secret: undefined }
    return { ...others, ...(Array.isArray(status) && { status: status.filter(isRecord) }) }
  },
  html(reply) {
    const found = [...reply.matchAll(element)].map(([tag, name]) => ({
      label: /\slabel="([^"]*)"/.exec(tag)?.[1],
      max: /\smax="([^"]*)"/.exec(tag)?.[1],
      markup: `${tag}></${name}>`,
    }))
    const status = found.filter(({ markup }) => markup.includes(' value='))
    return status.length ? { status } : {}
  },
}

/** A figure, also without its end: a reply may have been stopped within it. */
const element = /<(hc-meter|hc-stat)(?:\s+[\w-]+="[^"]*")+/gi

/** Some models name another part in each card, which would fill the prompt in the end. */
const mostParts = 10

/** How things stand after these messages, each part as it was told last. */
export function standingAfter(
  { role }: Pick<Task, 'role'>,
  messages: readonly Message[],
): Standing | undefined {
  const { replyForm } = role
  if (!replyForm) return undefined
  const example = exampleFor(role, replyForm)
  return messages
    .filter(({ chatRole }) => chatRole === 'AI')
    .map((one) =>
      one.isSummary ? (readState(one.standingText) ?? {}) : readIn[replyForm](one.chatMessage),
    )
    .reduce((before, now) => joined(before, now, example), {})
}

/**
 * Adds what a reply lacks because it was stopped, or because its model forgot a figure. Some are gone
 * on purpose, such as a foe’s: so only those come back that the author’s example names, and none where
 * as many new ones took their place. Those are the same by other names, as in another language.
 */
function joined(before: Standing, now: Standing, example: string): Standing {
  const { status = [] } = now
  const missing = without(before.status, status).filter(
    ({ label }) => !now.status || example.includes(`"${label}"`),
  )
  // A new figure with the same `max` as a missing one may be that one renamed. Most foes have
  // another `max`, and some models tell none.
  const maybeRenamed = without(status, before.status).filter(
    ({ max }) => !max || missing.some((one) => String(one.max) === String(max)),
  )
  const isForgotten = missing.length > maybeRenamed.length
  // What was told last stands first, so that the limit drops the oldest.
  const parts = Object.fromEntries(Object.entries(before).slice(0, mostParts))
  return { ...now, ...parts, ...now, ...(isForgotten && { status: [...status, ...missing] }) }
}

/** The figures that have other names than these. */
const without = (figures: Standing['status'] = [], others: Standing['status'] = []) =>
  figures.filter(({ label }) => !others.some((one) => one.label === label))

/** What the last reply leaves out of how things stand. */
export function leftOutIn(task: Task): Section[] {
  const form = formOf(task)
  const standing = standingAfter(task, task.messages)
  if (form === 'text' || !standing) return []
  const last = task.messages.findLast(({ chatRole }) => chatRole === 'AI')
  const told = last && !last.isSummary ? readIn[form](last.chatMessage) : {}
  const text = leftOut[form](standing, told)
  return text ? [{ key: 'history', text }] : []
}

const leftOut: Record<ReplyForm, (standing: Standing, told: Standing) => string> = {
  // The app reads the last state of a card, and models copy what they see: so this is a whole one.
  card(standing, told) {
    const state = JSON.stringify(standing)
    return state === JSON.stringify(told) ? '' : `<state>${state}</state>`
  },
  html: ({ status = [] }, told) =>
    without(status, told.status)
      .map(({ markup }) => markup)
      .join('\n'),
}
