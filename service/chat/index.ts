/*
 * Joins the endpoints of all chat features into one flat list, and passes on what other code needs
 * to open a chat or to run its socket. The features know nothing of this list: each exports its
 * endpoints, and they are put together here.
 */
import { browseHistoryEndpoints } from './history/browseHistory'
import { cardCreationEndpoints } from './cardCreation/cardCreation'
import { chatTabEndpoints } from './list/chatTab'
import { conversationEndpoints } from './history/conversationList'
import { followEndpoints } from './follow'
import { guideEndpoints } from './guide'
import { illustrationEndpoints } from './illustrations'
import { historyMessageList } from './history/history'
import { memoryEndpoints } from './memory'
import { messageEndpoints } from './history/messageEndpoints'
import { list as modList } from './modList'
import { toggleEndpoints } from './modToggle'
import { multiPassEndpoints } from './multiPass/multiPassEndpoints'
import { operationEndpoints } from './turns/operations'
import { noteEndpoints } from './notepad'
import { promptDiagnostics } from './promptDiagnostics'
import { rollBack } from './turns/rollBack'
import { settingsEndpoints } from './settings'
import { startEndpoints } from './start'
import { stopEndpoint } from './turns/stop'

export { openChat, realSurroundings } from './turns/chatOf'
export { chatSocket } from './turns/chatSocket'

/**
 * Modules that export an array are spread, and single endpoints stand as they are. A new endpoint
 * has to be added to its module's array or to this list to be part of it.
 */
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
  modList,
  ...toggleEndpoints,
  ...settingsEndpoints,
  ...noteEndpoints,
  ...followEndpoints,
  ...illustrationEndpoints,
]
