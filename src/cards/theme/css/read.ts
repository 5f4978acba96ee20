import type { CssNodePlain, DeclarationPlain } from 'css-tree'
import convertor from 'css-tree/convertor'
import parse from 'css-tree/parser'
import { ident } from 'css-tree/utils'
import walk from 'css-tree/walker'

const plainName = (name: string) => (name.includes('\\') ? ident.encode(ident.decode(name)) : name)

/** Any name may be written in escapes: "u\72l" is "url". They are read before anything is judged. */
function readEscapes(tree: CssNodePlain) {
  walk(tree, (node) => {
    if ('name' in node && typeof node.name === 'string') node.name = plainName(node.name)
    if (node.type === 'Declaration') node.property = plainName(node.property)
  })
}

let longest = 0

/**
 * The parser keeps its notes on a text, and a bracket too many in a shorter one can send it round
 * and round in them. So no text is shorter than those before.
 */
function padded(css: string): string {
  longest = Math.max(longest, css.length)
  return css.padEnd(longest)
}

/** Deeper brackets have no use, and overflow the stack of whoever follows them. */
const deepestNesting = 500

function isNestedTooDeep(css: string): boolean {
  let depth = 0
  for (const [bracket] of css.matchAll(/[()[\]{}]/g)) {
    depth = Math.max(0, depth + ('([{'.includes(bracket) ? 1 : -1))
    if (depth > deepestNesting) return true
  }
  return false
}

function read(css: string, context: 'stylesheet' | 'declarationList'): CssNodePlain[] {
  if (isNestedTooDeep(css)) return []
  const options = { context, parseCustomProperty: true }
  const tree = convertor.toPlainObject(parse(padded(css), options))
  readEscapes(tree)
  return 'children' in tree && Array.isArray(tree.children) ? tree.children : []
}

/** The top-level rules of a style sheet. What the parser couldn't read is a `Raw` node. */
export const readSheet = (css: string) => read(css, 'stylesheet')

export const readDeclarations = (css: string) => declarationsOf(read(css, 'declarationList'))

export const declarationsOf = (nodes: readonly CssNodePlain[]) =>
  nodes.filter((node): node is DeclarationPlain => node.type === 'Declaration')
