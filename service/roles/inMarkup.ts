import { partsOfText } from '@/cards/markup/deeds'
import { escapeHtml } from '../frame/escapeHtml'
import type { ReplyForm } from './replyExample'

interface Said {
  /** Who says it. */
  name: string
  /** Plain, with stars around what happens. */
  text: string
  /** What could be answered. */
  choices?: readonly string[]
  /** Markup that shows what is counted. */
  figures?: string
}

const lines = (...some: (string | undefined | false)[]) => some.filter(Boolean).join('\n')

/** What people wrote, as text within card markup, which knows no entities. */
export const escapeCard = (text: string) => text.replaceAll('<', '‹').replaceAll('>', '›')

/** What a role has said, in the form in which it writes its replies. */
export const inMarkup: Record<ReplyForm, (said: Said) => string> = {
  card: ({ name, text, choices = [], figures }) =>
    lines(
      '<scene>',
      ...partsOfText(escapeCard(text)).map((part) =>
        part.isDeed
          ? `<n>${part.text}</n>`
          : `<speaker>${escapeCard(name)}</speaker><d>${part.text}</d>`,
      ),
      '</scene>',
      choices.length > 0 && '<choices>',
      ...choices.map((choice) => `<choice>${escapeCard(choice)}</choice>`),
      choices.length > 0 && '</choices>',
      figures,
    ),
  html: ({ text, choices = [], figures }) =>
    lines(
      '<section>',
      ...escapeHtml(text)
        .split(/\n{2,}/)
        .map((paragraph) => `<p>${partsOfText(paragraph).map(slanted).join(' ')}</p>`),
      figures,
      ...choices.map(escapeHtml).map((choice) => `<hc-btn send="${choice}">${choice}</hc-btn>`),
      '</section>',
    ),
}

const slanted = ({ text, isDeed }: ReturnType<typeof partsOfText>[number]) =>
  isDeed ? `<i>${text}</i>` : text
