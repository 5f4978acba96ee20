/*
 * Counts the parts of a drawn card by CSS selector, adds the layout of its choices and derives the
 * warnings. The field names in `counted` become the fields of the result, and so are the names
 * that expectations can refer to.
 */
import { collectChoiceLayoutDiagnostics } from './choiceDiagnostics'

/**
 * Turns "vx-vn-cg vx-vn-flag" into ".vx-vn-cg,.vx-vn-flag". Names must be parted by single spaces,
 * since two would leave an empty selector, on which `querySelectorAll` throws.
 */
const classes = (names: string) => names.replace(/\S+/g, '.$&').replaceAll(' ', ',')

/**
 * The counts overlap: a choice is part of both `choiceCount` and `actionCount`. Within one field
 * an element counts once, however many of its selectors match.
 */
const counted = {
  choiceCount: '.vx-choice',
  actionCount:
    '.vx-choice, [data-interactive="true"]:is([data-tap-action="send"], [data-tap-action="fill"])',
  copyActionCount: '[data-interactive="true"][data-tap-action="copy"]',
  choiceGroupCount: classes('vx-layout-choices vx-choice-run'),
  formControlCount: classes('vx-form vx-form-input vx-form-radio vx-form-checkbox'),
  panelCount: '.vx-layout-panel',
  fieldCount: '.vx-layout-field',
  minigameCount: classes('vx-mg-bar vx-mg-tag vx-mg-collapse vx-mg-result vx-mg-share'),
  trpgCount: classes('vx-trpg-roll vx-trpg-check vx-trpg-announcement'),
  battleCount: classes('vx-battle-action vx-battle-damage vx-battle-turn vx-battle-panel'),
  inventoryCount: classes('vx-inv-desc vx-inv-item vx-inv-loot vx-inv-stat'),
  vnCount: classes('vx-vn-cg vx-vn-flag'),
  customComponentCount: '.vx-cmp',
  fl3PrimitiveCount: classes(
    'vx-layout-linear vx-layout-flex vx-layout-grid-v3 vx-layout-view vx-layout-container ' +
      'vx-layout-card vx-layout-text vx-layout-heading vx-layout-paragraph vx-layout-image-wrap ' +
      'vx-layout-image vx-layout-button vx-layout-badge vx-layout-notice vx-layout-list ' +
      'vx-layout-list-item vx-layout-avatar vx-layout-info-row vx-layout-fact',
  ),
  themeStyleHookCount: 'style[data-theme-v3]',
  baselineStyleHookCount: 'style[data-theme-v3-baseline]',
}

const smallestGap = 8

/** How many of each thing a drawn card holds, and how its choices stand. */
export function collectSurfaceDiagnostics(root: HTMLElement) {
  const counts = Object.fromEntries(
    Object.entries(counted).map(([name, selector]) => [
      name,
      root.querySelectorAll(selector).length,
    ]),
  ) as Record<keyof typeof counted, number>
  const layout = collectChoiceLayoutDiagnostics(root)
  // Without a group the smallest gap is 0, so the count is tested first; otherwise a card with no
  // choices would be warned about. A gap of 4.16 is under 8 and warns, while 8 itself does not.
  const isTight = counts.choiceGroupCount > 0 && layout.choiceLayoutMinColumnGap < smallestGap
  return { ...counts, ...layout, warnings: isTight ? ['choice_group_gap_too_small'] : [] }
}

export type SurfaceDiagnostics = ReturnType<typeof collectSurfaceDiagnostics>
