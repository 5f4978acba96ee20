import { reactive } from 'vue'
import { hasMembership, useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { load, RefusedError } from '@/api/load'
import { t } from '@/i18n'
import { usePage } from '@/platform/pages'
import type { RoleDetail } from '@/roles'
import { forgetTyped, useTyped } from '@/ui/drafts/useTyped'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { usePromptSuggestion } from '../drawing/usePromptSuggestion'
import { tell } from '../wizard/client'
import { orderDream, type Wish } from './order'

/** What is to be drawn for a role. `start` has the gallery follow the new task. */
export function useDreamForm(start: (taskId: string) => Promise<boolean>) {
  const session = useSession()
  /** One seed for each visit: the same words give a similar picture. */
  const seed = 1 + Math.floor(Math.random() * (2 ** 31 - 2))
  const field = `dream ${usePage().query.roleId}`
  const wish: Wish = reactive({ prompt: useTyped(field), reference: '', weight: 1, seed })

  /** Ordered, but not yet in the role's list. It isn't ordered a second time. */
  let waiting: { wish: string; taskId: string } | undefined

  const [generate, isOrdering] = useOneAtATime(async () => {
    if (!hasMembership(session.userInfo)) return tell(t('chatDream.vipOnlyTips'))
    if (!wish.prompt.trim())
      return tell(
        t(wish.reference ? 'chatDream.descriptionEmptyTips' : 'chatDream.promptEmptyTips'),
      )

    const asked = JSON.stringify(wish)
    if (waiting?.wish !== asked) {
      const refusal = await whyNot()
      if (refusal) return tell(refusal)
      const ordered = await orderDream({ ...wish })
      if ('error' in ordered) return tell(ordered.error)
      waiting = { wish: asked, taskId: ordered.taskId }
    }
    if (!(await start(waiting.taskId))) return
    waiting = undefined
    forgetTyped(field)
  })

  const suggestPrompt = usePromptSuggestion()
  const [suggest, isSuggesting] = useOneAtATime(async (role?: RoleDetail) => {
    if (!role?.roleName) return tell(t('chatDream.roleNotLoaded'))
    const { roleName, roleDetailDesc, roleDesc } = role
    const known = { roleName, roleDesc: roleDetailDesc || roleDesc }
    const text = await suggestPrompt(known, true, wish.prompt)
    if (text) wish.prompt = text
  })

  return { wish, generate, isOrdering, suggest, isSuggesting }
}

/** What speaks against a new task now. */
async function whyNot(): Promise<string | undefined> {
  try {
    await load(requestUrl.canTask)
    return undefined
  } catch (error) {
    return error instanceof RefusedError ? error.message : t('common.networkError')
  }
}
