import type { DeclarationPlain } from 'css-tree'
import generate from 'css-tree/generator'
import { foreignAddresses } from './addresses'
import { nodesIn } from './sheet'

const forbidden = ['z-index', 'pointer-events', 'behavior']

/** Why a declaration must go; an empty text when it makes no sense and nobody need hear of it. */
function refusal({ property, value }: DeclarationPlain): string | undefined {
  const name = property.toLowerCase()
  const parts = nodesIn(value)
  if (parts.some((node) => node.type === 'Function' && /^expression$/i.test(node.name)))
    return 'expression() stripped'
  if (forbidden.includes(name)) return `${name} stripped`
  if (parts.some((node) => node.type === 'Raw' && node.value.trim())) return ''
  const place = name === 'position' && generate(value).toLowerCase()
  // A variable may turn out to be either.
  if (place && /fixed|absolute|\(/.test(place)) return `position:${place} stripped`
  const foreign = foreignAddresses(value)
  return foreign.length ? `external url stripped: ${foreign.join(', ')}` : undefined
}

/** Leaves out what could cover the app, swallow taps or load something. */
export function cleanDeclarations(
  declarations: readonly DeclarationPlain[],
  warnings: string[],
): DeclarationPlain[] {
  return declarations.filter((declaration) => {
    const reason = refusal(declaration)
    if (reason) warnings.push(reason)
    return reason === undefined
  })
}
