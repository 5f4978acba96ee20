/*
 * Works out what a turn costs an account, and takes the payment or refuses it. One price holds for
 * all novels while the service has configured models; otherwise it depends on the model chosen for
 * the novel. payForTurn charges at once, while checkCredits only looks, for turns written ahead.
 */
import { accounts, hasModels, priceOfOwnModel } from '../frame/account'
import { fail } from '../frame/failure'
import { left, walletOf, pay, type Payment } from '../shop/points'
import { firstNovelModel, novelModels } from '../content/novelModels'
import type { Store } from '../store/store'
import { chosenModel } from './models'
import { coverOf } from '../roles/role'
import { deletedNovel, noCredits } from './texts'

export function priceOfTurn(store: Store, accountId: string, projectId: string): number {
  if (hasModels()) return priceOfOwnModel()
  const chosen = chosenModel(store, accountId, projectId)
  // A stored name that is no longer on the list costs as much as the first model, so a turn always
  // has a price.
  const model = novelModels.find(({ value }) => value === chosen) ?? firstNovelModel
  return model.estimatedCostPerTurn
}

/** A game of a deleted novel can be read, and goes no further. */
export function requireNovelToGoOn(store: Store, projectId: string) {
  // The cover decides: a novel may still be in the content and yet go no further without one.
  if (!coverOf(store, projectId)) fail(403, deletedNovel)
}

/** Refuses whoever has too little, and says how much it takes. */
export function payForTurn(store: Store, accountId: string, projectId: string): Payment {
  const price = priceOfTurn(store, accountId, projectId)
  // refuse throws, so whoever gets a Payment back knows that it was taken.
  return pay(store, accountId, price, 'novel') ?? refuse(store, accountId, price)
}

/** For a turn that is paid for later. */
export function checkCredits(store: Store, accountId: string, projectId: string) {
  const price = priceOfTurn(store, accountId, projectId)
  // Having exactly the price is enough. A score of 6 with 4 left of the bonus passes for 10, and
  // is refused for 11.
  if (creditsOf(store, accountId) < price) refuse(store, accountId, price)
}

const creditsOf = (store: Store, accountId: string) =>
  (store.get(accounts, accountId)?.score ?? 0) + left(walletOf(store, accountId).bonus)

/**
 * Reports score and bonus together, the same sum that checkCredits compares.
 */
const refuse = (store: Store, accountId: string, requiredScore: number): never =>
  fail(403, noCredits, { currentScore: creditsOf(store, accountId), requiredScore })
