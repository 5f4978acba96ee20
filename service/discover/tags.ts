/*
 * Answers three endpoints with the list of role tags, which is built anew for each call from the
 * public roles and the tag names in the caller's language.
 */
import { endpoint, type Call } from '../frame/endpoint'
import { publicRoles } from '../roles/publicRoles'
import { rolesByTag } from '../roles/groups'
import { tagNames } from '../roles/tags'

function tagsOf(call: Call) {
  const byTag = rolesByTag(publicRoles(call))
  // Going through the names, not the groups, keeps a tag that no public role has, with a count of
  // 0.
  return Object.entries(tagNames).map(([tagValue, names]) => ({
    tagName: names[call.language],
    tagValue,
    roleCount: byTag.get(tagValue)?.length ?? 0,
  }))
}

/**
 * The last endpoint numbers the tags by their position, so a tag inserted among the names shifts
 * the ids after it.
 */
export const tagEndpoints = [
  endpoint('GET', '/ai/character/recommend/tags/v2', {}, (call) => ({
    code: 0,
    tags: tagsOf(call).map((tag) => ({ ...tag, isExclusive: false })),
  })),

  endpoint('GET', '/ai/character/recommend/tags', {}, (call) => ({ tags: tagsOf(call) })),

  endpoint('GET', '/ai/character/role/type', {}, (call) => ({
    roleTag: tagsOf(call).map(({ tagName, tagValue }, index) => ({
      id: index + 1,
      typeName: tagName,
      typeTag: tagValue,
      createTime: '2026-01-01T00:00:00Z',
      lastUpdateTime: '2026-01-01T00:00:00Z',
    })),
  })),
]
