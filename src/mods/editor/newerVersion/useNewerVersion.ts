import { shallowRef } from 'vue'
import { t } from '@/i18n'
import { toast } from '@/ui/dialogs/toast'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { getAuthorMarketplaceSettings, getModDetail } from '../../client/authorMods'
import type { Contradiction, Settlement } from '../../merging/mergeValues'
import type { Content } from '../content'
import { storedContent, type ContentCopy } from '../contentCopy'
import { readSettings } from '../market/settings'
import { describeOpenMod, type OpenMod } from '../openMod'
import { mergeEdits } from './mergeEdits'

interface Question {
  contradictions: Contradiction[]
  /** Without an answer for each of them nothing is merged. */
  settle: (settlements?: Settlement[]) => void
}

/** Brings edits into a version that was saved elsewhere. Their author settles what contradicts it. */
export function useNewerVersion(mod: OpenMod, content: Content, onUnited: () => void) {
  const question = shallowRef<Question>()

  const ask = (contradictions: Contradiction[]) =>
    new Promise<Settlement[] | undefined>((answer) => {
      question.value = {
        contradictions,
        settle(settlements) {
          question.value = undefined
          answer(settlements)
        },
      }
    })

  /** Undefined when the author has put it off. */
  async function unite(latest: ContentCopy, edits: ContentCopy): Promise<ContentCopy | undefined> {
    const met: Contradiction[] = []
    const merged = mergeEdits(latest, edits, (one) => {
      met.push(one)
      return { choice: 'mine' }
    })
    if (!met.length) return merged
    const settlements = await ask(met)
    return settlements && mergeEdits(latest, edits, () => settlements.shift()!)
  }

  /** Goes on from the newer version, with all that is in the editor. */
  const [catchUp, isCatchingUp] = useOneAtATime(async () => {
    try {
      const sent = await getModDetail(mod.modId)
      const prices = await getAuthorMarketplaceSettings(mod.modId)
      const settings = readSettings(prices, !!sent.implementationPublic || mod.hasOpenLineage)
      const united = await unite(storedContent(sent, settings), content.copy())
      if (!united) return
      describeOpenMod(mod, sent)
      content.putBack(united)
      onUnited()
    } catch (error) {
      console.warn('The newer version of a mod could not be loaded:', error)
      toast(t('mod.author.detailFailed'))
    }
  })

  return { question, unite, catchUp, isCatchingUp }
}
