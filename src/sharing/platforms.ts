/*
 * Holds the outside platforms as plain data and decides which of them a language gets. An entry
 * either builds an address through `intent`, which puts link and text into the query under that
 * platform's field names, or names a `home` page for text that has to be copied. `platformsIn`
 * filters the list but keeps its order.
 */
import type { LocaleCode } from '@/i18n'
import type { icon } from '@/ui/icons/icon'
import VxIconLine from '@/ui/icons/VxIconLine'
import VxIconTelegram from '@/ui/icons/VxIconTelegram'
import {
  IconBahamut,
  IconDcard,
  IconFacebook,
  IconReddit,
  IconThreads,
  IconTiktok,
  IconWhatsapp,
  IconX,
} from './platformIcons'

/** Outside platforms, in the order in which they are offered: five to a row. */
export interface Platform {
  key: string
  name: string
  icon: ReturnType<typeof icon>
  tint: string
  /** The address that opens the platform with the link. */
  address?(link: string, text: string): string
  /** Takes no links from outside: the text is copied, and this page opens. */
  home?: string
  /** Offered in Traditional Chinese only. */
  isTaiwanese?: true
}

/**
 * Values are encoded, or an `&` in the shared link would end its field: `b=1&c=2` goes in as
 * `b%3D1%26c%3D2`. Field names go in as they are, so they must be plain.
 */
const intent = (address: string, fields: Record<string, string>) =>
  `${address}?${Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`

export const platforms: readonly Platform[] = [
  {
    key: 'twitter',
    name: 'X',
    icon: IconX,
    tint: '#3b4252',
    address: (url, text) => intent('https://x.com/intent/tweet', { url, text }),
  },
  {
    key: 'facebook',
    name: 'Facebook',
    icon: IconFacebook,
    tint: '#3f6ec9',
    // Only the link goes along; the text is dropped.
    address: (u) => intent('https://www.facebook.com/sharer/sharer.php', { u }),
  },
  {
    key: 'threads',
    name: 'Threads',
    icon: IconThreads,
    tint: '#565a66',
    // One field holds both, so the link follows the text on a line of its own, with `%0A` between
    // them in the address.
    address: (link, text) =>
      intent('https://www.threads.net/intent/post', { text: `${text}\n${link}` }),
  },
  {
    key: 'reddit',
    name: 'Reddit',
    icon: IconReddit,
    tint: '#d2562b',
    address: (url, title) => intent('https://www.reddit.com/submit', { url, title }),
  },
  {
    key: 'tiktok',
    name: 'TikTok',
    icon: IconTiktok,
    tint: '#c23a63',
    home: 'https://www.tiktok.com',
  },
  {
    key: 'whatsapp',
    name: 'WhatsApp',
    icon: IconWhatsapp,
    tint: '#2c8a55',
    address: (link, text) => intent('https://api.whatsapp.com/send', { text: `${text}\n${link}` }),
  },
  {
    key: 'telegram',
    name: 'Telegram',
    icon: VxIconTelegram,
    tint: '#2f86b8',
    address: (url, text) => intent('https://t.me/share/url', { url, text }),
  },
  {
    key: 'line',
    name: 'LINE',
    icon: VxIconLine,
    tint: '#2f9e44',
    address: (link, text) =>
      intent('https://social-plugins.line.me/lineit/share', { url: `${text}\n${link}` }),
  },
  {
    key: 'dcard',
    name: 'Dcard',
    icon: IconDcard,
    tint: '#2b7ea8',
    home: 'https://www.dcard.tw',
    isTaiwanese: true,
  },
  {
    key: 'bahamut',
    name: '巴哈姆特',
    icon: IconBahamut,
    tint: '#2a8c86',
    home: 'https://forum.gamer.com.tw',
    isTaiwanese: true,
  },
]

/**
 * All ten, two full rows, for `zh-Hant`; eight for the other languages.
 */
export const platformsIn = (language: LocaleCode) =>
  platforms.filter(({ isTaiwanese }) => !isTaiwanese || language === 'zh-Hant')
