/*
 * Checks the way from markup to tree, through parser and builder together. A table of replies with
 * their expected trees is parsed whole first. Then the same replies, and random noise, arrive in
 * pieces and must give the same tree as the whole text. The last tests look at blanks, at the
 * identity of nodes between two states of a growing reply, and at reading texts out of a tree.
 */
import { describe, expect, test } from 'vitest'
import { directTextContent, extractPlainText, type CardNode } from './node'
import { XMLStreamParser } from './parser'
import { ASTBuilder, parseMarkup } from './tree'

/** The tree in short: texts as they are, tags as [name, attributes, ...children]. */
type Short = string | [string, Record<string, string>, ...Short[]]

/**
 * Leaves out the ids, so the table compares only structure, names, attributes and texts.
 */
const short = (nodes: readonly CardNode[]): Short[] =>
  nodes.map((node) =>
    node.type === 'text' ? node.text : [node.tag, { ...node.attrs }, ...short(node.children)],
  )

/**
 * The flush at the end matters: it releases an unfinished construct as text and closes the tags
 * still open.
 */
function stream(pieces: string[]): CardNode[] {
  const parser = new XMLStreamParser()
  const builder = new ASTBuilder()
  for (const piece of pieces) builder.apply(parser.feed(piece))
  builder.apply(parser.flush())
  return builder.getAST()
}

/**
 * Many rows hold broken quotes. In the row with 'foo b="bar" the single quotes hide the inner ">",
 * so all of it is one tag without children. In the row with it's, the apostrophe opens a quote
 * that never closes, so everything from that tag on stays text.
 */
const replies: [string, Short[]][] = [
  [
    '<d>hi</d>  \n<n>x</n>',
    [
      ['d', {}, 'hi'],
      ['n', {}, 'x'],
    ],
  ],
  ["<choice send='a  b\n c'>go</choice>", [['choice', { send: 'a b c' }, 'go']]],
  ['<choice send="go”>Walk</choice>', [['choice', { send: 'go' }, 'Walk']]],
  ["<a x=\"one” y='two'>t</a>", [['a', { x: 'one', y: 'two' }, 't']]],
  ['<a x="He said “hi” to me">t</a>', [['a', { x: 'He said “hi” to me' }, 't']]],
  ['<a x=\'foo b="bar">t</a>\'>', [['a', { x: 'foo', b: 'bar' }]]],
  ['<a send="x=\'y\'">t</a>', [['a', { send: '', x: 'y' }, 't']]],
  ['<a t=「a>b」>', [['a', { t: 'a' }, 'b」>']]],
  ['<a t=「a b」 u=『c』>d</a>', [['a', { t: 'a b', u: 'c' }, 'd']]],
  ['<img src=/path/>after', [['img', { src: '/path' }], 'after']],
  ['<a b c=>t</a>', [['a', { c: '' }, 't']]],
  ['<a b= c=d>t</a>', [['a', { b: 'c=d' }, 't']]],
  ["<a x='&amp;lt;&#39;'>&amp;lt;</a>", [['a', { x: '&lt;&#39;' }, '&amp;lt;']]],
  ['<![CDATA[x<y]]>z', ['z']],
  ['a<!-- <d> --->b<!DOCTYPE x><?php > ?>c', ['abc']],
  ['<!-->t', ['<!-->t']],
  ['<>x</>', [['', {}, 'x']]],
  ['<a><b>t</a>u', [['a', {}, ['b', {}, 't']], 'u']],
  ['<A>t</a>', [['A', {}, 't']]],
  ['x < y and z > w', ['x ', ['y', {}, ' w']]],
  ['3 < 5 is true', ['3 < 5 is true']],
  ['I <3 you <( ^_^ )> <😀 <', ['I <3 you <( ^_^ )> <😀 <']],
  ["<d>it</d><a x=it's fine>rest</a>", [['d', {}, 'it'], "<a x=it's fine>rest</a>"]],
  ['Hello </x> <!-- --> world <状态 a="1"/> .', ['Hello   world ', ['状态', { a: '1' }], ' .']],
  [
    '<form><input name="a" value="1"/><d>cut',
    [['form', {}, ['input', { name: 'a', value: '1' }], ['d', {}, 'cut']]],
  ],
]

test.each(replies)('%s', (reply, tree) => expect(short(parseMarkup(reply))).toEqual(tree))

describe('a reply that arrives in pieces', () => {
  /** Only the outer blanks of top-level texts may depend on the cuts. */
  const comparable = (nodes: CardNode[]) =>
    nodes.map((node) => (node.type === 'text' ? { ...node, text: node.text.trim() } : node))

  /** The same cuts on every run (mulberry32). */
  function random(seed: number) {
    // Each call moves the seed on, so the order of calls decides the cuts: one more call to next
    // changes all later rounds.
    return () => {
      seed = (seed + 0x6d2b79f5) | 0
      let t = Math.imul(seed ^ (seed >>> 15), 1 | seed)
      t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
      // The unsigned shift gives 0 to 2**32 - 1, so the result stays below 1 and next() * 12
      // rounds down to 11 at most.
      return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32
    }
  }

  // Draws a longest piece of 1 to 12 for this text, then pieces from 1 up to that length. Cuts
  // count UTF-16 units and may fall inside an emoji.
  function cutAtRandom(text: string, next: () => number): string[] {
    const longest = 1 + Math.floor(next() * 12)
    const pieces: string[] = []
    for (let at = 0; at < text.length; at += pieces.at(-1)!.length)
      pieces.push(text.slice(at, at + 1 + Math.floor(next() * longest)))
    return pieces
  }

  const whole = replies.map(([reply]) => reply)

  test('gives the tree of the whole text, wherever it ends', () => {
    // Joined, the replies also meet each other's unclosed tags and quotes. That long text is tried
    // at every seventh end only, as each try parses it from the start.
    for (const reply of [...whole, whole.join('\n')])
      for (let end = 0; end <= reply.length; end += reply.length > 200 ? 7 : 1) {
        const prefix = reply.slice(0, end)
        expect(comparable(stream([...prefix])), prefix).toEqual(comparable(parseMarkup(prefix)))
      }
  })

  test('gives the tree of the whole text, wherever it is cut', () => {
    const next = random(5)
    // The pieces are openers, closers and quotes, so that noise often leaves constructs half
    // finished.
    const alphabet = [...'<></=!-?"\'” 」「a1b\n', '<d>', '</d>', ' x="', '<!--', '-->', '<a b=']
    for (let round = 0; round < 3000; round++) {
      const noise = Array.from({ length: 20 }, () => alphabet[Math.floor(next() * alphabet.length)])
      // Odd rounds use noise, even rounds the table. Even numbers reach each row only because the
      // table has an odd number of them, 25; with 26, every second row would be left out.
      const reply = round % 2 ? noise.join('') : whole[round % whole.length]!
      const pieces = cutAtRandom(reply, next)
      // The pieces serve as the message, so a failing cut can be copied into a test of its own.
      expect(comparable(stream(pieces)), JSON.stringify(pieces)).toEqual(
        comparable(parseMarkup(reply)),
      )
    }
  })

  // The first blank arrives before any top-level text and is dropped; the one behind "Hello"
  // belongs to that text.
  test('keeps a blank between two words and drops one before the first', () => {
    expect(short(stream([' \n', 'Hello', ' ', 'world']))).toEqual(['Hello world'])
  })

  test('shows text at once, keeps ids and leaves what is finished untouched', () => {
    const parser = new XMLStreamParser()
    const builder = new ASTBuilder()
    const after = (piece: string) => {
      builder.apply(parser.feed(piece))
      return builder.getAST()
    }
    const first = after('<d>hi</d><form><n>Na')
    const second = after('me</n> and')
    // The lone "<" is held back until its next character tells whether it opens a tag.
    const third = after(' more <')
    expect(short(second)).toEqual([
      ['d', {}, 'hi'],
      ['form', {}, ['n', {}, 'Name'], ' and'],
    ])
    // The earlier tree must still read "Na": growing replaces nodes and leaves those already
    // handed out as they were.
    expect(short(first)).toEqual([
      ['d', {}, 'hi'],
      ['form', {}, ['n', {}, 'Na']],
    ])
    // Compared by identity: what is finished must be the same object, not an equal copy.
    expect(third[0]).toBe(first[0])
    const [form, later] = [second[1], third[1]] as Extract<CardNode, { type: 'tag' }>[]
    expect(later!.children[0]).toBe(form!.children[0])
    // Ids are given in order of appearance; n5 is missing here because it belongs to the text
    // inside n4.
    expect([form!.id, ...form!.children.map(({ id }) => id)]).toEqual(['n3', 'n4', 'n6'])
    expect(later!.children.map(({ id }) => id)).toEqual(['n4', 'n6'])
  })
})

test('the texts of a tree', () => {
  const tree = parseMarkup('<d>a<b>c</b></d>e')
  expect(extractPlainText(tree)).toBe('ace')
  expect(directTextContent(tree[0]!)).toBe('a')
  // At 50,000 levels a function that calls itself for each level would overflow the stack.
  expect(extractPlainText(parseMarkup('<a>'.repeat(50_000) + 'deep'))).toBe('deep')
})
