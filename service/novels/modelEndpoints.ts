/*
 * Lists the models that can write a novel, and stores the one that an account picks for a novel.
 * The choice is only a name: it is matched against the models there are when it is read.
 */
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { line, optional, text } from '../frame/fields'
import { novelModels } from '../content/novelModels'
import { hasModels } from '../frame/account'
import { currentModel, modelChoices, modelsFor } from './models'
import { novelOf } from './projectEndpoints'
import { noModel } from './texts'

const list = endpoint(
  'GET',
  '/galgame/ai/model/list',
  { fields: { projectId: optional(text) } },
  async ({ fields: { projectId = '' }, ...reader }) => ({
    models: await modelsFor(reader),
    currentModel: await currentModel(reader, projectId),
  }),
)

const set = endpoint(
  'POST',
  '/galgame/ai/model/set',
  { account: 'evenBanned', code: 200, fields: { projectId: text, model: line } },
  ({ fields: { projectId, model }, store, account: { accountId } }) => {
    // Called for its refusal alone: an unknown novel ends in 404 before anything is stored.
    novelOf(projectId)
    // Names are held against the built-in list only while the service has no configured models.
    if (!hasModels() && !novelModels.some(({ value }) => value === model)) fail(400, noModel)
    store.put(modelChoices, { accountId, projectId, model })
  },
)

export const modelEndpoints = [list, set]
