import { navigateTo } from '@/platform/pages'
import { loginCheck } from './loginCheck'
import type { ChatRoom } from './room'

export const openRoleDetail = ({ roleId }: ChatRoom) =>
  navigateTo(`/pages/chat/roleDetail?roleId=${roleId}&entry=chat`)

export const openComments = ({ roleId }: ChatRoom) =>
  navigateTo(`/pages/chat/roleComment?roleId=${roleId}`)

export const openModelSelect = async ({ roleId }: ChatRoom) => {
  if (loginCheck()) await navigateTo(`/pages/chat/modelSelect?roleId=${roleId}`)
}

export const openVip = () => navigateTo('/pages/mine/vippay')

export const openCheckin = () => navigateTo('/pages/mine/checkin')
