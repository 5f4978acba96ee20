import { packs } from '@/shop/catalogue/products'
import { Phone, type Fault } from './phone'

/** The payment, two tries of the order, of the verification and of the store's last word. */
export const callsOfPurchase = 8

export interface PurchaseCase {
  platform: Phone['platform']
  fault: Fault
  /** The first call that it befalls; the payment is 0. */
  call: number
  /** All that follow, too, until the app starts again. */
  lasts: boolean
  /** The money comes later, while the app is open. */
  isSlow: boolean
  /** Somebody else has the phone before the payer comes back. */
  isLent: boolean
}

/** Plays one purchase through a fault. Returns what is wrong after the payer's next start. */
export async function playPurchase(played: PurchaseCase): Promise<string[]> {
  const { platform, fault, call, lasts, isSlow, isLent } = played
  const phone = new Phone(platform)
  const before = { payer: phone.scoreOf(phone.payer), other: phone.scoreOf(phone.other) }
  phone.faultAt = (now) => (now === call || (lasts && now > call) ? fault : undefined)
  phone.appStore.isSlow = phone.playStore.isSlow = isSlow
  const app = phone.start(phone.payer)
  let isWatched = true
  const close = () => void (isWatched = false)
  app.purchase('Score30').then(close, close)
  await phone.settle()
  if (isSlow) {
    phone.clear()
    void app.deliverAll()
    await phone.settle()
  }
  const isStuck = isWatched && call > 0 && !fault.startsWith('the app ends')
  phone.faultAt = () => undefined
  if (isLent) {
    phone.start(phone.other)
    await phone.settle()
  }
  phone.start(phone.payer)
  await phone.settle()

  const granted = phone.scoreOf(phone.payer) - before.payer
  const waiting = phone.storage.keys().filter((key) => phone.storage.get(key) !== '[]')
  const problems = {
    'the purchase never ended': isStuck,
    [`the payer got ${granted} points`]: granted !== packs.Score30.points,
    'somebody else got points': phone.scoreOf(phone.other) !== before.other,
    [`${waiting} still waits`]: waiting.length > 0,
    'the store still holds the payment':
      phone.appStore.held.length + phone.playStore.held.length > 0,
  }
  return Object.keys(problems).filter((problem) => problems[problem])
}
