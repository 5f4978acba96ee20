/** A role's look as its author wrote it and the service answers it. Nothing in it is certain. */
export interface RoleTheme {
  css?: string
  tagConfig?: TagConfig
}

export interface TagConfig {
  xmlv3?: {
    /** The role's own card components. */
    components?: unknown
    enabledComponents?: unknown
    featureLevel?: unknown
    styleId?: unknown
    officialComponents?: unknown
  }
}

type Field =
  'tag' | 'extends' | 'description' | 'attributes' | 'defaults' | 'example' | 'template' | 'css'
export type ComponentDeclaration = Partial<Record<Field, unknown>>

export const componentsOf = (tagConfig: TagConfig = {}): ComponentDeclaration[] => {
  const components = tagConfig.xmlv3?.components
  return Array.isArray(components) ? components.map((component) => component ?? {}) : []
}

export const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

/** Lower-case words joined by single hyphens. */
export const isTagName = (name: string) => /^[a-z][a-z\d]*(?:-[a-z\d]+)*$/.test(name)

/** The class on every reply of the role, below which its theme applies. */
export const getThemeContainerClass = (scopeId: string) => `vx-theme-scope-${scopeId}`
