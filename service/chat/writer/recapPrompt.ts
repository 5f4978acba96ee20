import type { Prompt } from './prompt'
import { namesIn } from './names'
import { rememberedWith } from './mods'
import { recapIn } from './talk'
import type { Task } from './writer'

/** Whoever sums up a story plays nobody in it. */
export function recapPrompt(task: Task): Prompt {
  const { messages, settings } = task
  const { name, user } = namesIn(task)
  const before = recapIn(task)
  const request = [
    `Sum up all that has happened${before ? ', from the very beginning' : ''}, for whoever writes on without these messages: who is where, what was done, found and promised. Plain sentences, in the language of the story, without a greeting.`,
    settings?.compactExtraInstruction?.trim(),
  ]
  return {
    told: [
      {
        key: 'system',
        text: `You keep the record of a role-play between ${user} and ${name}, and take no part in it.`,
      },
      ...(before ? [{ key: 'summary', text: before } as const] : []),
    ],
    said: [
      ...messages
        .filter(({ isSummary }) => !isSummary)
        .map(({ chatRole, chatMessage }) => ({
          key: 'history' as const,
          role: chatRole === 'AI' ? ('assistant' as const) : ('user' as const),
          text: rememberedWith([], chatMessage),
        })),
      { key: 'currentInput', role: 'user', text: request.filter(Boolean).join('\n') },
    ],
  }
}
