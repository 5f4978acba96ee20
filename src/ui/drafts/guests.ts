import type { KeyValueStorage } from '@/platform/storage'
import type { Draft } from './draft'

const key = 'drafts_signed_in'
/** How many sign-ins are remembered. Hardly any tab sleeps through more. */
const mostKept = 20

interface SignedIn {
  accountId: string
  /** ISO 8601, UTC. */
  at: string
}

const signedIn = (device: KeyValueStorage) => (device.get(key) ?? []) as SignedIn[]

/** A guest's draft is that of whoever signed in next; empty while nobody has. */
export const ownerOf = ({ _draftMeta: meta }: Draft, device: KeyValueStorage): string =>
  meta.accountId || (signedIn(device).find(({ at }) => at > meta.savedAt)?.accountId ?? '')

/** What guests wrote on the device and in this tab is theirs who has signed in, and nobody else's. */
export function giveGuestDrafts(device: KeyValueStorage, tab: KeyValueStorage, accountId: string) {
  attempt(() => rememberSignIn(device, accountId))
  for (const area of [tab, device])
    for (const place of area.keys()) {
      const draft = area.get(place) as Draft | undefined
      if (!draft?._draftMeta || draft._draftMeta.accountId) continue
      const owner = ownerOf(draft, device) || accountId
      const _draftMeta = { ...draft._draftMeta, accountId: owner }
      attempt(() => area.set(place, { ...draft, _draftMeta }))
    }
}

/** Tabs that sleep meanwhile learn here whose drafts they hold. */
function rememberSignIn(device: KeyValueStorage, accountId: string) {
  const others = signedIn(device)
  if (others.at(-1)?.accountId === accountId) others.pop()
  device.set(key, [...others, { accountId, at: new Date().toISOString() }].slice(-mostKept))
}

function attempt(write: () => void) {
  try {
    write()
  } catch (error) {
    console.warn("A guest's draft stays without an owner:", error)
  }
}
