import { pageEventBus } from '@/platform/events'
import type { BindingTarget, Worldbook } from '@/worldbooks'
import { changeDraft, learnOfRole, roleDraft } from '../../draft'

/** What is shown of a book where it is attached. */
export type BoundBook = Pick<
  Worldbook,
  'worldbookId' | 'name' | 'iconUrl' | 'entryCount' | 'description'
>

declare module '@/platform/events' {
  interface PageEvents {
    /** A role or a mod has another world book, or none. */
    worldbookBindRefresh: BindingTarget & { boundIds: string[]; boundWorldbooks?: BoundBook[] }
  }
}

/** What a page was opened for. A role that the service doesn't know yet has its book in the draft. */
export function readTarget(query: Readonly<Record<string, string>>) {
  const { targetId = '', targetType } = query
  const target: BindingTarget = {
    targetType: targetType === 'mod' ? 'mod' : 'character',
    targetId,
  }
  return { target, isStaged: query.staged === '1' || !targetId, stagedId: idIn(query.stagedIds) }
}

function idIn(ids = '[]'): string {
  try {
    const [first]: unknown[] = JSON.parse(ids)
    return String(first ?? '')
  } catch (error) {
    console.warn('Failed to parse staged worldbook ids', error)
    return ''
  }
}

/** Writes the choice into the role in the making, if the target is that role. */
export function keepInDraft({ targetType, targetId }: BindingTarget, id: string, book?: BoundBook) {
  if (targetType !== 'character' || (roleDraft().characterRoleId ?? '') !== targetId) return
  const bound = { worldbookIds: id ? [id] : [], boundWorldbooks: book ? [summaryOf(book)] : [] }
  if (targetId) learnOfRole(bound)
  else changeDraft(bound)
}

export const announceBinding = (target: BindingTarget, id: string, book?: BoundBook) =>
  pageEventBus.emit('worldbookBindRefresh', {
    ...target,
    boundIds: id ? [id] : [],
    boundWorldbooks: book ? [summaryOf(book)] : [],
  })

const summaryOf = ({ worldbookId, name, iconUrl, entryCount, description }: BoundBook) => ({
  worldbookId,
  name,
  iconUrl,
  entryCount,
  description,
})

export const isSameTarget = (one: BindingTarget, other: BindingTarget) =>
  one.targetType === other.targetType && (one.targetId ?? '') === (other.targetId ?? '')
