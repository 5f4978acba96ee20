import type { SegmentKey } from '@/chat/session/breakdown/report'
import type { LocaleCode } from '@/i18n'
import { wordsIn } from '../../frame/words'
import type { Line, Question } from '../../model/languageModel'
import { sizeOfLine } from '../../model/context'
import { beginningOf } from '../../model/tokens'
import type { Message } from '../message'
import { afterTalk, beforeTalk, rememberedWith } from './mods'
import { settingsSections } from './settingsSections'
import { partOfAsides, partOfRecap, talkOf } from './talk'
import type { Task } from './writer'

/** A part of what a model reads. Its key is that of the prompt breakdown, which counts it. */
export interface Section {
  key: SegmentKey
  text: string
}

/** All that a model reads for one reply: what it is told, then what was said. */
export interface Prompt {
  told: Section[]
  said: Said[]
}

type Said = Section & Pick<Line, 'role'>

/** What seldom changes comes first, since a model reads an unchanged beginning faster. */
const readingOrder: SegmentKey[] = [
  'system',
  'roleCard',
  'mod',
  'userProfile',
  'directive',
  'summary',
]

/** What the talk brings to mind changes often, and stands beside the last message. */
const asideOrder: SegmentKey[] = ['notepad', 'worldbook', 'memory']

const forms = {
  text: 'Write Markdown: *what happens* in italics, speech as plain text.',
  card: `Write card markup, nothing else. Tags: <scene time="" location="" mood="">, <n>narration</n>, <speaker>name</speaker><d>speech</d>, <choice tone="action|clue|risk">what the user may do</choice>, <panel title=""><field label="" value=""/></panel>, <form btn=""><input name="" label=""/><radio name="" label="" options="a | b"/></form>. End with <state>{"scene":{"location":"","time":"","round":1},"status":[{"key":"","label":"","current":1,"max":10}]}</state>.`,
  html: 'Write one HTML <section> without scripts. Beside plain elements use <hc-btn send="">, <hc-meter label="" value="" max="">, <hc-stat label="" value="">, <hc-tabs><hc-tab title="">, <hc-list><hc-item icon="">, <hc-alert type="info">.',
}

const goOn = '(Go on from there.)'
const sumUp =
  '(Leave the story for a moment. Sum up all that has happened, so that you can go on without these messages: who is where, what was done, found and promised. Plain sentences, no greeting.)'

/** With a request, the model is asked for that in place of a reply. */
export function promptOf(task: Task, request = task.isRecap && recapRequest(task)): Prompt {
  const { mods = [] } = task
  const told = toldTo(task)
  const said = talkOf(task, [...told, ...rulesAfter(task)]).read.map(
    ({ chatRole, chatMessage }): Said => ({
      key: 'history',
      role: chatRole === 'AI' ? 'assistant' : 'user',
      text: rememberedWith(mods, chatMessage),
    }),
  )
  if (request) return { told, said: [...said, spoken({ key: 'currentInput', text: request })] }
  if (said.at(-1)?.role === 'assistant') said.push(spoken({ key: 'history', text: goOn }))
  const last = said.pop()
  if (!last) return { told, said }
  const current: Said = { ...last, key: 'currentInput' }
  const around = [asidesOf(task), rulesAfter(task)].map((sections) => sections.map(spoken))
  return { told, said: [...said, ...around[0]!, current, ...around[1]!] }
}

const spoken = (section: Section): Said => ({ ...section, role: 'user' })

const recapRequest = ({ settings }: Task) =>
  [sumUp, settings?.compactExtraInstruction?.trim()].filter(Boolean).join('\n')

/** What the next reply no longer reads, and no recap tells of. */
export const forgottenIn = (task: Task): Message[] =>
  talkOf(task, [...toldTo(task), ...rulesAfter(task)]).forgotten

const rulesAfter = ({ isRecap, mods = [] }: Task) => afterTalk(isRecap ? [] : mods)

function toldTo(task: Task): Section[] {
  const { role, language, sections = [], mods = [], messages } = task
  const { isRecap, isPlain, holds = Infinity } = task
  const recap = messages.find(({ isSummary }) => isSummary)?.chatMessage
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
    {
      key: 'summary',
      text: recap ? `What happened before:\n${beginningOf(recap, holds * partOfRecap)}` : '',
    },
  ]
  return inOrder(told, readingOrder)
}

/** The sections of these keys that say something. */
const inOrder = (sections: Section[], order: SegmentKey[]) =>
  order.flatMap((key) => sections.filter((one) => one.key === key && one.text.trim()))

/** What a model is taken to hold that doesn’t tell. */
const usualContext = 8192

/** What the talk brings to mind, as far as there is room for it: it is read anew each time. */
function asidesOf({ sections = [], memories = [], holds = usualContext }: Task): Section[] {
  const remembered = memories.map((text): Section => ({
    key: 'memory',
    text: `You remember: ${text}`,
  }))
  let left = holds * partOfAsides
  return inOrder([...sections, ...remembered], asideOrder).flatMap(({ key, text }) => {
    const told = beginningOf(text, left)
    left -= sizeOfLine(told)
    return told ? [{ key, text: `(${told})` }] : []
  })
}

export const questionOf = ({ told, said }: Prompt): Question => ({
  system: told.map(({ text }) => text).join('\n\n'),
  messages: said.map(({ role, text }) => ({ role, content: text })),
})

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
