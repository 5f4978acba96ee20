// The parts of css-tree that read and write. Its main entry brings a dictionary of all of CSS.

declare module 'css-tree/parser' {
  import type { CssNode, ParseOptions } from 'css-tree'
  export default function parse(css: string, options?: ParseOptions): CssNode
}

declare module 'css-tree/convertor' {
  import type { CssNode, CssNodePlain } from 'css-tree'
  const convertor: { toPlainObject(node: CssNode): CssNodePlain }
  export default convertor
}

declare module 'css-tree/generator' {
  import type { CssNodePlain } from 'css-tree'
  export default function generate(node: CssNodePlain): string
}

declare module 'css-tree/walker' {
  import type { CssNodePlain } from 'css-tree'
  const walk: {
    (node: CssNodePlain, visit: (node: CssNodePlain) => symbol | void): void
    /** Returned by a visit, it passes over what the node holds. */
    skip: symbol
  }
  export default walk
}

declare module 'css-tree/utils' {
  export const ident: { encode(name: string): string; decode(name: string): string }
}
