import { browseHistoryEndpoints } from './history/browseHistory'
import { cardCreationEndpoints } from './cards/cardCreation'
import { chatTabEndpoints } from './list/chatTab'
import { conversationEndpoints } from './history/conversationList'
import { guideEndpoints } from './guide'
import { historyMessageList } from './history/history'
import { memoryEndpoints } from './memory/memory'
import { messageEndpoints } from './history/messageEndpoints'
import { multiPassEndpoints } from './multiPass/multiPassEndpoints'
import { operationEndpoints } from './turns/operations'
import { promptDiagnostics } from './promptDiagnostics'
import { rollBack } from './turns/rollBack'
import { startEndpoints } from './start'
import { stopEndpoint } from './turns/stop'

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
