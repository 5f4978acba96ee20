/*
 * Joins the layout components and the primitive tags in one table. The primitives share a single
 * component, so each listed name becomes a key that points to it.
 */
import XMLV3Primitive from '../../components/XMLV3Primitive.vue'
import type { ResolverTable } from '../../registry'
import { primitiveTags } from '../../tags'
import LayoutChoices from './LayoutChoices.vue'
import LayoutDivider from './LayoutDivider.vue'
import LayoutField from './LayoutField.vue'
import LayoutGrid from './LayoutGrid.vue'
import LayoutPanel from './LayoutPanel.vue'
import LayoutRow from './LayoutRow.vue'
import LayoutStack from './LayoutStack.vue'

/** Primitives that came later. A role's own component may take their place. */
const laterPrimitiveTags = ['sheet', 'meter', 'spacer']

/**
 * The spread stands last, so a listed primitive name would replace an entry of the same key above
 * it.
 */
export const layoutResolvers: ResolverTable = {
  panel: LayoutPanel,
  stack: LayoutStack,
  row: LayoutRow,
  grid: LayoutGrid,
  field: LayoutField,
  choices: LayoutChoices,
  divider: LayoutDivider,
  ...Object.fromEntries(
    [...laterPrimitiveTags, ...primitiveTags].map((tag) => [tag, XMLV3Primitive]),
  ),
}
