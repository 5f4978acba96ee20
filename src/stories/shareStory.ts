import { t, tify } from '@/i18n'
import { device } from '@/platform/device'
import { pageOrigin } from '@/platform/links'
import { SITE_ORIGIN } from '@/platform/settings'
import { shareLink } from '@/platform/share'
import { toast } from '@/ui/dialogs/toast'
import type { StoryPremise } from './premise'

/** Shares the address of one of a story's pages. */
export async function shareStory(
  page: 'detail' | 'player',
  premiseId: string,
  { title = '', description = '' }: Partial<StoryPremise> = {},
) {
  const outcome = await shareLink({
    title: tify(title) || 'Velmora Story',
    text: tify(page === 'detail' ? title : description),
    url: `${siteOf(page)}/pages/story/${page}?premiseId=${encodeURIComponent(premiseId)}`,
  })
  if (outcome === 'copied') toast.success(t('story.detail.linkCopied'))
  if (outcome === 'failed') toast(t('sp.shareFailed'))
}

/** A reader in a browser shares the site that they are on. */
const siteOf = (page: 'detail' | 'player') =>
  page === 'detail' && device.platform === 'web' ? pageOrigin() : SITE_ORIGIN
