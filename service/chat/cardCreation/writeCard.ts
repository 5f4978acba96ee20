import { randomUUID } from 'node:crypto'
import type { LocaleCode } from '@/i18n'
import { shortened, type Translations } from '../../frame/words'
import { agreedName } from '../../hearing/agreedName'
import { spokenLanguage } from '../../hearing/spokenLanguage'
import { capacityOf, roomForPrompt } from '../../model/context'
import { answerAsJson } from '../../model/json'
import { configuredModel } from '../../model/languageModel'
import { sizeOfLine } from '../../model/tokens'
import { readGreeting } from '../../roles/greeting'
import { exampleWith } from '../../roles/replyExample'
import type { Role } from '../../roles/role'
import { longest } from '../../studio/roles/write'
import type { Message } from '../message'
import { withoutIdeas } from '../writer/marked'
import { lookOf } from './cardLook'
import { ideaLike, lookLike, picturesOf } from './face'
import { readCard, type WrittenCard } from './writtenCard'

type Texts = 'roleName' | 'roleDesc' | 'roleDetailDesc' | 'roleWelcome'
type Form = 'replyForm' | 'roleOutputContract' | 'theme' | 'htmlTheme'

export interface Card {
  /** All that a card says of its role; what another card has said is gone. */
  role: Pick<Role, Texts | Form>
  face: Pick<Role, 'roleAvatar' | 'roleBackground'>
  /** What its own face shows. */
  picture?: string
}

export interface Wish {
  summaryMode: 'smart' | 'none'
  /** Its replies are pages in place of cards. */
  skipV3: boolean
  language: LocaleCode
}

const contents = {
  none: 'all that was said, in full',
  smart: 'what was agreed on in the end, worked out so that it can be played at once',
}

const taskFor = ({ summaryMode }: Wish) =>
  `Below is a talk in which a user invents a character or a small game, which others will play in a chat. Make a card of it: ${contents[summaryMode]}. Write in the language of the user. Answer an object with
"roleName": what the character is called, or who leads the game,
"roleDesc": one or two sentences that make somebody want to begin,
"roleDetailDesc": what only the one knows who plays the character: who they are and how they talk, the places, every rule with its numbers, how it is won and lost, and all that players are to find out, with its solution. Somebody who plays well wins, somebody careless loses: count it through,
"roleWelcome": the first message, at most 80 words: between stars what happens, then what the character says,
"choices": three short answers that a player could give to it,
"figures": up to four things that the player sees counted. Each is a text with an emoji, a name of one or two words, a colon, the number at the beginning and, where there is a highest one, a slash and that number. Nothing is counted in a mere talk: an empty list,
"colours": two texts like #1a2b3c that suit it: the ground of the cards, and a colour that shines on it,
"letters": one of the English words book, plain, machine and round, whichever suits it,
"picture": what a painter needs to know, in English and without names: a woman, a man or whatever else it is, age, face, hair, clothes, what they do, the place and the light. At most 50 words.`

/** What anybody may say first, whoever they are. */
const greeting: Translations = {
  en: 'There you are. I’d been wondering who would come. Where shall we begin?',
  'zh-Hans': '你来了。我一直在想，来的会是谁。我们从哪儿说起？',
  ja: '来たね。誰が来るのか、ずっと考えていたよ。どこから始めようか？',
  ko: '왔군요. 누가 올지 내내 궁금했어요. 어디서부터 시작할까요?',
}

/** Makes a character of what was said. Rejects when nothing comes of it. */
export async function writeCard(said: Message[], wish: Wish, begins: () => void): Promise<Card> {
  const told = said.filter(({ chatRole }) => chatRole !== 'AI').map((one) => one.chatMessage)
  // People and tests see a failure by asking for it.
  if (told.some((text) => text.includes('[fail]'))) throw new Error('asked to fail')
  const model = configuredModel()
  if (!model) return cardWithoutModel(said, told, wish)
  const system = taskFor(wish)
  const room = roomForPrompt(capacityOf(model) ?? Infinity) - sizeOfLine(system)
  const messages = [{ role: 'user' as const, content: talkIn(said, room) }]
  const card = readCard(await answerAsJson(model, { system, messages }, begins))
  const { picture, roleDetailDesc } = card
  const look = lookLike(picture, [...told, roleDetailDesc].join('\n'))
  return { role: roleOf(card, wish), face: picturesOf(look), picture }
}

/** What doesn’t fit is told by the last recap: what was agreed on last stands at the end. */
function talkIn(said: Message[], room: number): string {
  const lines = said
    .filter(({ isSummary }) => !isSummary)
    .map((one) => `${one.chatRole === 'AI' ? 'Assistant' : 'User'}: ${withoutIdeas(one)}`)
  const recap = said.findLast(({ isSummary }) => isSummary)?.chatMessage
  const newest = newestOf(lines, room)
  if (!recap || newest.length === lines.length) return newest.join('\n\n')
  const before = `What was said before:\n${recap}`
  return [before, ...newestOf(lines, room - sizeOfLine(before))].join('\n\n')
}

/** As many as there is room for, and the last one in any case. */
function newestOf(lines: string[], room: number): string[] {
  let left = room
  const first = lines.findLastIndex((line) => (left -= sizeOfLine(line)) < 0) + 1
  return lines.slice(Math.min(first, lines.length - 1))
}

/** Without choices and figures it is somebody to talk with, as any other character. */
function roleOf(card: WrittenCard, { skipV3 }: Wish): Card['role'] {
  const { roleName, roleDesc, roleDetailDesc, roleWelcome, choices, figures, look } = card
  const texts = { roleName, roleDesc, roleDetailDesc, roleWelcome }
  if (!choices.length && !figures.length) return { ...plainForm, ...texts }
  const replyForm = skipV3 ? 'html' : 'card'
  const answers = choices.map((choice) => `\n- ${choice}`).join('')
  const { text } = readGreeting({ roleWelcome }, 'en')
  return {
    ...texts,
    roleWelcome: `${text.slice(0, longest.roleWelcome - answers.length - 1)}\n${answers}`.trimEnd(),
    replyForm,
    roleOutputContract: exampleWith(replyForm, figures),
    ...lookOf(replyForm, look, `theme-${randomUUID()}`),
  }
}

const plainForm = {
  replyForm: undefined,
  roleOutputContract: '',
  theme: undefined,
  htmlTheme: undefined,
}

function cardWithoutModel(said: Message[], told: string[], { language }: Wish): Card {
  const spoken = spokenLanguage({ language, messages: said })
  const idea = ideaLike(told.join('\n'))
  const [inventedName] = idea[spoken]
  const [roleDesc = ''] = told
  return {
    role: {
      ...plainForm,
      roleName: shortened(agreedName({ messages: said }) ?? inventedName, longest.roleName),
      roleDesc: roleDesc.slice(0, longest.roleDesc),
      roleDetailDesc: told.join('\n').slice(0, longest.roleDetailDesc),
      roleWelcome: greeting[spoken],
    },
    face: picturesOf(idea.look),
  }
}
