import type { ComponentPublicInstance } from 'vue'
import type { CardNode } from './markup/node'

interface RenderFailure {
  error: unknown
  component: ComponentPublicInstance | null
  hook: string
  parentTag: string
  ast: readonly CardNode[]
}

/**
 * Builds name the hook by an address that ends in the number of Vue's error: 5 in the handler of an
 * element's event, 6 of a component's. A failed tap breaks no drawing.
 */
export const isEventHandler = (hook: string) => /event handler$|#runtime-[56]$/.test(hook)

export function describeFailure({ error, component, hook, parentTag, ast }: RenderFailure): string {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error))
  const { name: given, __name: ofFile } = component?.$options ?? {}
  const tags = ast.flatMap((node) => (node.type === 'tag' ? node.tag : []))
  return [
    '[theme-v3] TagRenderer error, falling back to plain text:',
    `component=${given ?? ofFile ?? '(unknown component)'}`,
    `hook=${hook || '(unknown hook)'}`,
    `parentTag=${parentTag || '(root)'}`,
    `astTags=${tags.join(',') || '(none)'}`,
    `err=${name}: ${message}\n${stack ?? '(no stack)'}`,
  ].join(' ')
}
