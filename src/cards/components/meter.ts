/*
 * Works out from a meter's attributes how far it is filled, and the styles of its track and fill.
 */
import { buildMeterStyle } from '../style/builders'
import { normalizeColor } from '../style/colour'
import { firstOf } from '../style/primitiveAttrs'
import { styleObjectToRuntimeString } from '../style/styleObject'
import { normalizeTone } from '../style/tokens'
import { resolveToneVars } from '../style/tones'
import type { Attributes } from '../style/value'

/**
 * Number(undefined) is NaN, so a missing value counts as 0, just like an unreadable one.
 */
const finite = (value: Attributes[string]) => {
  const number = Number(value)
  return Number.isFinite(number) ? number : 0
}

/** How far the meter is filled, from 0 to 100. */
export function meterPercent({ value, max }: Attributes): number {
  // A max that is missing, unreadable or not above zero counts as 100, so the division below never
  // meets a zero.
  const most = finite(max) > 0 ? finite(max) : 100
  // A value of 30 with max 120 gives 25; 90 with max 80 gives 112.5 and is cut to 100.
  return Math.min(Math.max((finite(value) / most) * 100, 0), 100)
}

export function meterStyles(attrs: Attributes) {
  const tone = resolveToneVars(normalizeTone(firstOf(attrs, 'tone', 'type', 'category')))
  return {
    track: styleObjectToRuntimeString(buildMeterStyle(attrs)),
    fill: {
      width: `${meterPercent(attrs)}%`,
      background: normalizeColor(attrs.color) || tone.colour,
    },
  }
}
