import { createAccount } from '../accounts/account'
import type { Store } from '../store/store'

const names = [
  'Moth & Ink',
  '山月',
  'ゆず小屋',
  'Calloway',
  '달빛서랍',
  'Saltwater',
  '半夏',
  'Pepper Fox',
]

/** Who wrote the seeded roles: accounts 2001 and up, without a way to sign in. */
export function seedAuthors(store: Store) {
  const faces = ['ines-florist', 'wen-sword', 'kiko-astronomy', 'mr-hale', 'hana-nightbus']
  names.forEach((nickName, index) =>
    createAccount(store, {
      accountId: String(2001 + index),
      nickName,
      // Some authors have no picture, as in life.
      avatar: faces[index] ? `/pictures/portraits/${faces[index]}/avatar.svg` : '',
    }),
  )
}
