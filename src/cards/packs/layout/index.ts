import XMLV3Primitive from '../../components/XMLV3Primitive.vue'
import type { ResolverTable } from '../../registry'
import LayoutChoices from './LayoutChoices.vue'
import LayoutDivider from './LayoutDivider.vue'
import LayoutField from './LayoutField.vue'
import LayoutGrid from './LayoutGrid.vue'
import LayoutPanel from './LayoutPanel.vue'
import LayoutRow from './LayoutRow.vue'
import LayoutStack from './LayoutStack.vue'
import { laterPrimitiveTags, primitiveTags } from './tags'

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
