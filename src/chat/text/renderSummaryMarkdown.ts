import MarkdownIt from 'markdown-it'
import cjkFriendly from 'markdown-it-cjk-friendly'
import { cleanReplyHtml } from '@/cards'

let renderer: MarkdownIt | undefined

/** A recap of the story as safe HTML. Markup that it holds is shown as text. */
export function renderSummaryMarkdown(recap: string): string {
  renderer ??= new MarkdownIt({ linkify: true, breaks: true, typographer: true }).use(cjkFriendly)
  const told = recap
    .replace(/<analysis>[\s\S]*?<\/analysis>/gi, '')
    .replace(/<\/?summary>/gi, '')
    .trim()
  return cleanReplyHtml(renderer.render(told), '').trim()
}
