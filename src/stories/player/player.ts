/*
 * Puts together what one page needs to play a story: reactive state, the session that changes it,
 * the model choice, the draft and a few refs for the page's own panels. The session reaches
 * network, storage, clock and composer through the surroundings object, so it holds no reference
 * to the page. Components below the one that calls `providePlayer` share the same player by
 * injection.
 */
import { inject, provide, reactive, ref, watch, type InjectionKey, type Ref } from 'vue'
import { loginCheck } from '@/account'
import { http } from '@/api/http'
import { streamRequest } from '@/api/stream'
import { realClock } from '@/platform/clock'
import { readdress, type PageEntry } from '@/platform/pages'
import { storage } from '@/platform/storage'
import { useTypedUnder } from '@/ui/drafts/useTyped'
import { Following } from '@/ui/talk/following'
import { toast } from '@/ui/dialogs/toast'
import { createStoryState } from '../session/state'
import { StorySession } from '../session/StorySession'
import type { StorySurroundings } from '../session/surroundings'
import type { Entry } from '../session/timeline'
import { useStoryModel } from './useStoryModel'

export type PlayerSheet = 'character' | 'models' | 'history' | 'cast'

/** A story while it is played on one page. */
export type StoryPlayer = ReturnType<typeof createPlayer>

export function createPlayer(page: PageEntry) {
  const { premiseId = '', conversationId } = page.query
  const state = reactive(createStoryState(premiseId, conversationId))
  // A reload shows the same conversation again. An address without one opens whichever goes on.
  watch(
    () => state.conversationId,
    (shown, before) => {
      const address = `/pages/story/player?premiseId=${encodeURIComponent(premiseId)}` as const
      // Runs only when one conversation is left for another: from 'a' to 'b' the address ends in
      // `&conversationId=b`, from 'a' to '' it loses the id. The first id to arrive, from '' to
      // 'a', leaves the address alone.
      if (before) void readdress(page, shown ? `${address}&conversationId=${shown}` : address)
    },
  )
  const model = useStoryModel(premiseId)
  const draft = useTypedUnder(`storyDraft_${premiseId}`)
  // The model goes in as a getter, so each request reads the choice of that moment.
  const session = new StorySession(
    state,
    surroundingsOf(draft, () => model.selected.value),
  )
  return {
    state,
    session,
    model,
    following: new Following(),
    draft,
    sheet: ref<PlayerSheet>(),
    isMenuOpen: ref(false),
    /** What the reader has said by choosing an action. */
    chosen: undefined as Entry | undefined,
    /** Whom the character panel shows. */
    selected: ref(''),
  }
}

const surroundingsOf = (composer: Ref<string>, model: () => string): StorySurroundings => ({
  clock: realClock,
  storage,
  composer,
  nextFrame: (work) => void requestAnimationFrame(work),
  // `slice(2)` cuts the leading "0." off the random part.
  newKey: () => `story-${Date.now()}-${Math.random().toString(36).slice(2)}`,
  // `options` is spread last, so a caller can override `background`.
  get: (path, data, options) => http.get(path, { data, background: true, ...options }),
  post: (path, data, options) => http.post(path, { data, background: true, ...options }),
  stream: (path, data, { header, signal }) => streamRequest(path, data, signal, header),
  mayPlay: () => loginCheck('page'),
  model,
  tell: toast,
})

const key: InjectionKey<StoryPlayer> = Symbol('story player')

export const providePlayer = (player: StoryPlayer) => provide(key, player)

/** The player that the calling component belongs to. */
export const usePlayer = (): StoryPlayer => inject(key)!
