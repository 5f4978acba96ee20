/*
 * Turns the attributes of a tag into style objects, one builder for each kind of element.
 * Attributes pass through normalizers that answer an empty string for what they don't understand,
 * and styleOf gathers the results. The builders count on styleOf leaving empty values out: they
 * spread its result over other styles, count its keys and fall back with ?? where a key is absent.
 * Layout, text and button styles start from buildBoxStyle and add to it, so later spreads win.
 * Lengths come out in rpx unless the caller passes px.
 */
import { normalizeBackground, normalizeColor } from './colour'
import { firstOf } from './primitiveAttrs'
import {
  normalizeGapSize,
  normalizePadding,
  normalizeRadius,
  normalizeSize,
  normalizeSpacing,
  type Unit,
} from './sizes'
import { styleOf, type StyleObject } from './styleObject'
import {
  normalizeAlignment,
  normalizeOrientation,
  normalizeTextAlign,
  normalizeWrap,
} from './tokens'
import { trimmed, type Attributes } from './value'

/**
 * The order is the precedence: color is asked first, the other two when it is blank.
 */
const textColours = ['color', 'text-color', 'txt-color']
const radiusNames = ['borderRadius', 'border-radius', 'radius']

/**
 * The first name that isn't blank is chosen before its value is checked. With background "red" and
 * bg "#fff", a builder that asks for background first gets nothing, since "red" is refused and bg
 * is no longer looked at.
 */
const colour = (attrs: Attributes, ...names: string[]) => normalizeColor(firstOf(attrs, ...names))
/**
 * One card unit, as the sizes count them: 1px, or 2 design units.
 */
const hairline = (unit: Unit) => (unit === 'px' ? '1px' : '2rpx')
/**
 * A single step such as "md" gives a wider side, 28rpx 32rpx. Anything else is read as one to four
 * lengths, so "md md" gives 28rpx 28rpx.
 */
const spacing = (value: Attributes[string], unit: Unit) =>
  normalizePadding(value, unit) || normalizeSpacing(value, unit)

/** A whole number between two bounds, or nothing. */
function count(value: Attributes[string], most: number): number | undefined {
  // A missing value becomes NaN and a blank one 0, and both fail the lower bound. The bounds are
  // checked before the fraction is cut: 2.7 gives 2, but 12.5 is refused where 12 is the most.
  const number = Number(value)
  return number >= 1 && number <= most ? Math.trunc(number) : undefined
}

/**
 * "full" takes the whole row, whatever the column says. A numeric span needs a valid column to
 * start from: column 2 with span 3 gives "2 / span 3", while a span without a column gives
 * nothing. A span outside 1 to 4 is ignored and the column stays.
 */
function gridColumn({ column, span }: Attributes): string {
  if (span === 'full') return '1 / -1'
  const start = line(column)
  return start && /^[1-4]$/.test(trimmed(span)) ? `${start} / span ${trimmed(span)}` : start
}

/**
 * Grid lines count from 1, so 0 is refused, as are signs, fractions and leading zeros such as
 * "01".
 */
const line = (value: Attributes[string]) =>
  /^[1-9]\d*$/.test(trimmed(value)) ? trimmed(value) : ''

export function buildBoxStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  // The attribute holds a colour alone, and width and line style are added below. A whole CSS
  // border such as "1px solid #fff" is refused.
  const border = colour(attrs, 'border')
  // The share of free space in a flex parent, from 1 to 12. The zero basis below makes siblings
  // divide the space by weight and not by content.
  const weight = count(attrs.weight, 12)
  return styleOf({
    width: normalizeSize(attrs.width, unit),
    height: normalizeSize(attrs.height, unit),
    padding: spacing(attrs.padding, unit),
    margin: spacing(attrs.margin, unit),
    background: colour(attrs, 'background', 'bg'),
    border: border && `${hairline(unit)} solid ${border}`,
    borderRadius: normalizeRadius(firstOf(attrs, ...radiusNames), unit),
    gridRow: line(attrs.row),
    gridColumn: gridColumn(attrs),
    flex: weight ? `${weight} 1 0` : '',
  })
}

/** The flow of the children, set only as far as the attributes ask for it. */
function flow(attrs: Attributes, unit: Unit): StyleObject {
  return styleOf({
    gap: normalizeGapSize(attrs.gap, unit),
    alignItems: normalizeAlignment(firstOf(attrs, 'alignment', 'align')),
    justifyContent: normalizeAlignment(attrs.justify),
  })
}

export function buildLayoutBoxStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  const inner = flow(attrs, unit)
  // Gap and alignment need a flex container, so the box becomes a column as soon as one of them is
  // set, and otherwise keeps its display. Spreading false adds nothing.
  const column = Object.keys(inner).length > 0 && { display: 'flex', flexDirection: 'column' }
  return { ...buildBoxStyle(attrs, unit), ...column, ...inner }
}

export function buildFlexLayoutStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  // An orientation that isn't read as horizontal, a missing one included, stacks the children.
  const isRow = normalizeOrientation(attrs.orientation) === 'horizontal'
  return {
    ...buildBoxStyle(attrs, unit),
    display: 'flex',
    flexDirection: isRow ? 'row' : 'column',
    ...flow(attrs, unit),
    ...(normalizeWrap(attrs.wrap) && { flexWrap: 'wrap' }),
  }
}

/**
 * The minimum of 0 lets a track shrink below its content. With a plain 1fr, a long word or wide
 * image would push the tracks apart.
 */
const tracks = (number: number) => `repeat(${number}, minmax(0, 1fr))`

export function buildGridLayoutStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  // Rows outside 1 to 12 leave the row template out, whereas columns outside 1 to 4 fall back to a
  // single column.
  const rows = count(attrs.rows, 12)
  return {
    ...buildBoxStyle(attrs, unit),
    display: 'grid',
    ...styleOf({
      gridTemplateColumns: tracks(count(firstOf(attrs, 'columns', 'cols'), 4) ?? 1),
      gridTemplateRows: rows ? tracks(rows) : '',
      gap: normalizeGapSize(attrs.gap, unit),
    }),
  }
}

/**
 * Adds text colour and alignment to the box, whose border and background stay as they are.
 */
export function buildTextStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  return {
    ...buildBoxStyle(attrs, unit),
    ...styleOf({
      color: colour(attrs, ...textColours),
      textAlign: normalizeTextAlign(firstOf(attrs, 'alignment', 'align')),
    }),
  }
}

export function buildButtonStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  const text = buildTextStyle(attrs, unit)
  // An inline flex box places its content by justifyContent, so the text alignment is translated
  // for it. Without left or right the content is centred.
  const sides: Record<string, string> = { left: 'flex-start', right: 'flex-end' }
  return {
    ...text,
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: sides[text.textAlign ?? ''] ?? 'center',
    textAlign: text.textAlign ?? 'center',
    lineHeight: 'normal',
  }
}

/** The track that a meter fills. */
export function buildMeterStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  // The names that begin with track go first, so a meter can give its track a height or radius
  // apart from its general ones.
  return styleOf({
    width: normalizeSize(attrs.width, unit) || '100%',
    height: normalizeSize(firstOf(attrs, 'track-height', 'height'), unit),
    borderRadius: normalizeRadius(firstOf(attrs, 'track-radius', 'borderRadius', 'radius'), unit),
    background: colour(attrs, 'track-bg', 'background', 'bg'),
  })
}

export function buildSpacerStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  // The same size on both axes makes room in a row and in a column alike.
  const size = normalizeGapSize(attrs.size, unit)
  return styleOf({ width: size, height: size })
}

/**
 * The line is drawn as a filled box, so its colour is a background and its thickness a height, a
 * hairline unless given.
 */
export function buildDividerStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  return styleOf({
    background: colour(attrs, 'color', 'border'),
    height: normalizeSize(attrs.height, unit) || hairline(unit),
    marginTop: normalizeSize(firstOf(attrs, 'margin-top', 'marginTop'), unit),
    marginBottom: normalizeSize(firstOf(attrs, 'margin-bottom', 'marginBottom'), unit),
  })
}

/**
 * Colours are handed on as custom properties, while radius and padding are set on the element
 * itself.
 */
export function buildPanelStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  return styleOf({
    '--vx-panel-bg': colour(attrs, 'bg', 'background'),
    '--vx-panel-border': colour(attrs, 'border'),
    '--vx-panel-color': colour(attrs, ...textColours),
    '--vx-panel-title-color': colour(attrs, 'title-color'),
    '--vx-panel-subtitle-color': colour(attrs, 'subtitle-color'),
    borderRadius: normalizeRadius(attrs.radius, unit),
    padding: normalizePadding(attrs.padding, unit),
  })
}

/**
 * Each name is checked by itself, so a refused colour under one doesn't hide a valid one under
 * another. Radius and padding don't lock a choice.
 */
const lockingColours = ['bg', 'background', 'border', ...textColours]

/** True when a choice brings colours of its own, which no role theme may repaint. */
export const isChoiceThemeLocked = (attrs: Attributes) =>
  lockingColours.some((name) => normalizeColor(attrs[name]))

/**
 * Colours are set both as custom properties and directly. Border style and width depend on a valid
 * border colour; without one, none of the three is set.
 */
export function buildChoiceStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  const background = colour(attrs, 'bg', 'background')
  const border = colour(attrs, 'border')
  const text = colour(attrs, ...textColours)
  return styleOf({
    '--vx-choice-bg': background,
    '--vx-choice-border-color': border,
    '--vx-choice-color': text,
    background,
    color: text,
    borderColor: border,
    borderStyle: border && 'solid',
    borderWidth: border && hairline(unit),
    borderRadius: normalizeRadius(attrs.radius, unit),
  })
}

export function buildFieldStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  // Used twice below, as a custom property and as the padding of the field itself.
  const padding = normalizePadding(attrs.padding, unit)
  return styleOf({
    '--vx-field-bg': colour(attrs, 'bg', 'background'),
    '--vx-field-border': colour(attrs, 'border'),
    '--vx-field-accent': colour(attrs, 'accent'),
    '--vx-field-label-color': colour(attrs, 'label-color'),
    '--vx-field-body-color': colour(attrs, ...textColours),
    '--vx-field-value-color': colour(attrs, 'value-color'),
    '--vx-field-padding': padding,
    borderRadius: normalizeRadius(attrs.radius, unit),
    padding,
  })
}

export function buildFormStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  // A plain colour goes into the custom property alone. If there is none, bg may still be a named
  // colour or a gradient, which is then set as the background directly: "#123" fills --vx-form-bg,
  // "navy" fills background.
  const background = colour(attrs, 'bg', 'background')
  return styleOf({
    '--vx-form-bg': background,
    '--vx-form-border': colour(attrs, 'border'),
    '--vx-form-label-color': colour(attrs, 'label-color', ...textColours),
    '--vx-form-field-bg': colour(attrs, 'field-bg'),
    '--vx-form-field-border': colour(attrs, 'field-border'),
    '--vx-form-option-bg': colour(attrs, 'option-bg'),
    '--vx-form-option-active-bg': colour(attrs, 'option-active-bg'),
    '--vx-form-control-accent': colour(attrs, 'accent'),
    '--vx-form-submit-bg': colour(attrs, 'submit-bg'),
    '--vx-form-submit-color': colour(attrs, 'submit-color', 'submit-txt-color'),
    borderRadius: normalizeRadius(attrs.radius, unit),
    padding: normalizePadding(attrs.padding, unit),
    background: !background && normalizeBackground(attrs.bg),
  })
}

/**
 * The title takes its own colour first and the general text colour otherwise.
 */
export function buildCollapseStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  return styleOf({
    '--vx-collapse-bg': colour(attrs, 'bg', 'background'),
    '--vx-collapse-border': colour(attrs, 'border'),
    '--vx-collapse-title-color': colour(attrs, 'title-color', ...textColours),
    borderRadius: normalizeRadius(attrs.radius, unit),
  })
}

/**
 * Here color is the last name for the fill, so the text listens to text-color and txt-color alone.
 */
export function buildTagStyle(attrs: Attributes, unit: Unit = 'rpx'): StyleObject {
  return styleOf({
    background: colour(attrs, 'bg', 'background', 'color'),
    color: colour(attrs, 'text-color', 'txt-color'),
    borderColor: colour(attrs, 'border'),
    borderRadius: normalizeRadius(attrs.radius, unit),
  })
}

/**
 * Takes no unit, since it sets nothing but colours.
 */
export function buildBarStyle(attrs: Attributes): StyleObject {
  return styleOf({
    '--vx-bar-track-bg': colour(attrs, 'track-bg', 'bg', 'background'),
    '--vx-bar-label-color': colour(attrs, 'label-color'),
    '--vx-bar-value-color': colour(attrs, 'value-color', ...textColours),
  })
}
