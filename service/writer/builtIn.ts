import type { Clock } from '../chat/clock'
import { wordsIn } from '../roles/words'
import { reciting, type Script } from './recite'
import type { Task, Writer } from './writer'

/** Answers without any model, so that the app can be tried at once. */
export const builtInWriter = (clock: Clock): Writer => reciting(compose, clock)

function compose({ role, language, messages }: Task): Script {
  const said = messages.at(-1)!.chatMessage
  return { text: `*${wordsIn(language, role.roleName)}*\n\n“${said}”…` }
}
