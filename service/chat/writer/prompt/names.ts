import { wordsIn } from '../../../frame/words'
import type { Task } from '../writer'

/** What a model is told to call the role and whom it talks with. */
export const namesIn = ({ role, language, userName }: Task) => ({
  name: wordsIn(language, role.roleName),
  user: userName || 'the user',
})

/** The user, for a model that sums up a talk: they may have given another name there. */
export const userIn = ({ userName }: Task) =>
  `the user${userName && ` (${userName}, unless they give another name)`}`
