/*
 * Two overlapping sheets; the rear one is left open where the front covers it.
 */
import { icon } from './icon'

export default icon(
  '<rect x="9" y="9" width="12" height="12" rx="2.8"/><path d="M5.8 15A2.8 2.8 0 0 1 3 12.2V5.8A2.8 2.8 0 0 1 5.8 3h6.4A2.8 2.8 0 0 1 15 5.8"/>',
  { size: 24 },
)
