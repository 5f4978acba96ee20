/*
 * Turns a role's tag config into lookup tables for drawing its own components. The definitions are
 * normalized first, then narrowed to the enabled tags, and the resolvers and definitions are both
 * built from that narrowed list, so they hold the same tags.
 */
import XMLV3Primitive from '../components/XMLV3Primitive.vue'
import type { Definitions, ResolverTable } from '../registry'
import { normalizeCustomComponentDefsWithDiagnostics } from './components'
import type { TagConfig } from './roleTheme'
import XMLV3TemplateRenderer from './template/XMLV3TemplateRenderer.vue'

/** What the cards of a role need to draw its own components. */
export interface RoleComponents {
  resolvers: ResolverTable
  definitions: Definitions
  /** Tags whose instances count against the cap of a reply. */
  templateTags: ReadonlySet<string>
}

export function readRoleComponents(config: TagConfig = {}): RoleComponents {
  const { defs } = normalizeCustomComponentDefsWithDiagnostics(config)
  const enabled = config.xmlv3?.enabledComponents
  // False when no array is given, which leaves every component drawn; an empty array draws none.
  // Entries are trimmed and lower-cased, so ` Room-Card ` enables `room-card`.
  const enabledTags =
    Array.isArray(enabled) &&
    enabled.map((tag) => (typeof tag === 'string' ? tag.trim().toLowerCase() : ''))
  const drawn = defs.filter(({ tag }) => !enabledTags || enabledTags.includes(tag))
  return {
    resolvers: Object.fromEntries(
      drawn.map(({ tag, template }) => [tag, template ? XMLV3TemplateRenderer : XMLV3Primitive]),
    ),
    definitions: new Map(drawn.map((component) => [component.tag, component])),
    templateTags: new Set(defs.flatMap(({ tag, template }) => (template ? tag : []))),
  }
}
