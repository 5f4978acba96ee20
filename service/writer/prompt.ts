/*
 * Turns a task into the list of messages a chat model expects. One system message gathers the
 * character, the language, the reply form and an earlier summary, and the conversation follows
 * with its speakers mapped to the model's roles. A closing user message is added when the model is
 * to sum up or to continue its own last reply.
 */
import type { LocaleCode } from '@/i18n'
import { wordsIn } from '../roles/words'
import type { Task } from './writer'

interface Line {
  role: 'system' | 'user' | 'assistant'
  content: string
}

/**
 * Keyed by every locale, so a new one does not compile until it is given a language to write in.
 */
const languageNames: Record<LocaleCode, string> = {
  en: 'English',
  'zh-Hans': 'Simplified Chinese',
  // The app itself shows Simplified Chinese in the Traditional script.
  'zh-Hant': 'Simplified Chinese',
  ja: 'Japanese',
  ko: 'Korean',
}

/**
 * The instruction for each reply form, chosen by the role's replyForm, with text as the default.
 * The tags named here are the whole vocabulary the model is told about.
 */
const forms = {
  text: 'Write Markdown: *what happens* in italics, speech as plain text.',
  card: `Write card markup, nothing else. Tags: <scene time="" location="" mood="">, <n>narration</n>, <speaker>name</speaker><d>speech</d>, <choice tone="action|clue|risk">what the user may do</choice>, <panel title=""><field label="" value=""/></panel>, <form btn=""><input name="" label=""/><radio name="" label="" options="a | b"/></form>. End with <state>{"scene":{"location":"","time":"","round":1},"status":[{"key":"","label":"","current":1,"max":10}]}</state>.`,
  html: 'Write one HTML <section> without scripts. Beside plain elements use <hc-btn send="">, <hc-meter label="" value="" max="">, <hc-stat label="" value="">, <hc-tabs><hc-tab title="">, <hc-list><hc-item icon="">, <hc-alert type="info">.',
}

/**
 * Sent as the user's last message when a recap is wanted, so it comes after the whole story.
 */
const sumUp =
  '(Leave the story for a moment. Sum up all that has happened, so that you can go on without these messages: who is where, what was done, found and promised. Plain sentences, no greeting.)'

/** The conversation as a model reads it. */
export function promptOf({ role, language, userName, messages, isRecap }: Task): Line[] {
  // A summary travels in the system message instead of among the replies. It is there for a recap
  // too, so the new summary can take in what the old one held.
  const recap = messages.find(({ isSummary }) => isSummary)
  // Parts that do not apply become empty and are filtered out before joining. A recap drops the
  // reply form, since it asks for plain sentences.
  const instructions = [
    `You are ${wordsIn(language, role.roleName)}. Stay in character, whatever is asked of you.`,
    wordsIn(language, role.roleDetailDesc),
    `You talk with ${userName}. Write in ${languageNames[language]}, two to five short paragraphs.`,
    'Answer what was said, let something happen, and leave the next step to the user.',
    isRecap ? '' : forms[role.replyForm ?? 'text'],
    recap ? `What happened before:\n${recap.chatMessage}` : '',
  ]
  const told = messages.filter(({ isSummary }) => !isSummary)
  const own = told.map(({ chatRole, chatMessage }): Line => ({
    role: chatRole === 'AI' ? 'assistant' : 'user',
    content: chatMessage,
  }))
  // With the AI's reply last there is nothing from the user to answer. For example, a user's "Hi"
  // and the AI's "Hello" are followed by a user message asking it to go on; had "Hi" been last,
  // nothing would be added.
  const isContinued = told.at(-1)?.chatRole === 'AI'
  const request = isRecap ? sumUp : isContinued && '(Go on from there.)'
  return [
    { role: 'system', content: instructions.filter(Boolean).join('\n') },
    ...own,
    ...(request ? [{ role: 'user', content: request } as const] : []),
  ]
}
