/*
 * Fills a fake browser storage with records of accounts 7 and 8, forgets account 7 and compares
 * all that is left. The records name their owner in different places: in the key, in the value, in
 * a list entry, or nowhere.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'

const draft = (accountId: string) => ({ name: 'Iris', _draftMeta: { accountId } })
const payment = (accountId: string) => ({ orderType: 'monthly', accountId })

test('nothing of a deleted account stays; what others have on the device does', async () => {
  const kept = new Map<string, string>()
  const area = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => void kept.set(key, value),
    removeItem: (key: string) => void kept.delete(key),
  }
  // `Object.keys` of a storage are the names in it.
  const listed = new Proxy(area, {
    // Without these two traps, `Object.keys` would list the names of the three methods instead of
    // the stored records.
    ownKeys: () => [...kept.keys()],
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  })
  vi.stubGlobal('localStorage', listed)
  // The copied methods still work on the same map.
  vi.stubGlobal('sessionStorage', { ...area })
  // A number in a key is not always an account: "typed_note#1" belongs to 8 by its content. The
  // note without an owner has to go too. One payment list is itself stored as JSON text, so it is
  // encoded twice.
  const records = {
    accountId: '7',
    app_data: { hasLogin: true, userInfo: { accountId: '7' } },
    role_draft: draft('7'),
    role_draft_8: draft('8'),
    'typed_note#1': draft('8'),
    'vx:undecidedMessages:c8': { messages: ['Hi'], accountId: '8' },
    'vx:undecidedMessages:c7': { messages: ['Hi'], accountId: '7' },
    story_creator_draft_7: { form: { title: 'Mine' } },
    story_creator_draft_8: { form: { title: 'Theirs' } },
    notepadDraft_1: 'Ask about the lighthouse',
    iap_pending_transactions: JSON.stringify([payment('7'), payment('8')]),
    iap_payers: [payment('7'), payment('8')],
    velmora_chat_picture_orders: [payment('7')],
    'mod-market-purchase-intent:v1:7': { key: 'k7' },
    'mod-market-purchase-intent:v1:8': { key: 'k8' },
    vx_theme_mode_v1: 'dark',
  }
  // Written as JSON, the form in which the app's storage reads values.
  for (const [key, value] of Object.entries(records)) kept.set(key, JSON.stringify(value))
  setActivePinia(createPinia())
  // Imported only now, so that modules which read storage while loading find the fake one.
  const { forgetAccount } = await import('./forgetAccount')
  forgetAccount('7')
  // Mixed lists keep the payment of 8, while the list that held only one of 7 vanishes with its
  // key.
  expect(Object.fromEntries([...kept].map(([key, text]) => [key, JSON.parse(text)]))).toEqual({
    role_draft_8: draft('8'),
    'typed_note#1': draft('8'),
    'vx:undecidedMessages:c8': { messages: ['Hi'], accountId: '8' },
    story_creator_draft_8: { form: { title: 'Theirs' } },
    iap_pending_transactions: JSON.stringify([payment('8')]),
    iap_payers: [payment('8')],
    'mod-market-purchase-intent:v1:8': { key: 'k8' },
    vx_theme_mode_v1: 'dark',
  })
})
