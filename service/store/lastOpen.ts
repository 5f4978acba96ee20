import { defineKind, type Kind } from './kind'
import type { Store } from './store'

/** A work as it was when it was last open. It is read by those who knew it, and never stored as the work. */
export type LastOpen<Work> = Work & { closedAt: string }

/**
 * Whoever has read a work keeps it as it was when it was last open to them. What its author writes
 * into it afterwards is nobody else's business.
 */
export function keepingLastOpen<Work extends { accountId: string }>(
  works: Kind<Work>,
  isOpen: (work: Work) => boolean,
) {
  const kept = defineKind<LastOpen<Work>>({
    name: `lastOpen/${works.name}`,
    id: works.id,
    owner: { kind: works.name, id: works.id },
    deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  })
  const put = (store: Store, work: Work & { closedAt?: never }): Work =>
    store.transaction(() => {
      const id = works.id(work)
      const before = store.get(works, id)
      if (isOpen(work)) store.delete(kept, id)
      else if (before && isOpen(before))
        store.put(kept, { ...before, closedAt: new Date().toISOString() })
      return store.put<Work>(works, work)
    })
  return { kept, put }
}
