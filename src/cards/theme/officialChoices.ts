/*
 * Checks the style and components that a role asks for against the official lists and keeps only
 * those that match. Both readers take untyped input and return the cleaned value. What they drop
 * is reported through one shared callback that fills a single list of diagnostics, style first,
 * then components.
 */
import type { ThemeDiagnostic } from './components'
import { warning } from './findings'
import { officialComponents } from './officialComponents'
import { officialStyles } from './officialStyles'
import type { TagConfig } from './roleTheme'

// What a role may choose of the official styles and components. Nothing calls it yet.

const mostComponents = 24

interface OfficialChoices {
  styleId?: string
  /**
   * Undefined when the role gave no list or something other than an array; an empty array when it
   * gave a list of which nothing was kept.
   */
  officialComponents?: string[]
  diagnostics: ThemeDiagnostic[]
}

/** The official style and components that a theme asks for, as far as they exist. */
export function normalizeStyleAndOfficialComponents(config: TagConfig = {}): OfficialChoices {
  const { styleId, officialComponents: wanted } = config.xmlv3 ?? {}
  const diagnostics: ThemeDiagnostic[] = []
  const report = (code: string, detail: string, tag = '') =>
    diagnostics.push({ ...warning(code, detail), tag })
  return {
    styleId: readStyle(styleId, report),
    officialComponents: readComponents(wanted, report),
    diagnostics,
  }
}

type Report = (code: string, detail: string, tag?: string) => void

function readStyle(value: unknown, report: Report): string | undefined {
  if (value === undefined) return undefined
  if (typeof value !== 'string') {
    report('style_invalid_type', '樣式風格 styleId 必須是字串，已忽略此設定')
    return undefined
  }
  // Trimmed but not lower-cased, unlike component ids, so `Style-Clean-Mono` is unknown. A blank
  // id gives undefined without a warning.
  const id = value.trim()
  const isKnown = officialStyles.some((style) => style.id === id)
  if (id && !isKnown)
    report('style_unknown_dropped', `樣式風格「${id}」不存在，已忽略（將以原本的微調樣式呈現）`)
  return isKnown ? id : undefined
}

function readComponents(value: unknown, report: Report): string[] | undefined {
  if (value === undefined) return undefined
  if (!Array.isArray(value)) {
    report('official_components_invalid_type', '官方組件清單格式無效，已改用角色原本的組件設定')
    return undefined
  }
  const accepted = new Set<string>()
  // The limit goes by position in the written list, not by how many were accepted: after 24
  // unknown names, a valid 25th is still dropped. Its test comes first, so a late entry gets this
  // warning even if it is also a duplicate or no string.
  value.forEach((entry: unknown, index) => {
    const position = index + 1
    const id = typeof entry === 'string' ? entry.trim().toLowerCase() : undefined
    if (position > mostComponents)
      report(
        'official_components_limit_exceeded',
        `官方組件最多 ${mostComponents} 個，第 ${position} 個已被忽略`,
      )
    else if (id === undefined)
      report(
        'official_component_unknown_dropped',
        `官方組件清單第 ${position} 項不是有效的組件名稱，已忽略`,
      )
    else if (accepted.has(id))
      report('official_component_duplicate_dropped', `官方組件「${id}」重複，僅保留第一個`, id)
    else if (officialComponents.some((component) => component.id === id)) accepted.add(id)
    else report('official_component_unknown_dropped', `官方組件「${id}」不存在，已忽略`, id)
  })
  // A set keeps insertion order, so ids come back in the order in which the role first named them.
  return [...accepted]
}
