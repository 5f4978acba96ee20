import MarkdownIt from 'markdown-it'
import cjkFriendly from 'markdown-it-cjk-friendly'
import { blockTag } from './htmlText'

let renderer: MarkdownIt | undefined

/** The renderer that every reply shares. What it gives out still has to be cleaned. */
export function markdown(): MarkdownIt {
  return (renderer ??= create())
}

function create(): MarkdownIt {
  const created = new MarkdownIt({ html: true, breaks: true, linkify: true }).use(cjkFriendly)
  // Its definitions swallow lines such as "[Mood]: calm", and would reach back into blocks that
  // are finished.
  created.disable('reference')
  // Its own first look tries the names of all top-level domains.
  created.linkify.pretest = (text) => /[.:@][^\s.]|\/\//.test(text)
  created.block.ruler.before('code', 'indented-html', (state, line) => {
    const start = state.bMarks[line]! + state.tShift[line]!
    const isHtml = state.src[start] === '<' && blockTag.test(state.src.slice(start, start + 20))
    // Models indent their HTML. It would be taken for code.
    if (isHtml) state.sCount[line] = Math.min(state.sCount[line]!, state.blkIndent + 3)
    return false
  })
  return created
}
