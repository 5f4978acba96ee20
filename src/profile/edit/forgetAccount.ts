import { useSession } from '@/account'
import { storage, tabStorage } from '@/platform/storage'

/** Whose these are stands behind their name alone. The first are those of earlier versions. */
const namedByOwner = ['story_creator_draft_', 'mod-market-purchase-intent:v1:']

/** What belongs to the device, whoever uses it: its language and its look. */
const ofTheDevice = [
  'user_fallback_language',
  'vx_theme_mode_v1',
  'vx_power_save_v1',
  'vx_ambient_palette_v2',
]

/** Signs out, and leaves nothing on the device of an account that is no more. */
export function forgetAccount(accountId: string) {
  useSession().logout()
  for (const key of storage.keys()) {
    if (ofTheDevice.includes(key) || isNamedByOther(key, accountId)) continue
    const left = leftForOthers(storage.get(key), accountId)
    if (left === undefined) storage.remove(key)
    else storage.set(key, left)
  }
  for (const key of tabStorage.keys()) tabStorage.remove(key)
}

const isNamedByOther = (key: string, accountId: string) =>
  namedByOwner.some((name) => key.startsWith(name) && key !== name + accountId)

interface Owned {
  accountId?: string
  _draftMeta?: { accountId?: string }
}

/** Others may use the device too. What they write, order or pay names them, also in lists. */
function leftForOthers(value: unknown, accountId: string): unknown {
  const isOthers = (one?: Owned | null) => !!one?.accountId && one.accountId !== accountId
  if (typeof value === 'string' && value.startsWith('[{')) {
    const theirs = leftForOthers(JSON.parse(value), accountId)
    return theirs && JSON.stringify(theirs)
  }
  if (Array.isArray(value)) {
    const theirs = (value as Owned[]).filter(isOthers)
    return theirs.length ? theirs : undefined
  }
  const record = value as Owned | undefined | null
  return isOthers(record) || isOthers(record?._draftMeta) ? value : undefined
}
