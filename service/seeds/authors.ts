import { createAccount } from '../frame/account'
import type { Store } from '../store/store'

/** Some say nothing about themselves, as in life. */
const people = [
  ['Moth & Ink', 'Small towns, long memories. I answer every comment, eventually.'],
  ['山月', '写山，写月，写等在山门口的人。'],
  ['ゆず小屋', 'やさしい人と、少しだけ変な人を書いています。'],
  ['Calloway', 'Former night porter. Everything at the hotel really happened.'],
  ['달빛서랍', '서랍 속에 넣어 둔 사람들을 하나씩 꺼내요.'],
  ['Saltwater', ''],
  ['半夏', '一周一更，雨天除外。'],
  ['Pepper Fox', 'I write villains who keep their promises.'],
] as const

/** Who wrote the seeded roles: accounts 2001 and up, without a way to sign in. */
export function seedAuthors(store: Store) {
  const faces = ['ines-florist', 'wen-sword', 'kiko-astronomy', 'mr-hale', 'hana-nightbus']
  people.forEach(([nickName, authorDesc], index) =>
    createAccount(store, {
      accountId: String(2001 + index),
      nickName,
      authorDesc,
      // Some authors have no picture, as in life.
      avatar: faces[index] ? `/pictures/portraits/${faces[index]}/avatar.svg` : '',
    }),
  )
}
