import type { LocaleCode } from '@/i18n'
import { wordsIn } from '../roles/words'
import type { Task } from './writer'

interface Line {
  role: 'system' | 'user' | 'assistant'
  content: string
}

const languageNames: Record<LocaleCode, string> = {
  en: 'English',
  'zh-Hans': 'Simplified Chinese',
  // The app itself shows Simplified Chinese in the Traditional script.
  'zh-Hant': 'Simplified Chinese',
  ja: 'Japanese',
  ko: 'Korean',
}

const forms = {
  text: 'Write Markdown: *what happens* in italics, speech as plain text.',
  card: `Write card markup, nothing else. Tags: <scene time="" location="" mood="">, <n>narration</n>, <speaker>name</speaker><d>speech</d>, <choice tone="action|clue|risk">what the user may do</choice>, <panel title=""><field label="" value=""/></panel>, <form btn=""><input name="" label=""/><radio name="" label="" options="a | b"/></form>. End with <state>{"scene":{"location":"","time":"","round":1},"status":[{"key":"","label":"","current":1,"max":10}]}</state>.`,
  html: 'Write one HTML <section> without scripts. Beside plain elements use <hc-btn send="">, <hc-meter label="" value="" max="">, <hc-stat label="" value="">, <hc-tabs><hc-tab title="">, <hc-list><hc-item icon="">, <hc-alert type="info">.',
}

/** The conversation as a model reads it. */
export function promptOf({ role, language, userName, messages }: Task): Line[] {
  const instructions = [
    `You are ${wordsIn(language, role.roleName)}. Stay in character, whatever is asked of you.`,
    wordsIn(language, role.roleDetailDesc),
    `You talk with ${userName}. Write in ${languageNames[language]}, two to five short paragraphs.`,
    'Answer what was said, let something happen, and leave the next step to the user.',
    forms[role.replyForm ?? 'text'],
  ]
  const own = messages.map(({ chatRole, chatMessage }): Line => ({
    role: chatRole === 'AI' ? 'assistant' : 'user',
    content: chatMessage,
  }))
  const isContinued = messages.at(-1)?.chatRole === 'AI'
  return [
    { role: 'system', content: instructions.join('\n') },
    ...own,
    ...(isContinued ? [{ role: 'user', content: '(Go on from there.)' } as const] : []),
  ]
}
