import { tify } from '@/i18n'
import type { ModStateCardData } from '../cardData'
import { cleanMarkup } from './cleanMarkup'
import { confinedStyles } from './confinedStyles'
import { fillCss, fillText, hasPlaceholders } from './placeholders'

export interface TemplateRequest {
  modId: string
  enabledVersion: string
  html: string
  data: ModStateCardData
}

interface Rendered {
  modId: string
  enabledVersion: string
  /** What was taken out or changed, for whoever writes the template. */
  warnings: string[]
}

export type TemplateResult =
  | (Rendered & { ok: true; html: string; css: string; containerClass: string })
  | (Rendered & { ok: false; error: string })

/** Bytes. */
const longestTemplate = 8192
const styleBlock = /<style\b[^>]*>([\s\S]*?)<\/style\s*>/gi

/**
 * An author's template with the values of one card. Nothing in it runs, loads from elsewhere or
 * reaches out of the card.
 */
export function renderModTemplate(request: TemplateRequest): TemplateResult {
  const { modId, enabledVersion, html, data } = request
  const rendered: Rendered = { modId, enabledVersion, warnings: [] }
  const { warnings } = rendered
  try {
    const size = new TextEncoder().encode(html).length
    if (!modId || !enabledVersion || size > longestTemplate) throw new Error('invalid_template')
    if (typeof DOMParser === 'undefined') throw new Error('dom_unavailable')

    const css = [...html.matchAll(styleBlock)].map(([, block]) => block).join('\n')
    const styles = confinedStyles(fillCss(css, data), classOf(modId), hasPlaceholders(css))
    warnings.push(...styles.warnings)
    const markup = html.replace(styleBlock, '')
    return {
      ...rendered,
      ok: true,
      css: styles.css,
      containerClass: styles.containerClass,
      html: cleanMarkup(markup, (text) => tify(fillText(text, data)), warnings),
    }
  } catch (error) {
    return { ...rendered, ok: false, error: (error as Error).message || 'render_failed' }
  }
}

/** Other signs than these are written as their code. */
const classOf = (modId: string) =>
  `mod-tpl-${modId.replace(/[^\w.-]/g, (sign) => `_${sign.charCodeAt(0).toString(16)}_`)}`
