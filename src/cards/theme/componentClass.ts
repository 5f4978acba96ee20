import { themeClasses } from '../tags'

export const componentClass = (tag: string) => `vx-cmp-${tag}`

/** The class that a tag stands for, if it is a built-in one or one of the role's own. */
export const classOfTag = (tag: string, roleTags: readonly string[]) =>
  themeClasses.get(tag) ?? (roleTags.includes(tag) ? componentClass(tag) : undefined)
