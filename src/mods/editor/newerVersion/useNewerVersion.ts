import { shallowRef } from 'vue'
import type { Contradiction, Settlement } from '../../merging/mergeValues'
import type { ContentCopy } from '../contentCopy'
import { mergeEdits } from './mergeEdits'

interface Question {
  contradictions: Contradiction[]
  /** Without an answer for each of them nothing is merged. */
  settle: (settlements?: Settlement[]) => void
}

/** Brings edits into a version that was saved elsewhere. Its author settles what contradicts them. */
export function useNewerVersion() {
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

  return { question, unite }
}
