/*
 * Turns the placeholders of a parsed template into warnings for its author. Names are gathered
 * from the attribute values and the texts of its elements, then held against the names that the
 * component declares or has defaults for. The warnings concern undeclared names, declared
 * attributes without a default, and content that would be lost where the template isn't drawn.
 */
import { parseMarkup } from '../../markup/tree'
import { warning, type Finding } from '../findings'
import type { TemplateSource } from './compileTemplate'
import { buildSubstitutionDomain, placeholdersIn } from './placeholders'
import { elementsOf, type TemplateElement } from './templateTree'

const stylingAttributes = new Set(
  [
    'tone variant color bg background radius padding margin gap align alignment justify',
    'orientation wrap fit size width height level columns icon',
  ].flatMap((line) => line.split(' ')),
)
/** Primitives that show these two attributes by themselves. */
const showsLabelAndValue = ['fact', 'info-row']

/** Older apps draw the component without its template and show only what stands in the tag. */
function hasFallbackContent(example: string): boolean {
  const first = parseMarkup(example).find((node) => node.type === 'tag')
  // A tag inside counts even when it is empty; a text counts only if it holds more than blanks.
  return !!first?.children.some((child) => child.type === 'tag' || child.text.trim())
}

/** Placeholders that would surprise the template's author. */
export function placeholderFindings(root: TemplateElement, source: TemplateSource): Finding[] {
  const { attributes, defaults, base, example } = source
  const domain = buildSubstitutionDomain(attributes, defaults)
  const elements = [...elementsOf([root])].map(({ element }) => element)
  const inAttributes = elements.flatMap(({ attrs }) => Object.values(attrs).flatMap(placeholdersIn))
  const inTexts = elements.flatMap(({ children }) =>
    children.flatMap((child) => (child.type === 'text' ? placeholdersIn(child.text) : [])),
  )
  // Only attribute values are held to this: an undeclared `{foo}` in a text brings no warning.
  const unknown = [...new Set(inAttributes)].filter((name) => !domain.includes(name))
  const referenced = [...new Set([...inAttributes, ...inTexts])].filter((name) =>
    domain.includes(name),
  )
  // With the base `fact`, a template that uses `{label}`, `{value}` and `{tone}` leaves nothing
  // here. With a base outside `showsLabelAndValue`, `label` and `value` count as content.
  const content = referenced.filter(
    (name) =>
      !stylingAttributes.has(name) &&
      !(showsLabelAndValue.includes(base) && (name === 'label' || name === 'value')),
  )
  return [
    ...unknown.map((name) =>
      warning(
        'template_unknown_placeholder',
        `屬性值中的佔位符「{${name}}」未在 attributes/defaults 宣告，將原樣輸出`,
      ),
    ),
    ...referenced
      .filter((name) => Object.hasOwn(attributes, name) && !Object.hasOwn(defaults, name))
      .map((name) =>
        warning(
          'template_attr_missing_default',
          `屬性「${name}」被模板引用但未提供 default，AI 未給值時將代入空字串`,
        ),
      ),
    ...(content.length && !hasFallbackContent(example)
      ? [
          warning(
            'template_fl3_content_hidden',
            `模板引用內容承載佔位符（${content.join('、')}），但 example 缺少 children 降級文字，舊版客戶端將看不到這些內容`,
          ),
        ]
      : []),
  ]
}
