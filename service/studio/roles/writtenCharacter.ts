import { isRecord } from '../../frame/fields'
import { longest } from '../../roles/role'

const parts = ['roleName', 'roleDesc', 'roleDetailDesc', 'roleWelcome'] as const

/** The texts of a character that a model has invented. Throws when one is missing. */
export function readCharacter(answer: unknown): Record<(typeof parts)[number], string> {
  const written = characterIn(answer) ?? {}
  const [roleName, roleDesc, roleDetailDesc, roleWelcome] = parts.map((name) => {
    const text = plain(written[name])
    if (!text) throw new Error(`the model wrote no ${name}`)
    return text.slice(0, longest[name])
  }) as [string, string, string, string]
  return { roleName, roleDesc, roleDetailDesc, roleWelcome }
}

/** Some models put it into a list, or into a record of its own. */
export function characterIn(answer: unknown): Record<string, unknown> | undefined {
  if (isRecord(answer) && 'roleName' in answer) return answer
  const inner = typeof answer === 'object' && answer ? Object.values(answer) : []
  return inner.map(characterIn).find(Boolean)
}

/** What was to be one text, and came in several: a paragraph each, with what it is about. */
export function plain(value: unknown): string {
  if (Array.isArray(value)) return value.map(plain).filter(Boolean).join('\n')
  if (!isRecord(value)) return ['string', 'number'].includes(typeof value) ? `${value}`.trim() : ''
  return Object.entries(value)
    .flatMap(([name, one]) => (plain(one) ? `${name}: ${plain(one)}` : []))
    .join('\n')
}
