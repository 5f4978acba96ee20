/*
 * Keeps the style elements of drawn mod templates in the page head. The elements themselves are
 * the only record: each carries its mod id, a key of mod and version, and its container class as
 * data attributes, and adding as well as removing finds them again through these.
 */
import { pageHead } from '@/platform/pageHead'
import type { TemplateResult } from './renderModTemplate'

const sheets = () => [
  ...(pageHead()?.querySelectorAll<HTMLStyleElement>('style[data-mod-template-style]') ?? []),
]

/**
 * The NUL keeps pairs apart: 'a1' with '2' and 'a' with '12' would otherwise share one key.
 */
const styleKey = (modId: string, version: string) => `${modId}\0${version}`

/** Puts the styles of a drawn template into the page, unless they are there. */
export function ensureModTemplateStyle(result: TemplateResult | undefined): boolean {
  const head = pageHead()
  if (!head || !result?.ok) return false
  const { modId, enabledVersion, containerClass, css } = result
  const key = styleKey(modId, enabledVersion)
  const ofMod = sheets().filter(({ dataset }) => dataset.modTemplateModId === modId)
  // Sheets of another version go first, so a mod has one version's styles at a time. Removed ones
  // stay in ofMod, which is why the next check asks for isConnected.
  for (const sheet of ofMod) if (sheet.dataset.modTemplateStyle !== key) sheet.remove()
  const isThere = ofMod.some(
    (sheet) => sheet.isConnected && sheet.dataset.modTemplateClass === containerClass,
  )
  // Blank CSS needs no element but still counts as success, so the drawing isn't held back.
  if (isThere || !css.trim()) return true
  const sheet = head.ownerDocument.createElement('style')
  sheet.dataset.modTemplateStyle = key
  sheet.dataset.modTemplateModId = modId
  sheet.dataset.modTemplateClass = containerClass
  sheet.textContent = css
  head.append(sheet)
  return true
}

/** Without a version, the styles of all versions of the mod. */
export function removeModTemplateStyle(modId: string, version?: string) {
  for (const sheet of sheets()) {
    const { modTemplateModId, modTemplateStyle } = sheet.dataset
    const isMeant = version === undefined || modTemplateStyle === styleKey(modId, version)
    if (modTemplateModId === modId && isMeant) sheet.remove()
  }
}

export const removeAllModTemplateStyles = () => sheets().forEach((sheet) => sheet.remove())
