import { t } from '@/i18n'
import { pageAddress } from '@/platform/links'
import { settings } from '@/platform/settings'

interface SharedRole {
  roleName: string
  roleDesc?: string
  roleAvatar: string
}

/** What the head of a role's page says to search engines and previews of links. Nothing calls it yet. */
export function buildMetaTags({ roleName, roleDesc, roleAvatar }: SharedRole) {
  const title = `${roleName} - Velmora`
  const description = roleDesc || t('share.seoDescriptionFallback', { name: roleName })
  return {
    title,
    description,
    keywords: ['AI对话', roleName, '角色扮演', 'Velmora'].join(),
    ogType: 'website',
    ogTitle: title,
    ogDescription: description,
    ogImage: roleAvatar,
    ogUrl: pageAddress(),
    ogSiteName: 'Velmora',
    twitterCard: 'summary_large_image',
    twitterSite: settings.twitterSite,
    twitterTitle: title,
    twitterDescription: description,
    twitterImage: roleAvatar,
    viewport: 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no',
  }
}
