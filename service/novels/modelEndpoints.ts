import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { optional, text } from '../frame/fields'
import { wordsIn } from '../frame/words'
import { defaultModel, novelModels } from '../content/novelModels'
import { modelChoices, modelOf } from './prices'
import { novelOf } from './projectEndpoints'
import { noModel } from './texts'

const list = endpoint(
  'GET',
  '/galgame/ai/model/list',
  { fields: { projectId: optional(text) } },
  ({ fields: { projectId = '' }, store, account, language, origin }) => ({
    models: novelModels.map((model) => ({
      ...model,
      description: wordsIn(language, model.description),
      icon: `${origin}/static/logo.svg`,
      isDefault: model.value === defaultModel,
    })),
    currentModel: account && modelOf(store, account.accountId, projectId),
  }),
)

const set = endpoint(
  'POST',
  '/galgame/ai/model/set',
  { account: 'evenBanned', code: 200, fields: { projectId: text, model: text } },
  ({ fields: { projectId, model }, store, account: { accountId } }) => {
    novelOf(projectId)
    if (!novelModels.some(({ value }) => value === model)) fail(400, noModel)
    store.put(modelChoices, { accountId, projectId, model })
  },
)

export const modelEndpoints = [list, set]
