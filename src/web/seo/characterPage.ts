/*
 * Looks up a character by the slug in its address and rewrites title, meta tags, canonical link
 * and structured data for it. describePage has set the general texts before, and these replace
 * them once the answer is there. An answer without an id leaves the page as it was. A malformed
 * slug, a failed request or an answer that isn't JSON rejects the promise, which the caller has to
 * catch.
 */
import { addStructuredData, breadcrumbList, changeTag, changeOrAdd, setCanonical } from './head'
import type { LocaleCode } from '@/i18n/languages'

interface Character {
  characterRoleId?: string
  roleName?: string
  roleNameEn?: string
  roleDesc?: string
  roleDescEn?: string
  roleBackground?: string
  roleAvatar?: string
}

/** Gives a character's page the character's own name, words and picture. */
export async function describeCharacter(encodedSlug: string, language: LocaleCode, origin: string) {
  // Decoded once here, since findCharacter encodes it again: '%E6' would otherwise reach the
  // server as '%25E6'.
  const slug = decodeURIComponent(encodedSlug)
  const role = await findCharacter(slug, language)
  if (!role?.characterRoleId) return

  // `||` also passes over empty strings, down to the slug as the last resort.
  const name = role.roleName || role.roleNameEn || slug
  const about = role.roleDesc || role.roleDescEn || ''
  const picture = role.roleBackground || role.roleAvatar || ''
  const description = about
    ? `Chat with ${name} on Velmora. ${about.slice(0, 120)}`
    : `Chat with ${name} - Free AI character roleplay on Velmora`
  const url = `${origin}/${language}/character/${slug}`

  document.title = `Chat with ${name} - AI Roleplay | Velmora`
  changeTag('name', 'description', description)
  changeTag('name', 'keywords', `${name}, AI chat, AI roleplay, Velmora`)
  for (const [naming, site] of [
    ['property', 'og'],
    ['name', 'twitter'],
  ] as const) {
    changeTag(naming, `${site}:title`, `Chat with ${name} | Velmora`)
    changeTag(naming, `${site}:description`, description)
    // Without a picture of the character, the one that showPreview chose stays.
    if (picture) changeTag(naming, `${site}:image`, picture)
  }
  changeOrAdd('property', 'og:url', url)
  changeOrAdd('property', 'og:type', 'profile')
  setCanonical(url)
  addStructuredData({
    '@type': 'WebPage',
    name: `Chat with ${name}`,
    description: about.slice(0, 200),
    url,
    image: picture,
    breadcrumb: breadcrumbList([
      { name: 'Velmora', item: `${origin}/` },
      { name: 'Characters', item: `${origin}/${language}/pages/square/main` },
      { name },
    ]),
  })
}

async function findCharacter(slug: string, language: LocaleCode): Promise<Character | undefined> {
  const url = `/api/ai/character/role/detailBySlug?slug=${encodeURIComponent(slug)}`
  const answer = await fetch(url, { headers: { Accept: 'application/json', language } })
  return answer.json()
}
