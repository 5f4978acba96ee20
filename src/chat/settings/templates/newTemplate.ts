import type { TextKey } from '@/i18n'
import type { Turns } from './template'

export interface NewTemplate {
  title: string
  description: string
  isPublic: boolean
  pairs: { user: string; ai: string }[]
}

export const emptyPair = () => ({ user: '', ai: '' })

export const emptyTemplate = (): NewTemplate => ({
  title: '',
  description: '',
  isPublic: true,
  pairs: [emptyPair()],
})

export const mostPairs = 5
const mostCharacters = 1500

export const turnsOf = ({ pairs }: NewTemplate): Turns =>
  pairs.flatMap(({ user, ai }) => [
    { roleType: 'user' as const, content: user },
    { roleType: 'ai' as const, content: ai },
  ])

/** The first thing that is missing or too much. */
export function faultOf(template: NewTemplate): TextKey | undefined {
  const turns = turnsOf(template)
  if (turns.some(({ content }) => !content.trim())) return 'chat.chat_example_placeholder'
  if (!template.title) return 'message.template_title_required'
  if (!template.description) return 'message.template_desc_required'
  const length = turns.reduce((sum, { content }) => sum + content.length, 0)
  return length > mostCharacters ? 'chat.template_limit' : undefined
}
