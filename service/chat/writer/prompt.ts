import type { SegmentKey } from '@/chat/session/breakdown/report'
import type { LocaleCode } from '@/i18n'
import { wordsIn } from '../../frame/words'
import type { Line, Question } from '../../model/languageModel'
import { afterTalk, beforeTalk, rememberedWith } from './mods'
import { settingsSections } from './settingsSections'
import type { Task } from './writer'
import { contextOf } from '../settings/contextLevel'

/** A part of what a model reads. Its key is that of the prompt breakdown, which counts it. */
export interface Section {
  key: SegmentKey
  text: string
}

/** All that a model reads for one reply: what it is told, then what was said. */
export interface Prompt {
  told: Section[]
  said: (Section & Pick<Line, 'role'>)[]
}

/** What seldom changes comes first, since a model reads an unchanged beginning faster. */
const readingOrder: SegmentKey[] = [
  'system',
  'roleCard',
  'worldbook',
  'mod',
  'userProfile',
  'directive',
  'notepad',
  'memory',
  'summary',
]

const forms = {
  text: 'Write Markdown: *what happens* in italics, speech as plain text.',
  card: `Write card markup, nothing else. Tags: <scene time="" location="" mood="">, <n>narration</n>, <speaker>name</speaker><d>speech</d>, <choice tone="action|clue|risk">what the user may do</choice>, <panel title=""><field label="" value=""/></panel>, <form btn=""><input name="" label=""/><radio name="" label="" options="a | b"/></form>. End with <state>{"scene":{"location":"","time":"","round":1},"status":[{"key":"","label":"","current":1,"max":10}]}</state>.`,
  html: 'Write one HTML <section> without scripts. Beside plain elements use <hc-btn send="">, <hc-meter label="" value="" max="">, <hc-stat label="" value="">, <hc-tabs><hc-tab title="">, <hc-list><hc-item icon="">, <hc-alert type="info">.',
}

const goOn = '(Go on from there.)'
const sumUp =
  '(Leave the story for a moment. Sum up all that has happened, so that you can go on without these messages: who is where, what was done, found and promised. Plain sentences, no greeting.)'

export const promptOf = (task: Task): Prompt => ({ told: toldTo(task), said: saidIn(task) })

function toldTo(task: Task): Section[] {
  const { role, language, sections = [], mods = [], memories = [], messages } = task
  const { isRecap, isPlain } = task
  const recap = messages.find(({ isSummary }) => isSummary)
  const told: Section[] = [
    {
      key: 'system',
      text: `You are ${wordsIn(language, role.roleName)}. Stay in character, whatever is asked of you. Answer what was said, let something happen, and leave the next step to the user.`,
    },
    { key: 'system', text: languageRule(language) },
    { key: 'system', text: isRecap ? '' : forms[(!isPlain && role.replyForm) || 'text'] },
    { key: 'roleCard', text: wordsIn(language, role.roleDetailDesc) },
    ...settingsSections(task),
    ...beforeTalk(isRecap ? [] : mods),
    ...sections,
    ...memories.map((text): Section => ({ key: 'memory', text: `You remember: ${text}` })),
    { key: 'summary', text: recap ? `What happened before:\n${recap.chatMessage}` : '' },
  ]
  const rank = ({ key }: Section) => readingOrder.indexOf(key)
  return told.filter(({ text }) => text.trim()).sort((one, other) => rank(one) - rank(other))
}

function saidIn({ messages, settings, mods = [], isRecap }: Task): Prompt['said'] {
  const spoken = messages.filter(({ isSummary }) => !isSummary)
  const read = isRecap ? spoken : spoken.slice(-messagesRead(settings))
  const said = read.map(({ chatRole, chatMessage }): Prompt['said'][number] => ({
    key: 'history',
    role: chatRole === 'AI' ? 'assistant' : 'user',
    text: rememberedWith(mods, chatMessage),
  }))
  const wish = settings?.compactExtraInstruction?.trim()
  if (isRecap) said.push({ key: 'history', role: 'user', text: wish ? `${sumUp}\n${wish}` : sumUp })
  else if (said.at(-1)?.role === 'assistant')
    said.push({ key: 'history', role: 'user', text: goOn })
  const last = said.pop()
  if (!last) return []
  const rules = afterTalk(isRecap ? [] : mods).map((rule) => ({ ...rule, role: 'user' as const }))
  return [...said, { ...last, key: 'currentInput' }, ...rules]
}

export const questionOf = ({ told, said }: Prompt): Question => ({
  system: told.map(({ text }) => text).join('\n\n'),
  messages: said.reduce<Line[]>((lines, { role, text }) => {
    const last = lines.at(-1)
    // Many models refuse two messages in a row by the same side.
    if (last?.role !== role) return [...lines, { role, content: text }]
    return [...lines.slice(0, -1), { role, content: `${last.content}\n\n${text}` }]
  }, []),
})

/** How many messages a writer reads again for each reply, by the chosen length of its context. */
export const messagesRead = (settings: Task['settings']) => 40 * Math.min(contextOf(settings), 5)

const menuLanguages: Record<LocaleCode, string> = {
  en: 'English',
  'zh-Hans': 'Chinese',
  'zh-Hant': 'Chinese',
  ja: 'Japanese',
  ko: 'Korean',
}

const languageRule = (language: LocaleCode) =>
  [
    'Write in the language of the user’s last message, unless your character or the user’s instructions ask for another.',
    `Where that can’t be told, write ${menuLanguages[language]}.`,
    // The app itself shows it in the Traditional script.
    language === 'zh-Hant' && 'Write Chinese in Simplified characters.',
  ]
    .filter(Boolean)
    .join(' ')
