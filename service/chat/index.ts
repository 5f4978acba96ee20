import { browseHistoryEndpoints } from './browseHistory'
import { cardCreationEndpoints } from './cardCreation'
import { chatTabEndpoints } from './chatTab'
import { conversationEndpoints } from './conversationList'
import { guideEndpoints } from './guide'
import { historyMessageList } from './history'
import { memoryEndpoints } from './memory'
import { messageEndpoints } from './messageEndpoints'
import { multiPassEndpoints } from './multiPassEndpoints'
import { operationEndpoints } from './operations'
import { promptDiagnostics } from './promptDiagnostics'
import { rollBack } from './rollBack'
import { startEndpoints } from './start'
import { stopEndpoint } from './stop'

export { openChat, realSurroundings } from './chatOf'
export { chatSocket } from './chatSocket'

export const chatEndpoints = [
  ...startEndpoints,
  historyMessageList,
  ...operationEndpoints,
  stopEndpoint,
  rollBack,
  ...conversationEndpoints,
  ...chatTabEndpoints,
  ...messageEndpoints,
  ...multiPassEndpoints,
  ...guideEndpoints,
  ...cardCreationEndpoints,
  ...memoryEndpoints,
  promptDiagnostics,
  ...browseHistoryEndpoints,
]
