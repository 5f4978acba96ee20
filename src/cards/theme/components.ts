/*
 * Reads the components that a theme declares into checked definitions and a list of findings for
 * the author. Each declaration goes through the limit and the tag check; a bad tag drops the
 * component, while a bad base or default only costs that part. `readComponent` and `readDefaults`
 * add to the findings of their declaration, which are labelled with its tag at the end.
 */
import type { RoleTagDefinition } from '../registry'
import { reservedTags } from '../tags'
import { componentBase } from './componentBase'
import { error, warning, type Finding } from './findings'
import { refusedAttribute } from './refusedAttribute'
import {
  componentsOf,
  isTagName,
  textOf,
  type ComponentDeclaration,
  type TagConfig,
} from './roleTheme'
import { compileTemplateForDef } from './template/compileTemplate'
import type { TemplateElement } from './template/templateTree'

/** A component that the role's theme defines, checked. */
export interface RoleComponent extends RoleTagDefinition {
  defaults: Readonly<Record<string, string>>
  /** By name, the attributes that replies may set. */
  attributes: object
  /** What it is built from. Without it, it is the primitive that it extends in another dress. */
  template?: TemplateElement
}

/**
 * The tag is in lower case, except for a component beyond the limit, which keeps its tag as
 * written.
 */
export type ThemeDiagnostic = Finding & { tag: string }

const mostComponents = 24
const mostDefaults = 32

/**
 * Arrays pass as well, so `readDefaults` rules them out itself.
 */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

/** The role's components in their order, without those that can't be one. */
export function normalizeCustomComponentDefsWithDiagnostics(config?: TagConfig) {
  const defs: RoleComponent[] = []
  const diagnostics: ThemeDiagnostic[] = []
  componentsOf(config).forEach((declaration, index) => {
    const written = textOf(declaration.tag).trim()
    // Counts accepted components, so refused ones use up no place. Past the limit nothing else is
    // checked, and each further declaration gets this one finding.
    if (defs.length === mostComponents) {
      diagnostics.push({ ...tooMany(written, index + 1), tag: written })
      return
    }
    const tag = written.toLowerCase()
    // The tag is checked as written, not in lower case: `Seal` is refused instead of being taken
    // for `seal`.
    const problem = tagProblem(written, defs)
    const findings = problem ? [problem] : []
    if (!problem) defs.push(readComponent(tag, declaration, config, findings))
    // Has to follow `readComponent`, which fills the same array.
    diagnostics.push(...findings.map((finding) => ({ ...finding, tag })))
  })
  return { defs, diagnostics }
}

const tooMany = (tag: string, position: number) =>
  error(
    'component_limit_exceeded',
    `自訂組件數量超過上限：最多 ${mostComponents} 個，第 ${position} 個組件「${tag}」已被忽略`,
  )

function tagProblem(tag: string, defs: readonly RoleComponent[]): Finding | undefined {
  if (!isTagName(tag))
    return error(
      'invalid_tag_name',
      `標籤名稱「${tag}」無效：必須是小寫 kebab-case（例如 status-card）`,
    )
  if (reservedTags.has(tag))
    return error('reserved_tag', `「${tag}」是系統保留標籤，不能用作自訂組件名稱`)
  // `defs` holds only what was accepted before, so a refused component doesn't block its tag for a
  // later one.
  return defs.some((other) => other.tag === tag)
    ? error('duplicate_tag', `「${tag}」重複定義，僅第一個定義生效`)
    : undefined
}

function readComponent(
  tag: string,
  declaration: ComponentDeclaration,
  config: TagConfig | undefined,
  findings: Finding[],
): RoleComponent {
  // Unlike the tag, the base may be written in any case. An absent one becomes an empty name and
  // gets the fallback without a warning.
  const declaredBase = textOf(declaration.extends).trim().toLowerCase()
  const { base, isRefused } = componentBase(declaredBase, config?.xmlv3?.featureLevel)
  if (isRefused)
    findings.push(
      warning(
        'invalid_extends_fallback_view',
        `extends「${declaredBase}」不在允許清單，已回退為 ${base}（組件仍會註冊）`,
      ),
    )
  const attributes = isRecord(declaration.attributes) ? declaration.attributes : {}
  // Read before the template is compiled, so the compiler sees only accepted defaults.
  const defaults = readDefaults(declaration.defaults, findings)
  const compiled = compileTemplateForDef({
    template: declaration.template,
    attributes,
    defaults,
    base,
    example: textOf(declaration.example),
  })
  findings.push(...(compiled?.findings ?? []))
  // `custom` marks the definition, and `template` stays undefined when nothing was compiled.
  return { tag, extends: base, custom: true, attributes, defaults, template: compiled?.root }
}

function readDefaults(declared: unknown, findings: Finding[]): Record<string, string> {
  // Names are trimmed before they are stored, so of two that differ only in outer spaces the later
  // value stays.
  const accepted = new Map<string, string>()
  if (!isRecord(declared) || Array.isArray(declared)) return {}
  for (const [written, value] of Object.entries(declared)) {
    const name = written.trim()
    const isText = ['string', 'number', 'boolean'].includes(typeof value)
    const text = isText ? String(value).trim() : ''
    // The first reason found is the one reported: the limit, then the name or text, then the type.
    // A value that is no text is passed as `?`, so that its name is still checked and the type is
    // named only if the name is fine.
    const reason =
      accepted.size === mostDefaults
        ? `超過 ${mostDefaults} 個 defaults 上限`
        : refusedAttribute(name, isText ? text : '?') ||
          (isText ? undefined : '值必須是字串、數字或布林')
    if (!reason) accepted.set(name, text)
    else
      findings.push(warning('default_attr_dropped', `defaults 屬性「${name}」已被丟棄：${reason}`))
  }
  // Builds own properties from the map, so even a name like `__proto__` couldn't change the
  // prototype of the result.
  return Object.fromEntries(accepted)
}
