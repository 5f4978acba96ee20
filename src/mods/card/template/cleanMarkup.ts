/*
 * Parses a template's markup into a detached tree, cleans that tree in place and writes it out
 * again. The walk fills placeholders in text nodes and goes through children before their parent,
 * so that a tag can be unwrapped around content that is already clean. Elements are removed whole,
 * unwrapped or kept with filtered attributes. What is taken out is mostly noted in the caller's
 * warnings array.
 */
import { keepShallow, sanitizeCSSDeclarations } from '@/cards'

/** They go with all that is in them. */
const removedTags = new Set('script style iframe object embed form meta link svg'.split(' '))

/**
 * Tags of plain text, lists, tables and layout. None of them reads its text as anything but markup,
 * so that what is written out here says the same when it is read again.
 */
const keptTags = new Set(
  [
    'abbr b bdi bdo blockquote br cite code del dfn em h1 h2 h3 h4 h5 h6 hr i ins kbd mark p pre q',
    'rp rt ruby s samp small span strong sub sup time u var wbr',
    'dd dl dt li ol ul caption col colgroup table tbody td tfoot th thead tr',
    'article aside details div figcaption figure footer header main section summary',
  ].flatMap((line) => line.split(' ')),
)

const cardTag = /^hc-[a-z0-9-]+$/
/**
 * Allowed on card tags only; a title on a div is stripped.
 */
const cardAttributes = new Set(
  [
    'btn c copy data-level icon label max name options placeholder send title type value',
    'bg color txt-color w',
  ].flatMap((line) => line.split(' ')),
)
const measures = ['bg', 'color', 'txt-color', 'w']
const plainMeasure = /^[A-Za-z0-9#%.,()\s-]{0,128}$/
const className = /^[A-Za-z_][\w-]{0,63}$/

/** A template's markup without anything that runs, loads, leads away or has a name. */
export function cleanMarkup(
  html: string,
  fill: (text: string) => string,
  warnings: string[],
): string {
  // A document made by DOMParser has no window, so scripts don't run and images don't load while
  // the markup is cleaned.
  const template = new DOMParser().parseFromString('', 'text/html').createElement('template')
  template.innerHTML = html
  cleanChildren(template.content)
  ;[...template.content.children].forEach(keepShallow)
  return template.innerHTML

  function cleanChildren(parent: Node) {
    // Goes over a copy, because cleaning removes and replaces nodes and childNodes is live.
    for (const child of [...parent.childNodes]) cleanNode(child)
  }

  function cleanNode(node: ChildNode) {
    // Filled after parsing, so a value that contains tags stays text and is escaped when written
    // out.
    if (node.nodeType === node.TEXT_NODE) node.textContent = fill(node.textContent ?? '')
    else if (node.nodeType === node.ELEMENT_NODE) cleanElement(node as Element)
    else node.remove()
  }

  function cleanElement(element: Element) {
    const tag = element.localName.toLowerCase()
    // Comes before the children are visited: text inside a removed tag is neither filled nor
    // warned about.
    if (removedTags.has(tag)) {
      warnings.push(`${tag} stripped`)
      return element.remove()
    }
    cleanChildren(element)
    const isCard = cardTag.test(tag)
    if (isCard || keptTags.has(tag)) return cleanAttributes(element, isCard)
    warnings.push(`${tag} unwrapped`)
    // The children move up into the parent, whose copied list does not hold them, so they are not
    // filled twice.
    element.replaceWith(...element.childNodes)
  }

  function cleanAttributes(element: Element, isCard: boolean) {
    for (const { name, value } of [...element.attributes]) {
      const kept = keptValue(name.toLowerCase(), value, isCard)
      if (kept === undefined) element.removeAttribute(name)
      else element.setAttribute(name, kept)
    }
  }

  /** Nothing where the attribute must go. */
  function keptValue(name: string, value: string, isCard: boolean): string | undefined {
    // Placeholders are filled in text only, so an attribute with one is dropped, whatever its
    // name.
    const isHostile = value.includes('{{') || name.startsWith('on') || /javascript:/i.test(value)
    // Unfit class names go one by one and without a warning; with none left the attribute goes
    // too.
    if (!isHostile && name === 'class')
      return (
        value
          .split(/\s+/)
          .filter((token) => className.test(token))
          .join(' ') || undefined
      )
    if (!isHostile && name === 'style') {
      const clean = sanitizeCSSDeclarations(value)
      warnings.push(...clean.warnings)
      return clean.css.trim() || undefined
    }
    if (!isHostile && isCard && cardAttributes.has(name) && isPlain(name, value)) return value
    warnings.push(`${name} stripped`)
  }
}

/**
 * Measures face a stricter test than other values: url(x) has only permitted signs but is refused
 * for the word, while rgb(1,2,3) passes.
 */
const isPlain = (name: string, value: string) =>
  !/[<>\0]/.test(value) &&
  (!measures.includes(name) ||
    (plainMeasure.test(value) && !/url|expression|javascript/i.test(value)))
