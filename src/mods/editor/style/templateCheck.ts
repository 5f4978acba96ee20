/*
 * Checks the HTML of a card template for size, then scripts, then addresses, and answers with the
 * text key of the first fault. An address in url() has to be a data: one, or https on an image
 * host.
 */
import { isImageHost } from '@/api/images'

const mostBytes = 8192

export const utf8TemplateBytes = (text: string) => new TextEncoder().encode(text).length

const scripts = [/<\s*(?:script|iframe)\b/i, /\bon\w+\s*=/i, /javascript\s*:/i]

/** The first rule that a template breaks; empty when it may be saved and drawn. */
export function templateErrorKey(html: string) {
  if (utf8TemplateBytes(html) > mostBytes) return 'mod.author.style.errSize'
  if (scripts.some((script) => script.test(html))) return 'mod.author.style.errScript'
  if (/@import\b/i.test(html)) return 'mod.author.style.errExternalUrl'
  // The closing bracket is optional here, so that url(data:x without an end is still found, and
  // then refused for its empty end.
  const addresses = [...html.matchAll(/\burl\s*\(([^)]*)(\)?)/gi)]
  const areOwn = addresses.every(([, address = '', end]) => end && isOwnResource(address))
  return areOwn ? '' : 'mod.author.style.errExternalUrl'
}

function isOwnResource(written: string): boolean {
  const text = written.trim()
  const quoted = /^(["'])([^]*)\1$/.exec(text)
  const address = (quoted?.[2] ?? text).trim()
  if (/^data:/i.test(address)) return true
  const host = /^https:\/\/([^/]*)\//i.exec(address)?.[1]
  return !!host && isImageHost(host)
}
