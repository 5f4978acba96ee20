import { inject, provide, reactive, ref, watch, type InjectionKey } from 'vue'
import { useSession } from '@/account'
import { RefusedError } from '@/api/load'
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { navigateTo, redirectTo, type PageEntry } from '@/platform/pages'
import { markWorksChanged } from '@/studio'
import { takeNewer } from '@/ui/drafts/takeNewer'
import { useNewest } from '@/ui/drafts/useNewest'
import { leavePage } from '@/ui/page/leavePage'
import { toast } from '@/ui/dialogs/toast'
import { useDelayedBack } from '@/ui/page/useDelayedBack'
import { useLatest } from '@/ui/lazy/useLatest'
import { worldbookName } from '../worldbook'
import { emptyForm, publishHint } from './form'
import { loadWritten } from './loadWritten'
import { publishChanges, publishNew, type Publication } from './publishing'
import { useStoryDraft } from './useStoryDraft'

declare module '@/platform/events' {
  interface PageEvents {
    /** Its author has written it anew. */
    'story:changed': { premiseId: string }
  }
}

/** How long a notice can be read before the page goes, in milliseconds. */
const readingTime = 1200

/** A story while it is written: a new one, or one of the author's that is changed. */
export function createCreator({ query }: PageEntry) {
  const { premiseId = '' } = query
  const form = reactive(emptyForm())
  /** The story as the service has it. */
  const saved = reactive(emptyForm())
  /** Only what has loaded may be changed: the cast becomes what is sent. */
  const loading = ref<'done' | 'running' | 'failed'>(premiseId ? 'running' : 'done')
  const hasLoaded = () => loading.value === 'done'
  const draft = useStoryDraft({ premiseId, form, saved: () => saved, hasLoaded })
  const isPublishing = ref(false)
  let published = ''
  const leaveSoon = useDelayedBack(leavePage)
  const showSoon = useDelayedBack(() => redirectTo(`/pages/story/detail?premiseId=${published}`))

  const ask = useLatest()
  async function loadStory() {
    const isLatest = ask()
    loading.value = 'running'
    try {
      const { creatorId, written } = await loadWritten(premiseId)
      if (!isLatest()) return
      const { accountId } = useSession()
      if (creatorId && accountId && creatorId !== accountId) {
        toast(t('sc.notOwner'))
        return void leaveSoon(1500)
      }
      for (const one of [saved, form]) Object.assign(one, structuredClone(written))
      loading.value = 'done'
    } catch (error) {
      console.warn('A story could not be loaded for its author', error)
      if (!isLatest()) return
      toast(t(error instanceof RefusedError ? 'sc.loadFailed' : 'sc.loadFailedNetwork'))
      loading.value = 'failed'
    }
  }

  if (premiseId)
    useNewest(
      async () => (hasLoaded() ? loadWritten(premiseId) : undefined),
      ({ creatorId, written: { roles: _, ...texts } }) => {
        // Others may be told less than its author, or an older story.
        if (creatorId === useSession().accountId) takeNewer(form, saved, texts)
      },
    )

  watch(() => saved.worldbookId, nameWorldbook)
  async function nameWorldbook(worldbookId: string) {
    if (!worldbookId) return
    saved.worldbookName = await worldbookName(worldbookId)
    if (form.worldbookId === worldbookId) form.worldbookName = saved.worldbookName
  }

  /** Once there is a story, the page only waits to be left: a second tap would make a second one. */
  async function publish() {
    if (isPublishing.value || loading.value !== 'done' || publishHint(form)) return
    if (!useSession().hasLogin) return navigateTo('/pages/login/verify-login')
    isPublishing.value = true
    const arrived = draft.send()
    const publication = premiseId
      ? await publishChanges(premiseId, form, saved)
      : await publishNew(form)
    if (publication.premiseId === undefined) {
      toast({ text: publication.reason, duration: 2500 })
      isPublishing.value = false
      return
    }
    markWorksChanged()
    tell(publication)
    // A role that is lost is nowhere else.
    if (!publication.lostRoles) arrived()
    if (premiseId) {
      pageEventBus.emit('story:changed', { premiseId })
      leaveSoon(readingTime)
    } else {
      published = publication.premiseId
      showSoon(readingTime)
    }
  }

  function tell({ isPublic, lostRoles }: Extract<Publication, { premiseId: string }>) {
    if (!isPublic) toast({ text: t('sc.publishFailed'), duration: 2500 })
    else if (lostRoles)
      toast({ text: t('sc.publishPartialFail', { count: lostRoles }), duration: 3000 })
    else toast.success(t(premiseId ? 'sc.updateSuccess' : 'sc.publishSuccess'))
  }

  return { premiseId, form, draft, loading, isPublishing, loadStory, publish }
}

export type Creator = ReturnType<typeof createCreator>

const key: InjectionKey<Creator> = Symbol('story creator')

export const provideCreator = (creator: Creator) => provide(key, creator)

/** The creator that the calling component belongs to. */
export const useCreator = (): Creator => inject(key)!
