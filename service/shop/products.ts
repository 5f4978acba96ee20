import { createHash } from 'node:crypto'
import type { LocaleCode } from '@/i18n'
import { orderTypes } from '@/shop/catalogue/products'
import { usualPrices } from '@/shop/catalogue/usualPrices'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { jsonOf, oneOf, record, text, textUpTo } from '../frame/fields'
import { inviteRules } from './invites/texts'
import { createOrder, pendingPayments, settle } from './orders'
import { refusedPurchase, unlimitedRules } from './texts'

const folder = '/ai/character'

const prices = endpoint('GET', `${folder}/getOrderType`, {}, () =>
  (['member', 'score', 'limit'] as const).map((type) => ({
    type,
    orderTemplate: usualPrices[type],
  })),
)

/** Where the host's people meet. Without its beginning, the app would take an address for a page of its own. */
function placeOf(brand: 'DISCORD' | 'TELEGRAM' | 'LINE'): string {
  const url = process.env[`${brand}_URL`]?.trim() ?? ''
  return !url || url.includes('://') ? url : `https://${url}`
}

/** What the app shows but doesn't know by heart. A place without an address isn't open yet. */
const constants = {
  NoLimitDes: (language: LocaleCode) => unlimitedRules[language],
  ShareDes: inviteRules,
  Discord: () => placeOf('DISCORD'),
  Telegram: () => placeOf('TELEGRAM'),
  TelegramJa: () => placeOf('TELEGRAM'),
  Line: () => placeOf('LINE'),
  LineJa: () => placeOf('LINE'),
}

const constant = endpoint(
  'GET',
  `${folder}/getConstant`,
  { fields: { type: oneOf(Object.keys(constants) as (keyof typeof constants)[]) } },
  ({ fields, language }) => ({ desc: constants[fields.type](language) }),
)

/** The refunds were for members of 2024, and have ended. */
const refund = endpoint('GET', `${folder}/refuned`, { account: 'required' }, () => ({
  refunedNum: 0,
}))

/** There is no store here to ask. What the tests' store gives out begins like this, and buys nothing elsewhere. */
const isGenuine = (receipt: string) =>
  process.env.VELMORA_DEV === '1' && receipt.startsWith('local-ok')

const orderApple = endpoint(
  'POST',
  `${folder}/createAppleIAPOrder`,
  { account: 'evenBanned', fields: { orderType: oneOf(orderTypes) } },
  ({ fields: { orderType }, account: { accountId }, store }) => ({
    orderId: createOrder(store, accountId, orderType),
  }),
)

const verifyApple = endpoint(
  'POST',
  `${folder}/verifyAppleIAPReceipt`,
  {
    account: 'evenBanned',
    fields: { orderId: text, receiptData: textUpTo(500_000), transactionId: text, productId: text },
  },
  ({ fields: { orderId, receiptData, transactionId, productId }, account, store }) => {
    if (!isGenuine(receiptData)) fail(400, refusedPurchase)
    return settle(store, account.accountId, orderId, { name: `apple ${transactionId}`, productId })
  },
)

/** How the store knows an account: whoever reads a purchase learns nothing of it. */
const obfuscated = (accountId: string) =>
  createHash('sha256').update(`velmora ${accountId}`).digest('hex')

const orderGoogle = endpoint(
  'POST',
  `${folder}/createGoogleIAPOrder`,
  { account: 'evenBanned', fields: { orderType: oneOf(orderTypes) } },
  ({ fields: { orderType }, account: { accountId }, store }) => ({
    orderId: createOrder(store, accountId, orderType),
    obfuscatedAccountId: obfuscated(accountId),
  }),
)

const pendingState = 2

const verifyGoogle = endpoint(
  'POST',
  `${folder}/verifyGoogleIAPPurchase`,
  {
    account: 'evenBanned',
    fields: {
      orderId: text,
      purchaseToken: text,
      productId: text,
      /** What the store has signed of a purchase. */
      originalJson: jsonOf(record),
    },
  },
  ({ fields: { orderId, purchaseToken, productId, originalJson }, account, store }) => {
    const { accountId } = account
    const { obfuscatedAccountId = obfuscated(accountId), purchaseState } = originalJson
    const isTheirs = obfuscatedAccountId === obfuscated(accountId)
    if (!isGenuine(purchaseToken) || !isTheirs) fail(400, refusedPurchase)
    const isPending = purchaseState === pendingState
    return settle(store, accountId, orderId, {
      name: `google ${purchaseToken}`,
      productId,
      isPending,
    })
  },
)

const pendingOrders = endpoint(
  'GET',
  `${folder}/listPendingIapOrders`,
  { account: 'required' },
  ({ account, store }) => ({
    orders: pendingPayments(store, account.accountId).map(({ orderId }) => ({ orderId })),
  }),
)

export const productEndpoints = [
  refund,
  prices,
  constant,
  orderApple,
  verifyApple,
  orderGoogle,
  verifyGoogle,
  pendingOrders,
]
