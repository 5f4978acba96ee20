import type { CssNodePlain } from 'css-tree'
import generate from 'css-tree/generator'
import { isImageHost } from '@/api/images'

/** Functions that load what a text in them names, without any url(). */
const loading = /^(?:-webkit-)?(?:image-set|image|cross-fade|src)$/i
/** Functions whose outcome is known only when the page is drawn. */
const opaque = /^(?:var|env|attr|if|inherit|--.*)$/i

/** Every address that a value could load, and what stands where an address can't be told. */
function addressesIn(node: CssNodePlain, isLoading: boolean): string[] {
  if (node.type === 'Url' || (isLoading && node.type === 'String')) return [node.value]
  if (!('children' in node) || !node.children) return []
  let inLoading = isLoading
  if (node.type === 'Function') {
    // The parser knows url() by its plain name; one that it took for a function hid its name.
    if (/^url$/i.test(node.name) || (isLoading && opaque.test(node.name))) return [generate(node)]
    if (/^type$/i.test(node.name)) return []
    inLoading ||= loading.test(node.name)
  }
  return node.children.flatMap((child) => addressesIn(child, inLoading))
}

/** Inline data, and pictures of the app's own hosts. */
function isAllowed(address: string): boolean {
  const trimmed = address.trim()
  if (trimmed.startsWith('data:')) return true
  const [, host] = /^https:\/\/([\w.-]+)\//i.exec(trimmed) ?? []
  return !!host && isImageHost(host)
}

export const foreignAddresses = (value: CssNodePlain) =>
  addressesIn(value, false).filter((address) => !isAllowed(address))
