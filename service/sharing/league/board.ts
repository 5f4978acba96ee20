import { accounts, nameOf } from '../../frame/account'
import { randomOf } from '../../content/random'
import type { Store } from '../../store/store'

export interface Player {
  accountId?: string
  userName: string
  referrals: number
}

const names =
  'Ivy Sørensen,小鹿,Tomás,ひなた,서윤,Moss,夜航,Noor,Kettle,蓝莓,Juniper,ゆき,도윤,Pascal,阿喵,Odette,Rook,さくら,하린,Bramble,云朵,Felix,Lumi,れん,민준,Saffron,Otto,半夏,Wilhelmina,こはる,지우,Dex,Marzipan,Quill,星河,Hazel,みお,예준,Basil,Fern,南风,Nico,ことね,수아,Clover,Anselm,橘子,Poppy,そら,시우,Maple,Teodor,青柠,Wren,つむぎ,은우,Sage,Linnea,木棉,Ziggy'.split(
    ',',
  )

const mostReferrals = 46

/** People who take part in every month. Nobody plays alone, also on a fresh service. */
function regulars(period: string): Player[] {
  const random = randomOf(`league ${period}`)
  return names
    .map((userName) => ({ userName, luck: random() }))
    .sort((one, other) => one.luck - other.luck)
    .map(({ userName }, index) => ({
      userName,
      referrals: Math.max(1, Math.round(mostReferrals / (1 + index / 6))),
    }))
}

/** Accounts by whom others came to the app in a month. */
function inviters(store: Store, period: string): Player[] {
  return [...store.counts(accounts, `${period} `)].flatMap(([accountId, referrals]) => {
    const account = store.get(accounts, accountId)
    return account ? [{ accountId, userName: nameOf(account), referrals }] : []
  })
}

/** All players of a month, the best first. */
export const boardOf = (store: Store, period: string): Player[] =>
  [...inviters(store, period), ...regulars(period)].sort(
    (one, other) => other.referrals - one.referrals,
  )
