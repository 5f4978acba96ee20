/*
 * Builds the URL of every page that can be opened from a chat room out of the room's ids and hands
 * it to navigateTo. Pages that need more of the role get it in one of two ways: as a preview
 * passed along with the navigation, or as the whole role put in the session just before it. The
 * payment, check-in and points pages take nothing from the room.
 */
import { loginCheck, useSession } from '@/account'
import { navigateTo } from '@/platform/pages'
import { previewOf } from '@/roles'
import type { ChatRoom } from './room'

/**
 * A room without a role passes that empty value on and previewOf is not called, so the page then
 * has only the id to go by.
 */
export const openRoleDetail = ({ roleId, role }: ChatRoom) =>
  navigateTo(`/pages/chat/roleDetail?roleId=${roleId}&entry=chat`, role && previewOf(role))

export const openComments = ({ roleId, role }: ChatRoom) =>
  navigateTo(`/pages/chat/roleComment?roleId=${roleId}`, role && previewOf(role))

export const openReport = ({ roleId }: ChatRoom) =>
  navigateTo(`/pages/chat/roleReport?roleId=${roleId}`)

export const openHistory = ({ roleId }: ChatRoom) =>
  navigateTo(`/pages/chat/history?roleId=${encodeURIComponent(roleId)}`)

export const openCompactSetting = ({ roleId }: ChatRoom) =>
  navigateTo(`/pages/chat/compactSetting?roleId=${encodeURIComponent(roleId)}`)

export function openMemory({ roleId, conversationId, settings }: ChatRoom) {
  const permanentMemory = settings.permanentMemory ? '1' : '0'
  // URLSearchParams takes strings, hence '1' and '0' for the flag, and it escapes the ids itself.
  const query = new URLSearchParams({ conversationId, roleId, permanentMemory })
  return navigateTo(`/pages/chat/memoryPage?${query}`)
}

export const openModelSelect = async ({ roleId }: ChatRoom) => {
  if (loginCheck()) await navigateTo(`/pages/chat/modelSelect?roleId=${roleId}`)
}

/** These pages take the role's record from the session. */
const openWithRole = (path: 'chatDream' | 'chatSetting' | 'bubbleSkins') => (room: ChatRoom) => {
  // Has to come before the navigation, so that the record is there when the page starts to read
  // it.
  useSession().setTempParam(room.role)
  return navigateTo(`/pages/chat/${path}?roleId=${room.roleId}`)
}
export const openGallery = openWithRole('chatDream')
export const openChatSetting = openWithRole('chatSetting')
export const openBubbleSkins = openWithRole('bubbleSkins')

export const openVip = () => navigateTo('/pages/mine/vippay')

export const openCheckin = () => navigateTo('/pages/mine/checkin')

export const openPoints = () => navigateTo('/pages/mine/numRecord')
