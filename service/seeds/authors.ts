import { accounts, createAccount } from '../frame/account'
import type { Store } from '../store/store'

/** With the names of their portraits. Some say nothing about themselves, as in life. */
const people = [
  ['author-moth', 'Moth & Ink', 'Small towns, long memories. I answer every comment, eventually.'],
  ['author-shanyue', '山月', '写山，写月，写等在山门口的人。'],
  ['author-yuzu', 'ゆず小屋', 'やさしい人と、少しだけ変な人を書いています。'],
  ['author-calloway', 'Calloway', 'Former night porter. Everything at the hotel really happened.'],
  ['author-moonlight', '달빛서랍', '서랍 속에 넣어 둔 사람들을 하나씩 꺼내요.'],
  ['author-saltwater', 'Saltwater', ''],
  ['author-banxia', '半夏', '一周一更，雨天除外。'],
  ['author-pepper', 'Pepper Fox', 'I write villains who keep their promises.'],
] as const

const idOf = (index: number) => String(2001 + index)

/** Who wrote the seeded roles: accounts 2001 and up, without a way to sign in. */
export function seedAuthors(store: Store) {
  people.forEach(([portrait, nickName, authorDesc], index) =>
    createAccount(store, {
      accountId: idOf(index),
      nickName,
      authorDesc,
      avatar: faceOf(portrait),
    }),
  )
}

/** The authors once looked like their characters, or like nobody. */
export function seedFaces(store: Store) {
  people.forEach(([portrait], index) => giveFace(store, idOf(index), portrait))
  if (!store.get(accounts, '1001')?.avatar) giveFace(store, '1001', 'member-mira')
}

const faceOf = (portrait: string) => `/pictures/portraits/${portrait}/avatar.svg`

function giveFace(store: Store, accountId: string, portrait: string) {
  const account = store.get(accounts, accountId)
  const avatar = faceOf(portrait)
  if (account && account.avatar !== avatar) store.put(accounts, { ...account, avatar })
}
