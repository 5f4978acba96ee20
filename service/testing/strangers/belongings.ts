import { isListed, type Mod } from '../../mods/mod'
import { accounts } from '../../frame/account'
import { isPublic, type Voice } from '../../studio/voices/voice'
import { allKinds, ownerOf, type Kind } from '../../store/kind'
import type { Store } from '../../store/store'

export interface Belonging {
  kind: Kind<unknown>
  id: string
  record: unknown
  isPublic: boolean
}

export const nameOf = (kind: Kind<unknown>, id: string) => `${kind.name} ${id}`

/** Somebody's account and all that belongs to it, directly or not, by kind and id. */
export function belongingsOf(store: Store, accountId: string): Map<string, Belonging> {
  const kinds = allKinds() as unknown as Kind<unknown>[]
  const records = kinds.flatMap((kind) => store.list(kind).map((record) => ({ kind, record })))
  const account = accounts as unknown as Kind<unknown>
  const record = store.get(account, accountId)
  const found = new Map([
    [nameOf(account, accountId), { kind: account, id: accountId, record, isPublic: false }],
  ])
  for (let before = 0; before !== found.size;) {
    before = found.size
    for (const { kind, record } of records) {
      const owners = [kind.owner, kind.deletedWith].flatMap(
        (owner) => found.get(ownerOf(record, owner).join(' ')) ?? [],
      )
      const id = kind.id(record)
      const isPublic = owners.some((owner) => owner.isPublic) || isShown(kind, record)
      if (owners.length) found.set(nameOf(kind, id), { kind, id, record, isPublic })
    }
  }
  return found
}

/** Whether everybody may read it, and what belongs to it. */
const isShown = ({ name }: Kind<unknown>, record: unknown) =>
  name === 'mod'
    ? isListed(record as Mod)
    : // Nobody keeps a voice back that was shared.
      (name === 'voice' && isPublic(record as Voice)) ||
      ['comment', 'modReview'].includes(name) ||
      /"\w*isibility":"(public|unlisted)"/.test(JSON.stringify(record))
