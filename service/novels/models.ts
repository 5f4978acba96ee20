import type { NovelModel } from '@/novels/records'
import { yourOwn } from '../content/models'
import { firstNovelModel, novelModels } from '../content/novelModels'
import { hasModels, priceOfOwnModel } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import { wordsIn } from '../frame/words'
import { chosenName } from '../model/chosenName'
import { configuredModels } from '../model/languageModel'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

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

export const chosenModel = (store: Store, accountId: string, projectId: string) =>
  store.get(modelChoices, `${accountId}/${projectId}`)?.model

/** The chosen model as the list names it. One that is on no list any more is none. */
export function currentModel({ store, account }: Asker, projectId: string) {
  const chosen = account && chosenModel(store, account.accountId, projectId)
  if (hasModels()) return chosenName(chosen)
  return novelModels.find(({ value }) => value === chosen)?.value
}

/** The host’s own models come without stars: nobody has measured their quality and speed. */
export async function modelsFor({ language, origin }: Asker): Promise<NovelModel[]> {
  const icon = `${origin}/static/logo.svg`
  if (!hasModels())
    return novelModels.map((model) => ({
      ...model,
      description: wordsIn(language, model.description),
      icon,
      isDefault: model === firstNovelModel,
    }))
  const names = await Promise.all(configuredModels().map(({ name }) => chosenName(name)))
  const provider = wordsIn(language, yourOwn)
  return names.map((name, index) => ({
    value: name,
    name,
    provider,
    icon,
    estimatedCostPerTurn: priceOfOwnModel(),
    isDefault: !index,
  }))
}
