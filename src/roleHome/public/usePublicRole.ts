import { computed, ref } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import type { TextKey } from '@/i18n'

/** What everybody on the web may know of a role. */
interface PublicRole {
  characterRoleId?: string
  cardType?: string
  projectId?: string
  roleName?: string
  isR18?: boolean | number
  roleBackground?: string
  roleAvatar?: string
  /** Its author. */
  userName?: string
  talkNum?: number
  followNum?: number
  /** JSON: a list of texts, or of records with a text. */
  roleTag?: string
  roleDesc?: string
  roleWelcome?: string
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/role/detailBySlug': PublicRole
  }
}

const shownTags = 5

/** A role that is addressed by the name that the public site gives it. */
export function usePublicRole(slug = '') {
  const role = ref<PublicRole>()
  const fault = ref<TextKey>()

  async function load() {
    role.value = fault.value = undefined
    if (!slug) return void (fault.value = 'character.notFound')
    const answer = await http
      // These pages are kept in English for all.
      .get(requestUrl.getRoleDetailBySlug, {
        data: { slug },
        header: { language: 'en' },
        background: true,
      })
      .catch(() => undefined)
    if (!answer) return void (fault.value = 'character.loadFailed')
    if (answer.statusCode === 200 && answer.data?.characterRoleId) role.value = answer.data
    else fault.value = 'character.notFound'
  }

  const tags = computed(() => tagsIn(role.value?.roleTag).slice(0, shownTags))

  return { role, fault, tags, load }
}

export function tagsIn(json = ''): string[] {
  try {
    const tags: unknown = JSON.parse(json || '[]')
    if (!Array.isArray(tags)) return []
    return tags.map((tag) => (typeof tag === 'string' ? tag : tag?.text)).filter(Boolean)
  } catch (error) {
    console.warn('The tags of a role could not be read:', error)
    return []
  }
}
