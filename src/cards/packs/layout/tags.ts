/** Tags that the card primitive draws by itself. */
export const primitiveTags = [
  'linear-layout',
  'flex-layout',
  'grid-layout',
  'view',
  'container',
  'card',
  'text',
  'paragraph',
  'heading',
  'image',
  'button',
  'badge',
  'notice',
  'list',
  'list-item',
  'avatar',
  'info-row',
  'fact',
] as const

/** Primitives that came later. A role's own component may take their place. */
export const laterPrimitiveTags = ['sheet', 'meter', 'spacer'] as const
