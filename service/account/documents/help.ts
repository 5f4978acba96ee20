/*
 * Serves the manual as plain web pages, one address for each of five languages. The Markdown is
 * bundled as text and rendered on each request, so that the section on costs can come and go with
 * the answer of isOnTheHouse.
 */
import MarkdownIt from 'markdown-it'
import { isOnTheHouse } from '../../frame/account'
import { endpoint } from '../../frame/endpoint'
import en from './help/en.md?raw'
import ja from './help/ja.md?raw'
import ko from './help/ko.md?raw'
import simplified from './help/zh-Hans.md?raw'
import traditional from './help/zh-Hant.md?raw'

const style = `
  :root { color-scheme: light dark; }
  body { max-width: 40em; margin: 0 auto; padding: 20px 20px 48px; overflow-wrap: anywhere;
    font: 16px/1.7 system-ui, sans-serif; }
  h1 { margin: 0; font-size: 1.5em; } h2 { margin: 1.8em 0 .4em; font-size: 1.1em; }
  p, ul { margin: .5em 0; } ul { padding-left: 1.2em; }`

/** Stands in the heading above what things cost. */
const costs = '<!-- costs -->'

/** A small help site, at the address that the app's setting names. */
const manual = (folder: string, lang: string, markdown: string) =>
  endpoint('GET', `/help${folder}`, { open: true }, () => {
    // The lookahead cuts before each second-level heading without consuming it: a title and two
    // such headings give three parts, and each keeps its heading.
    const sections = markdown.split(/^(?=## )/m)
    const told = sections.filter((section) => !section.includes(costs) || !isOnTheHouse())
    // The marker has to go before rendering, since MarkdownIt escapes HTML by default and would
    // show it to the reader.
    const text = new MarkdownIt().render(told.join('').replace(costs, ''))
    // Matches only at the very start, so the title has to be the first line of each manual.
    const title = /^# (.+)/.exec(markdown)?.[1]
    return new Response(
      `<!doctype html><html lang="${lang}"><meta charset="utf-8">
      <meta name="viewport" content="width=device-width">
      <title>${title}</title><style>${style}</style>${text}`,
      { headers: { 'content-type': 'text/html; charset=utf-8' } },
    )
  })

export const helpEndpoints = [
  manual('/', 'zh-Hans', simplified),
  manual('/zh-TW/', 'zh-Hant', traditional),
  manual('/ja/', 'ja', ja),
  manual('/en/', 'en', en),
  manual('/ko/', 'ko', ko),
]
