/** How a role's card replies look, and the components that are its own. */
export interface RoleTheme {
  css: string
  tagConfig?: { xmlv3: { featureLevel: 3 | 4; components: CardComponent[] } }
}

interface CardComponent {
  tag: string
  /** The built-in component that it is a form of. */
  extends: string
  description: string
  /** By name, with what each is for. */
  attributes: Record<string, string>
  defaults: Record<string, string>
  example: string
  template: string
  css: string
}

/** How a role's HTML replies look. */
export interface HtmlTheme {
  themeId: string
  style: string
  componentLibs: { libId: string; css: string }[]
}
