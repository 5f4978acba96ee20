/*
 * Compiles a component's template text into a checked element tree, or into the findings that
 * explain why it can't be used. Checks run in stages: size and syntax of the source, a single
 * root, then tags, node count, depth and slots. A stage that finds errors ends the work, so later
 * stages can rely on what earlier ones proved. Only a tree that passes them all has its attributes
 * cleaned, where a bad one is dropped with a warning and the template survives, and its
 * placeholders checked.
 */
import type { CardNode } from '../../markup/node'
import { primitiveTags } from '../../tags'
import { error, warning, type Finding } from '../findings'
import { refusedAttribute } from '../refusedAttribute'
import { placeholderFindings } from './placeholderFindings'
import { scanTemplatePortableSyntax } from './portableSyntax'
import { elementsOf, parseTemplate, type TemplateElement, type TemplateNode } from './templateTree'

export const TEMPLATE_MAX_SOURCE_LENGTH = 4096
export const TEMPLATE_MAX_NODES = 64
export const TEMPLATE_MAX_DEPTH = 8

const allowedTags = new Set([...primitiveTags, 'slot'])
/**
 * Narrower than the allowed tags: `text` and `heading`, for example, may stand in a template but
 * can't hold the slot.
 */
const slotContainers = new Set(
  'view container card linear-layout flex-layout grid-layout list list-item notice info-row'.split(
    ' ',
  ),
)
export interface TemplateSource {
  template: unknown
  attributes: object
  defaults: Readonly<Record<string, string>>
  base: string
  /** An instance as a reply would write it. */
  example: string
}

/** Absent when the component has no template. A template with an error has no root. */
interface CompiledTemplate {
  root?: TemplateElement
  findings: Finding[]
}

export function compileTemplateForDef(source: TemplateSource): CompiledTemplate | undefined {
  const { template } = source
  if (typeof template !== 'string' || !template.trim()) return undefined
  const read = readRoot(template)
  // Tells a finding from an element: an element has only `type`, `tag`, `attrs` and `children`,
  // and an attribute named `code` would sit inside `attrs`.
  if ('code' in read) return { findings: [read] }
  const errors = structureErrors(read)
  if (errors.length) return { findings: errors }
  const findings: Finding[] = []
  const root = cleanAttributes(read, findings)
  // Placeholders are checked on the cleaned root, so one inside a dropped attribute, as in
  // `style="{mood}"`, is not seen here.
  return { root, findings: [...findings, ...placeholderFindings(root, source)] }
}

function readRoot(template: string): TemplateElement | Finding {
  const { length } = template
  // Measured on the source as written, blanks included, and before any scanning, so an oversized
  // template is never parsed. 4096 characters pass, 4097 do not.
  if (length > TEMPLATE_MAX_SOURCE_LENGTH)
    return error(
      'template_too_large',
      `模板長度 ${length} 字元，超過上限 ${TEMPLATE_MAX_SOURCE_LENGTH} 字元`,
    )
  const reason = scanTemplatePortableSyntax(template)
  if (reason) return error('template_parse_failed', `模板語法不符合可移植子集：${reason}`)
  const tree = parseTemplate(template)
  if (typeof tree === 'string') return error('template_parse_failed', tree)
  // Blank text goes first; otherwise a line break after `</card>` would count as text beside the
  // root.
  const nodes = withoutBlanks(tree)
  // Must come before the count of roots, so that `<card/> and more` is told about its text and not
  // about having two roots.
  if (nodes.some(({ type }) => type === 'text'))
    return error('template_invalid_root', '模板根層不允許文字內容')
  const [root] = nodes
  return nodes.length === 1 && root?.type === 'tag'
    ? root
    : error('template_invalid_root', `模板必須恰好一個根元素，實際 ${nodes.length} 個`)
}

/**
 * Drops blank text at every depth, which also keeps indentation out of the node count. Text that
 * has content keeps its outer blanks.
 */
const withoutBlanks = (nodes: readonly CardNode[]): TemplateNode[] =>
  nodes.flatMap((node): TemplateNode[] => {
    if (node.type === 'text') return node.text.trim() ? [{ type: 'text', text: node.text }] : []
    const { type, tag, attrs, children } = node
    return [{ type, tag, attrs, children: withoutBlanks(children) }]
  })

/**
 * Text counts as well as elements: `<card><text>a</text></card>` has 3 nodes.
 */
const countNodes = (node: TemplateNode): number =>
  node.type === 'text' ? 1 : 1 + node.children.reduce((sum, child) => sum + countNodes(child), 0)

function structureErrors(root: TemplateElement): Finding[] {
  const elements = [...elementsOf([root])]
  // A set, so that a forbidden tag used many times is reported once.
  const tags = new Set(elements.map(({ element }) => element.tag))
  const forbidden = [...tags].filter((tag) => !allowedTags.has(tag))
  if (forbidden.length)
    return forbidden.map((tag) =>
      error(
        'template_forbidden_tag',
        `模板標籤「${tag}」不在允許清單（僅 18 個內置 primitive 與 slot）`,
      ),
    )
  const count = countNodes(root)
  if (count > TEMPLATE_MAX_NODES)
    return [error('template_too_large', `模板節點數 ${count} 超過上限 ${TEMPLATE_MAX_NODES}`)]
  const depth = Math.max(...elements.map((element) => element.depth))
  if (depth > TEMPLATE_MAX_DEPTH)
    return [error('template_too_large', `模板深度 ${depth} 超過上限 ${TEMPLATE_MAX_DEPTH}`)]
  return slotErrors(elements.filter(({ element }) => element.tag === 'slot'))
}

/**
 * Both kinds of error can come together: two slots inside one `<text>` give three findings, one
 * for the number and one for each position. A slot without a parent is the root itself, which is
 * refused too.
 */
function slotErrors(slots: readonly { parent?: TemplateElement }[]): Finding[] {
  const tooMany =
    slots.length > 1
      ? [error('template_multiple_slots', `模板最多一個 <slot/>，實際 ${slots.length} 個`)]
      : []
  const misplaced = slots
    .filter(({ parent }) => !parent || !slotContainers.has(parent.tag))
    .map(({ parent }) =>
      error(
        'template_invalid_slot_position',
        `<slot/> 只能放在容器類 primitive 之下，目前父節點為「${parent?.tag ?? '根層'}」`,
      ),
    )
  return [...tooMany, ...misplaced]
}

/**
 * Builds new elements and leaves the given tree as it was, but appends to the caller's `findings`.
 * An element's own warnings come before those of its children.
 */
function cleanAttributes(element: TemplateElement, findings: Finding[]): TemplateElement {
  const attrs: Record<string, string> = {}
  for (const [name, written] of Object.entries(element.attrs)) {
    // Trimmed before the check, so `icon=" "` is refused as empty, and an accepted value is stored
    // without its outer blanks.
    const value = written.trim()
    const reason = refusedAttribute(name, value)
    if (!reason) attrs[name] = value
    else
      findings.push(
        warning(
          'template_attr_dropped',
          `模板節點 <${element.tag}> 的屬性「${name}」已被丟棄：${reason}`,
        ),
      )
  }
  const children = element.children.map((child) =>
    child.type === 'text' ? child : cleanAttributes(child, findings),
  )
  return { ...element, attrs, children }
}
