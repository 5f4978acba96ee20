/** The record that another one belongs to. */
export interface Owner<T> {
  /** Name of its kind: ids are unique within one only. */
  kind: string | ((record: T) => string)
  /** Empty where a record belongs to none. */
  id: (record: T) => string
}

/** Names one sort of record and says where its columns come from. */
export interface Kind<T> {
  name: string
  id: (record: T) => string
  /** What it belongs to and is removed with. Lists can be asked for one owner's records. */
  owner: Owner<T> | 'nobody'
  /** What else takes it along: a like goes with its comment, and with whoever gave it. */
  deletedWith?: Owner<T>
  /** Lists are ordered by it, newest first; without it by the order of arrival. */
  time?: (record: T) => number
  /** Places in a record that lists of all owners ask for: there is an index for each. */
  indexes?: readonly string[]
  /** What it adds one to, as `store.count` is asked for it: a follow, to the follows of its role. */
  countsFor?: (record: T) => string[]
}

/** The kind and the id of what a record goes with. */
export function ownerOf<T>(record: T, owner?: Owner<T> | 'nobody'): [string | null, string | null] {
  if (!owner || owner === 'nobody') return [null, null]
  const kind = typeof owner.kind === 'string' ? owner.kind : owner.kind(record)
  return [kind, owner.id(record) || null]
}

const known = new Map<string, Kind<never>>()

/** A store has to know every kind at its start, so that it can bring older records up to date. */
export function defineKind<T>(kind: Kind<T>): Kind<T> {
  known.set(kind.name, kind)
  return kind
}

export const allKinds = () => [...known.values()]
