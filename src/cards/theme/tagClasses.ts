/** Themes name card tags as if they were elements. Each stands for the class of its component. */
const classes: Record<string, string> = {
  form: 'vx-form',
  input: 'vx-form-input',
  radio: 'vx-form-radio',
  checkbox: 'vx-form-checkbox',
  'linear-layout': 'vx-layout-linear',
  'flex-layout': 'vx-layout-flex',
  'grid-layout': 'vx-layout-grid-v3',
  ...prefixed('vx-', 'scene speaker d n quote choice'),
  ...prefixed('vx-layout-', 'choices panel stack row grid field divider view container card text'),
  ...prefixed('vx-layout-', 'paragraph heading image badge notice list list-item avatar'),
  ...prefixed('vx-layout-', 'info-row fact'),
  ...prefixed('vx-mg-', 'bar tag collapse'),
  ...prefixed('vx-battle-', 'action damage turn'),
  ...prefixed('vx-inv-', 'loot item stat desc'),
  ...prefixed('vx-trpg-', 'roll check announcement'),
  ...prefixed('vx-vn-', 'cg flag'),
}

function prefixed(prefix: string, tags: string) {
  return Object.fromEntries(tags.split(' ').map((tag) => [tag, prefix + tag]))
}

export const isBuiltInTag = (tag: string) => Object.hasOwn(classes, tag)
export const componentClass = (tag: string) => `vx-cmp-${tag}`

/** The class that a tag stands for, if it is a built-in one or one of the role's own. */
export const classOfTag = (tag: string, roleTags: readonly string[]) =>
  isBuiltInTag(tag) ? classes[tag] : roleTags.includes(tag) ? componentClass(tag) : undefined
