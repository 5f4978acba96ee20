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

/**
 * What a page was opened for. A role that the service doesn't know yet has its book in the draft, which
 * may have changed since the page got its address.
 */
export function readTarget(query: Readonly<Record<string, string>>) {
  const { targetId = '', targetType } = query
  const target: BindingTarget = {
    targetType: targetType === 'mod' ? 'mod' : 'character',
    targetId,
  }
  const { worldbookIds } = isInMaking(target) ? roleDraft() : {}
  return {
    target,
    isStaged: query.staged === '1' || !targetId,
    stagedId: worldbookIds ? (worldbookIds[0] ?? '') : idIn(query.stagedIds),
  }
}

const isInMaking = ({ targetType, targetId }: BindingTarget) =>
  targetType === 'character' && (roleDraft().characterRoleId ?? '') === targetId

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
export function keepInDraft(target: BindingTarget, id: string, book?: BoundBook) {
  if (!isInMaking(target)) return
  // A page whose list is still on its way knows only the id.
  const known = roleDraft().boundWorldbooks?.filter(({ worldbookId }) => worldbookId === id) ?? []
  const bound = { worldbookIds: id ? [id] : [], boundWorldbooks: book ? [summaryOf(book)] : known }
  if (target.targetId) learnOfRole(bound)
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
