import { countedBy } from './counts'
import { ownerOf, type Kind } from './kind'
import { wholeText } from './wholeText'

/** What lists and counts go by, in the order of `columnsOf`. */
export const columns = ['owner_kind', 'owner', 'goes_with_kind', 'goes_with', 'time', 'counts_for']

/** Columns are made of the record itself, so that any build can make them anew. */
export const columnsOf = <T>(kind: Kind<T>, record: T): (string | number | null)[] =>
  [
    ...ownerOf(record, kind.owner),
    ...ownerOf(record, kind.deletedWith),
    // A date that can't be read is no number.
    kind.time?.(record) || 0,
    countedBy(kind.countsFor?.(record)),
  ].map(wholeText)
