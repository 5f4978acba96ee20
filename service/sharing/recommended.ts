/*
 * Suggests roles to share with friends, in groups with an icon and a translated name. The offered
 * roles are filtered and ranked for each group, and that choice is remembered under the list of
 * roles. Only then are names and cards made for the reader, since these differ by language while
 * the choice does not.
 */
import type { RoleCategory } from '@/sharing/campaigns/client'
import { offeredRoles } from '../authors/hidden'
import { highest } from '../frame/sorting'
import { endpoint } from '../frame/endpoint'
import type { Text } from '../frame/language'
import type { ListedRole } from '../roles/listedRole'
import { listedCard } from '../roles/roleCard'
import { remembered } from '../store/memory'

/**
 * At most this many roles in each group.
 */
const size = 6

interface Group {
  icon: string
  name: Text
  /**
   * Without it, the group takes every role that is left to choose from.
   */
  belongs?: (role: ListedRole) => boolean
  rank: (role: ListedRole) => number
}

const groups: Group[] = [
  {
    icon: '🔥',
    name: { en: 'Popular', 'zh-Hans': '热门', 'zh-Hant': '熱門', ja: '人気', ko: '인기' },
    // Roles nobody has talked to stay out, even if the group then has fewer than six or vanishes.
    belongs: (role) => role.talkNum > 0,
    rank: (role) => role.talkNum,
  },
  {
    icon: '🎮',
    name: {
      en: 'Games to play together',
      'zh-Hans': '一起玩的游戏',
      'zh-Hant': '一起玩的遊戲',
      ja: 'いっしょに遊ぶ',
      ko: '같이 하는 게임',
    },
    belongs: (role) => role.tags.includes('interactive_sim'),
    rank: (role) => role.followNum,
  },
  {
    icon: '💬',
    name: {
      en: 'Good to talk to',
      'zh-Hans': '聊得来',
      'zh-Hant': '聊得來',
      ja: '話し相手に',
      ko: '말이 잘 통하는',
    },
    // One of the two tags is enough. A role can be in several groups, as nothing removes it from
    // the others.
    belongs: (role) => role.tags.some((tag) => ['tool_utility', 'family_drama'].includes(tag)),
    rank: (role) => role.talkNum,
  },
  {
    icon: '✨',
    name: { en: 'New', 'zh-Hans': '最新', 'zh-Hant': '最新', ja: '新着', ko: '신규' },
    rank: (role) => role.publishedAt,
  },
]

function choose(roles: readonly ListedRole[]) {
  // Roles that belong to a project are left out of all groups.
  const chats = roles.filter(({ projectId }) => !projectId)
  return groups
    .map(({ icon, name, belongs = () => true, rank }) => ({
      icon,
      name,
      chosen: highest(chats.filter(belongs), rank, size),
    }))
    .filter(({ chosen }) => chosen.length)
}

/** Roles that make friends come. */
export const recommendedRoles = endpoint('GET', '/ai/campaign/recommendedRoles', {}, (reader) => {
  const roles = offeredRoles(reader)
  const found = remembered(roles, 'for friends', () => choose(roles))
  const categories = found.map(({ icon, name, chosen }): RoleCategory => ({
    icon,
    name: name[reader.language],
    roles: chosen.map((role) => {
      const { characterRoleId: id, roleEntry, ...card } = listedCard(role, reader)
      // Names the fields that go out, so that whatever else a card holds stays behind.
      const { roleName, roleDesc, roleAvatar, talkNum } = card
      return { id, roleEntry, roleName, roleDesc, roleAvatar, talkNum }
    }),
  }))
  return { categories }
})
