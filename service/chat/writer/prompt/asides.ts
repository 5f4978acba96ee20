import { endsOf } from '../../../model/endsOf'
import { wordsWithoutChoices } from '../../words'
import type { Task } from '../writer'
import { isCardWriter } from './cardWriting'
import type { Section } from './section'

const aside = (text: string): Section => ({ key: 'system', text: `(${text})`, isAside: true })

/** In tokens. Small models would go on with a longer one. */
const longestQuote = 100

/** What the next answer is to differ from. */
export function takenBackIn({ takenBack = '', role }: Task): Section[] {
  const words = endsOf(wordsWithoutChoices({ chatMessage: takenBack }), longestQuote).replace(
    /\s+/g,
    ' ',
  )
  const wish = isCardWriter(role.characterRoleId)
    ? 'Suggest something else.'
    : 'Find another one. What was right in it stays right.'
  return words ? [aside(`Your last answer was taken back: “${words}” ${wish}`)] : []
}

/** What only the writer knows. */
export const hiddenIn = ({ secret, plan }: Task): Section[] => [
  ...(secret
    ? [aside(`Only you know this, and it holds until it comes out or all begins anew:\n${secret}`)]
    : []),
  ...(plan ? [aside(`You planned this reply: ${plan}`)] : []),
]
