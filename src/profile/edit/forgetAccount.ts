import { useSession } from '@/account'
import { storage, tabStorage } from '@/platform/storage'

const olderStoryDraft = 'story_creator_draft_'

/** What belongs to the device, whoever uses it: its language and its look. */
const ofTheDevice = [
  'user_fallback_language',
  'vx_theme_mode_v1',
  'vx_power_save_v1',
  'vx_ambient_palette_v2',
]

/** Signs out, and leaves nothing on the device of an account that is no more. */
export function forgetAccount() {
  const session = useSession()
  const { accountId } = session
  session.logout()
  for (const key of storage.keys()) {
    if (ofTheDevice.includes(key) || isStoryOfOthers(key, accountId)) continue
    const left = leftForOthers(storage.get(key), accountId)
    if (left === undefined) storage.remove(key)
    else storage.set(key, left)
  }
  for (const key of tabStorage.keys()) tabStorage.remove(key)
}

/** Earlier versions of the app named the writer of a story in its key alone. */
const isStoryOfOthers = (key: string, accountId: string) =>
  key.startsWith(olderStoryDraft) && key !== olderStoryDraft + accountId

interface Owned {
  accountId?: string
  _draftMeta?: { accountId?: string }
}

/** Others may use the device too. What they write, send or pay names them. */
function leftForOthers(value: unknown, accountId: string): unknown {
  const isOthers = ({ accountId: owner }: Owned = {}) => !!owner && owner !== accountId
  const record = (value ?? {}) as Owned
  if (isOthers(record) || isOthers(record._draftMeta)) return value
  const waiting = typeof value === 'string' && value.startsWith('[{') ? JSON.parse(value) : []
  const theirs = (waiting as Owned[]).filter(isOthers)
  return theirs.length ? JSON.stringify(theirs) : undefined
}
