import { isRecord } from '../../frame/fields'
import { longest } from './write'

const parts = ['roleName', 'roleDesc', 'roleDetailDesc', 'roleWelcome'] as const

/** The texts of a character that a model has invented. Throws when one is missing. */
export function readCharacter(answer: unknown): Record<(typeof parts)[number], string> {
  const written = isRecord(answer) ? answer : {}
  const [roleName, roleDesc, roleDetailDesc, roleWelcome] = parts.map((name) => {
    const text = written[name]
    if (typeof text !== 'string' || !text.trim()) throw new Error(`the model wrote no ${name}`)
    return text.slice(0, longest[name])
  }) as [string, string, string, string]
  return { roleName, roleDesc, roleDetailDesc, roleWelcome }
}
