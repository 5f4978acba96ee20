interface CardTag {
  /** The class that the tag stands for in the styles of a role's theme. */
  themeClass?: string
  /** Drawn by the card primitive, which the components of a role are built on. */
  isPrimitive?: true
  /** A role's own component may take the place of this one. */
  isReplaceable?: true
}

/** Every tag that makes a reply a card. What draws it stands in the pack of the tag. */
export const cardTags = {
  speaker: { themeClass: 'vx-speaker' },
  d: { themeClass: 'vx-d' },
  n: { themeClass: 'vx-n' },
  quote: { themeClass: 'vx-quote' },
  scene: { themeClass: 'vx-scene' },
  choice: { themeClass: 'vx-choice' },
  form: { themeClass: 'vx-form' },
  input: { themeClass: 'vx-form-input' },
  radio: { themeClass: 'vx-form-radio' },
  checkbox: { themeClass: 'vx-form-checkbox' },
  state: {},

  choices: { themeClass: 'vx-layout-choices' },
  panel: { themeClass: 'vx-layout-panel' },
  stack: { themeClass: 'vx-layout-stack' },
  row: { themeClass: 'vx-layout-row' },
  grid: { themeClass: 'vx-layout-grid' },
  field: { themeClass: 'vx-layout-field' },
  divider: { themeClass: 'vx-layout-divider' },

  'linear-layout': { themeClass: 'vx-layout-linear', isPrimitive: true },
  'flex-layout': { themeClass: 'vx-layout-flex', isPrimitive: true },
  'grid-layout': { themeClass: 'vx-layout-grid-v3', isPrimitive: true },
  view: { themeClass: 'vx-layout-view', isPrimitive: true },
  container: { themeClass: 'vx-layout-container', isPrimitive: true },
  card: { themeClass: 'vx-layout-card', isPrimitive: true },
  text: { themeClass: 'vx-layout-text', isPrimitive: true },
  paragraph: { themeClass: 'vx-layout-paragraph', isPrimitive: true },
  heading: { themeClass: 'vx-layout-heading', isPrimitive: true },
  image: { themeClass: 'vx-layout-image', isPrimitive: true },
  button: { isPrimitive: true },
  badge: { themeClass: 'vx-layout-badge', isPrimitive: true },
  notice: { themeClass: 'vx-layout-notice', isPrimitive: true },
  list: { themeClass: 'vx-layout-list', isPrimitive: true },
  'list-item': { themeClass: 'vx-layout-list-item', isPrimitive: true },
  avatar: { themeClass: 'vx-layout-avatar', isPrimitive: true },
  'info-row': { themeClass: 'vx-layout-info-row', isPrimitive: true },
  fact: { themeClass: 'vx-layout-fact', isPrimitive: true },

  action: { themeClass: 'vx-battle-action' },
  damage: { themeClass: 'vx-battle-damage' },
  turn: { themeClass: 'vx-battle-turn' },

  loot: { themeClass: 'vx-inv-loot' },
  item: { themeClass: 'vx-inv-item' },
  stat: { themeClass: 'vx-inv-stat' },
  desc: { themeClass: 'vx-inv-desc' },

  tag: { themeClass: 'vx-mg-tag' },
  bar: { themeClass: 'vx-mg-bar', isReplaceable: true },
  collapse: { themeClass: 'vx-mg-collapse', isReplaceable: true },
  'result-card': { isReplaceable: true },
  'share-text': { isReplaceable: true },

  roll: { themeClass: 'vx-trpg-roll' },
  check: { themeClass: 'vx-trpg-check' },
  announcement: { themeClass: 'vx-trpg-announcement' },

  cg: { themeClass: 'vx-vn-cg' },
  flag: { themeClass: 'vx-vn-flag' },
} satisfies Record<string, CardTag>

const allTags: [tag: string, CardTag][] = Object.entries(cardTags)

export const primitiveTags = allTags.flatMap(([tag, { isPrimitive }]) => (isPrimitive ? tag : []))

/** Names that a component of a role can't have. */
export const reservedTags = new Set([
  ...allTags.flatMap(([tag, { isReplaceable }]) => (isReplaceable ? [] : tag)),
  ...['textarea', 'option', 'slot'],
])

/** Themes name card tags as if they were elements. */
export const themeClasses: ReadonlyMap<string, string> = new Map(
  allTags.flatMap(([tag, { themeClass }]) => (themeClass ? [[tag, themeClass] as const] : [])),
)
