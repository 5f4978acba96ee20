/*
 * Turns the form for a new template into what the service stores. The form holds exchanges as
 * pairs, and `turnsOf` flattens them into the list of turns that both the check and the request
 * work on. `createTemplate` checks nothing itself, so `faultOf` has to be asked first.
 */
import { createOnce } from '@/api/createOnce'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { outcomeOf } from '@/api/post'
import type { TextKey } from '@/i18n'
import { loadTemplates, type Turns } from './template'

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
  // Comes before the title, so a form that lacks both a turn and a title is told about the turn.
  if (turns.some(({ content }) => !content.trim())) return 'chat.chat_example_placeholder'
  if (!template.title) return 'message.template_title_required'
  if (!template.description) return 'message.template_desc_required'
  // Both sides of all pairs count together: two pairs of 750 make 1500 and pass, one character
  // more is too much.
  const length = turns.reduce((sum, { content }) => sum + content.length, 0)
  return length > mostCharacters ? 'chat.template_limit' : undefined
}

/** Keeps it for later, and has it reviewed before others see it. */
export const createTemplate = createOnce(
  (template: NewTemplate) => {
    const { title, description, isPublic } = template
    // Sent as one JSON string, which `readTurns` parses again when templates are loaded.
    const content = JSON.stringify(turnsOf(template))
    const data = { title, description, content, state: isPublic ? 'waitReview' : 'private' }
    return outcomeOf<object>(
      http.post(requestUrl.talkexCreate, { data, background: true, showLoading: true }),
    )
  },
  async ({ title }) => {
    // Looks only at the first page of the user's own list, for exactly the same title.
    const { rows } = await loadTemplates('own', 1)
    return rows.filter((template) => template.title === title).map(({ id }) => ({ id }))
  },
)
