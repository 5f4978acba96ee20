import { device } from '@/platform/device'
import { pageOrigin } from '@/platform/links'
import { SITE_ORIGIN } from '@/platform/settings'

/** The page on which whoever gets the link chats at once. */
export const buildShareUrl = (roleId: string, inviteCode: string): string =>
  `${SITE_ORIGIN}/pages/share/share-chat?roleId=${roleId}&inviteCode=${inviteCode}`

interface SharedChat {
  roleId: string
  messageIds?: readonly (string | number)[]
  inviteCode?: string
  /** What a preview of the link shows. */
  ogImage?: string
  ogTitle?: string
  baseUrl?: string
}

/** The link of a chat of which some messages are shown. */
export function generateShareUrl({ roleId, messageIds = [], baseUrl, ...shared }: SharedChat) {
  if (!roleId) {
    console.error('generateShareUrl: roleId is missing')
    return ''
  }
  const { ogImage, ogTitle, inviteCode } = shared
  const query = new URLSearchParams({ roleId })
  for (const [name, value] of Object.entries({
    messages: messageIds.join(','),
    ogImage,
    ogTitle,
    inviteCode,
  }))
    if (value) query.set(name, value)
  return `${baseUrl || ownOrigin()}/pages/chat/chat?${query}`
}

/** The pages of a phone shell have no address that others could open. */
const ownOrigin = () => (device.platform === 'web' ? pageOrigin() : SITE_ORIGIN)

/** What a link of `buildShareUrl` names, as it stands there. */
export function parseShareUrl(link: string): { roleId: string; inviteCode: string } | undefined {
  const [, roleId, inviteCode] = /roleId=([^&]+).*inviteCode=([^&]+)/.exec(link) ?? []
  return roleId && inviteCode ? { roleId, inviteCode } : undefined
}

/** There is no service for short links. */
export async function generateShortLink(link: string): Promise<string> {
  console.warn('Short links are not provided')
  return link
}

export const isValidShareUrl = (link: string) => !!parseShareUrl(link)
