/** The record that another one belongs to. */
export interface Owner<T> {
  /** Name of the owner's kind: ids are unique within a kind only. */
  kind: string | ((record: T) => string)
  /** Empty where a record belongs to none. */
  id: (record: T) => string
}

/** Names one sort of record and says where its columns come from. */
export interface Kind<T> {
  name: string
  id: (record: T) => string
  /** What a record belongs to and is removed with. Lists can be asked for one owner's records. */
  owner: Owner<T> | 'nobody'
  /** What else a record is removed with: a like goes with its comment, and with whoever gave it. */
  deletedWith?: Owner<T>
  /** Lists are ordered by this time, newest first; without one by the order of arrival. */
  time?: (record: T) => number
  /** Places in a record that lists of all owners ask for: there is an index for each. */
  indexes?: readonly string[]
  /** What `store.count` counts a record for: a follow counts for the role that is followed. */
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
