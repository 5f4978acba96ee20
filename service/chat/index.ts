import { historyMessageList } from './history'
import { operationEndpoints } from './operations'
import { rollBack } from './rollBack'
import { startEndpoints } from './start'
import { stopEndpoint } from './stop'

export { chatOf } from './chatOf'
export { chatSocket } from './chatSocket'

export const chatEndpoints = [
  ...startEndpoints,
  historyMessageList,
  ...operationEndpoints,
  stopEndpoint,
  rollBack,
]
