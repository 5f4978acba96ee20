import { accounts } from '../frame/account'
import { fail } from '../frame/failure'
import { left, walletOf, pay, type Payment } from '../shop/points'
import { defaultModel, novelModels } from '../content/novelModels'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { noCredits } from './texts'

/** The model that writes a novel for an account. */
interface ModelChoice {
  accountId: string
  projectId: string
  model: string
}

export const modelChoices = defineKind<ModelChoice>({
  name: 'novelModel',
  id: ({ accountId, projectId }) => `${accountId}/${projectId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

export const modelOf = (store: Store, accountId: string, projectId: string) =>
  store.get(modelChoices, `${accountId}/${projectId}`)?.model

export function priceOfTurn(store: Store, accountId: string, projectId: string): number {
  const model = modelOf(store, accountId, projectId) ?? defaultModel
  return novelModels.find(({ value }) => value === model)!.estimatedCostPerTurn
}

/** Refuses whoever has too little, and says how much it takes. */
export function payForTurn(store: Store, accountId: string, projectId: string): Payment {
  const price = priceOfTurn(store, accountId, projectId)
  return pay(store, accountId, price, 'novel') ?? refuse(store, accountId, price)
}

/** For a turn that is paid for later. */
export function checkCredits(store: Store, accountId: string, projectId: string) {
  const price = priceOfTurn(store, accountId, projectId)
  if (creditsOf(store, accountId) < price) refuse(store, accountId, price)
}

const creditsOf = (store: Store, accountId: string) =>
  (store.get(accounts, accountId)?.score ?? 0) + left(walletOf(store, accountId).bonus)

const refuse = (store: Store, accountId: string, requiredScore: number): never =>
  fail(403, noCredits, { currentScore: creditsOf(store, accountId), requiredScore })
