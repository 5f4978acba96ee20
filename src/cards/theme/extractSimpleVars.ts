import type { SelectorPlain } from 'css-tree'
import { isClass } from './css/selectors'
import { nodesIn, styleRulesIn, valueText, type SheetRule, type StyleRule } from './css/sheet'
import { emptyThemeVars, type ThemeVars } from './themeV3'

/** The mood whose scenes are selected, as in `scene[data-mood="tense"]`. */
function moodOf({ children: [scene, test, ...more] }: SelectorPlain): string | undefined {
  if (!isClass(scene, 'vx-scene') || test?.type !== 'AttributeSelector' || more.length)
    return undefined
  const isMood = test.name.name === 'data-mood' && test.matcher === '='
  return isMood && test.value?.type === 'String' ? test.value.value : undefined
}

/** The values that the story components take, by the names that they give them. */
function readLook({ declarations }: StyleRule) {
  const value = (name: string) => {
    const found = declarations.findLast(({ property }) => property.toLowerCase() === name)
    return found && valueText(found)
  }
  return {
    color: value('color'),
    background: value('background') ?? value('background-color'),
    fontStyle: value('font-style'),
    fontWeight: value('font-weight'),
    lineHeight: value('line-height'),
  }
}

type Look = ReturnType<typeof readLook>

/** Takes over the values that a part has a place for. */
function fill(part: { [Field in keyof Look]?: string }, look: Look, onlyGaps = false) {
  for (const field of Object.keys(part) as (keyof Look)[])
    if (look[field] && !(onlyGaps && part[field])) part[field] = look[field]
}

/**
 * Elements that look different here and there. Only the style sheet can tell where, and a plain
 * value on the element would overrule it.
 */
function variedClasses(rules: readonly SheetRule[]): Set<string> {
  const special = styleRulesIn(rules).flatMap((rule) =>
    rule.selectors.filter(({ children }) => children.length > 1 || !rules.includes(rule)),
  )
  return new Set(
    special.flatMap(nodesIn).flatMap((node) => (node.type === 'ClassSelector' ? node.name : [])),
  )
}

/** What the story components need as plain values. Later rules win. */
export function extractSimpleVars(rules: readonly SheetRule[]): ThemeVars {
  const vars = emptyThemeVars()
  const varied = variedClasses(rules)
  for (const rule of rules) {
    if (rule.type !== 'style') continue
    const look = readLook(rule)
    const isAbout = (name: string) =>
      !varied.has(name) &&
      rule.selectors.some(({ children }) => children.length === 1 && isClass(children[0], name))

    const mood = rule.selectors.map(moodOf).find((name) => name !== undefined)
    // A mood may bear any name, "__proto__" included, so the entry is never set in place.
    if (mood !== undefined && look.background)
      vars.scene = { ...vars.scene, [mood]: { background: look.background } }
    if (isAbout('vx-speaker')) fill(vars.speaker, look)
    if (isAbout('vx-d')) fill(vars.dialogue, look)
    if (isAbout('vx-n')) fill(vars.narration, look)
    if (isAbout('vx-quote')) fill(vars.quote, look)
    if (isAbout('vx-quote') && !varied.has('vx-n')) fill(vars.narration, look, true)
  }
  return vars
}
