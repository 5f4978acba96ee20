import type { RoleComponent } from '../components'

/** `{name}` is filled in; `{{name}}` is a way to write braces, which both stay. */
const placeholder = /\{\{[a-z][a-z\d-]*\}\}|\{([a-z][a-z\d-]*)\}/g

export const placeholdersIn = (text: string) =>
  [...text.matchAll(placeholder)].flatMap(([, name]) => name ?? [])

/** Puts values in place of their names. They stay text and are never read as markup. */
export function substituteTemplate(text: string, values: ReadonlyMap<string, string>): string {
  return text.replace(placeholder, (whole, name?: string) => (name && values.get(name)) ?? whole)
}

/** What a template may ask for: the attributes that the component declares or has defaults for. */
export const buildSubstitutionDomain = (attributes: object, defaults: object) => [
  ...new Set(
    [...Object.keys(attributes), ...Object.keys(defaults)].filter((name) =>
      /^[a-z][a-z\d-]*$/.test(name),
    ),
  ),
]

export function resolveSubstitutionValues(
  { attributes, defaults }: Pick<RoleComponent, 'attributes' | 'defaults'>,
  given: Readonly<Record<string, string>>,
): ReadonlyMap<string, string> {
  const valueOf = (name: string) =>
    [given, defaults].find((values) => Object.hasOwn(values, name))?.[name] ?? ''
  return new Map(buildSubstitutionDomain(attributes, defaults).map((name) => [name, valueOf(name)]))
}
