/*
 * Connects the game engine to the app: its client, clock, storage, dialogs, toasts and page
 * navigation. The engine reaches these only through the object built here, and answers by setting
 * the play that the page shows.
 */
import { reactive, shallowRef } from 'vue'
import { offerSignIn, useSession } from '@/account'
import { realClock } from '@/platform/clock'
import { navigateBack, navigateTo, readdress, redirectTo, usePage } from '@/platform/pages'
import { preloadPicture } from '@/platform/preloadPicture'
import { storage } from '@/platform/storage'
import { askDialog } from '@/ui/dialogs/dialog'
import { toast } from '@/ui/dialogs/toast'
import { novelClient } from '../client'
import { Game } from '../engine/Game'
import type { Play } from '../engine/Play'
import type { Start } from '../engine/Sessions'

/** A novel for a page: what is played now is in `play`. */
export function createGame(projectId: string, start: Start) {
  const page = usePage()
  const session = useSession()
  // Shallow, so that only a change of play is tracked here; the states inside become reactive
  // through "watched".
  const play = shallowRef<Play>()

  const game = new Game(projectId, start, {
    client: novelClient,
    clock: realClock,
    random: Math.random,
    storage,
    watched: (state) => reactive(state) as typeof state,
    showPlay: (shown) => (play.value = shown),
    preloadPicture,
    isSignedIn: () => session.hasLogin,
    askToSignIn: () => void offerSignIn(),
    async ask({ cancelText, ...question }) {
      // A hidden page asks nothing and gives undefined, which callers can tell from a refusal.
      if (!page.visible) return
      // Without a cancel text there is one button, and a tap beside the dialog doesn't close it.
      const answer = await askDialog({
        ...question,
        cancelText,
        showCancel: !!cancelText,
        maskClosable: !!cancelText,
      })
      return answer === 'confirmed'
    },
    toast: (text, type) => toast({ text, type }),
    openShop: () => void navigateTo('/pages/mine/vippay'),
    begun: () => void readdress(page, `/pages/galgame/player?projectId=${projectId}`),
    // When going back fails, the title page takes the player's place.
    leave: () =>
      void navigateBack().catch(() => redirectTo(`/pages/galgame/title?projectId=${projectId}`)),
  })
  return { game, play }
}
