import { hollowKeep } from '@/cards/theme/samples/hollowKeep'
import { roles, type Role } from '../roles/role'
import type { HtmlTheme } from '../roles/theme'
import type { Store } from '../store/store'

const pixelCounter: HtmlTheme = {
  themeId: 'theme-pixel-counter',
  style: `section {
  --hc-primary: #e0559b;
  --hc-button: linear-gradient(100deg, #6b3fa0, #c23f85);
  --hc-bar-fill: linear-gradient(90deg, #6b3fa0, #e0559b);
  --hc-success: #3fc99a;
  padding: 14px;
  border: 1px dashed rgba(255, 255, 255, 0.28);
  border-radius: 14px;
  color: #f6efff;
  background: linear-gradient(160deg, #2a1a4a, #3d2250 60%, #4a2350);
}
section h3 { margin: 0 0 6px; font: 700 15px monospace; color: #6af0c0; }
section p { margin: 0 0 10px; line-height: 1.55; }`,
  componentLibs: [],
}

/** Some of the seeded roles reply with more than rich text. */
export const replyForms: Record<string, Partial<Role>> = {
  'mara-detective': { multiPass: true },
  'pixel-barista': { replyForm: 'html', htmlTheme: pixelCounter },
  'dungeon-master': { replyForm: 'card', theme: hollowKeep },
}

/** The look of her slips once hung on a class that no model writes. */
export function dressSlips(store: Store) {
  const { themeId } = pixelCounter
  for (const role of store.list(roles, { where: { 'htmlTheme.themeId': themeId } }))
    store.put(roles, { ...role, htmlTheme: pixelCounter })
}
