import { watch } from 'vue'
import { useSession } from '@/account'
import { onReconnect, onShow } from '@/platform/pages'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { applyUserDefineSavedEvent } from '../session'
import {
  getCachedModelDisplay,
  getShowThinkingProcess,
  useModelList,
  useUserDefine,
} from '../settings'
import type { ChatRoom } from './room'

/** Keeps the room's settings those that the service has. */
export function useRoomSettings({ roleId, settings }: ChatRoom) {
  const account = useSession()
  const { modelGroups, loadModelList } = useModelList(settings)
  const { recordState, getUserDefine } = useUserDefine(settings, {
    modelGroups,
    loadsQuietly: true,
  })
  // The bar names the last known model until the record is there.
  Object.assign(settings, getCachedModelDisplay(roleId))
  settings.showThinkingProcess = getShowThinkingProcess(roleId)

  /** Once, and again only after a failure. */
  function loadOnce() {
    if (!account.hasLogin || !['unread', 'failed'].includes(recordState.value)) return
    void getUserDefine()
    void loadModelList()
  }
  onShow(loadOnce)
  onReconnect(loadOnce)
  watch(() => account.hasLogin, loadOnce)

  usePageEvent('userDefineSaved', (event) => {
    applyUserDefineSavedEvent(settings, event, roleId)
    if (event.roleId === roleId && account.hasLogin) void getUserDefine()
  })
}
