import { changesIn } from '@/ui/drafts/changesIn'
import { shortened, type Translations } from '../../frame/words'
import { agreedName } from '../../hearing/agreedName'
import { spokenLanguage } from '../../hearing/spokenLanguage'
import { capacityOf } from '../../model/context'
import { answerAsJson } from '../../model/json'
import { configuredModel } from '../../model/languageModel'
import { readGreeting } from '../../roles/greeting'
import { exampleWith } from '../../roles/replyExample'
import { longest, type Role } from '../../roles/role'
import { characterIn } from '../../studio/roles/writtenCharacter'
import type { CardTask, ChosenLook } from '../cardTask'
import { cardQuestion, changeIn, type Change } from './cardPrompt'
import { lookOf } from './cardLook'
import type { Told } from './endOfTalk'
import { ideaLike, lookLike, picturesOf } from './face'
import { isAnother } from './isAnother'
import { readCard, type WrittenCard } from './writtenCard'

/** What a card says of its role. */
export interface Card {
  /** The fields that change. In a new card, they replace all that described the one before. */
  role: Partial<Role>
  /** The face that the role borrows until its own is drawn. */
  face?: Pick<Role, 'roleAvatar' | 'roleBackground'>
  look?: ChosenLook
  /** The role in which only these fields change. Absent for a new card. */
  changed?: Role
}

/** What anybody may say first, whoever they are. */
const greeting: Translations = {
  en: 'There you are. I’d been wondering who would come. Where shall we begin?',
  'zh-Hans': '你来了。我一直在想，来的会是谁。我们从哪儿说起？',
  ja: '来たね。誰が来るのか、ずっと考えていたよ。どこから始めようか？',
  ko: '왔군요. 누가 올지 내내 궁금했어요. 어디서부터 시작할까요?',
}

/** Makes a character of what was said, or changes the one that is there. Rejects when nothing comes of it. */
export async function writeCard(said: Told[], task: CardTask, begins: () => void): Promise<Card> {
  const told = said.filter(({ chatRole }) => chatRole !== 'AI').map((one) => one.chatMessage)
  const model = configuredModel()
  if (!model) return cardWithoutModel(said, told, task)
  const change = task.made && changeIn(said, task.made, task.language)
  const holds = capacityOf(model) ?? Infinity
  const question = cardQuestion(said, { ...task, holds }, change)
  const answer = await answerAsJson(model, question, begins)
  return change ? changedCard(answer, change, task) : newCard(readCard(answer), told, task)
}

function newCard(card: WrittenCard, told: string[], task: CardTask): Card {
  return {
    role: roleOf(card, task),
    face: faceOf(card, told),
    look: chosenIn(card),
  }
}

/** What an answer leaves out stays, and so does all that its author has made of the rest. */
function changedCard(answer: unknown, { role, card }: Change, task: CardTask): Card {
  const named = Object.entries(characterIn(answer) ?? {})
  // A model that names all leaves empty what stays. Else an empty list takes away what was there.
  const namesAll = named.some(([, value]) => value === '' || value === null)
  const written = namesAll ? named.filter(([, value]) => String(value ?? '')) : named
  const before = readCard(card, card)
  const now = readCard({ ...card, ...Object.fromEntries(written) }, card)
  // Whoever overwrites a card keeps what its author added to it.
  if (!task.targetRoleId && isAnother(now, before)) return newCard(now, [], task)
  const changes = changesIn(roleOf(now, task, role), roleOf(before, task, role))
  const hasNewFace = now.picture !== before.picture
  if (!hasNewFace && !Object.keys(changes).length) throw new Error('the model changed nothing')
  return {
    role: changes,
    face: hasNewFace ? faceOf(now) : undefined,
    look: chosenIn(now),
    changed: role,
  }
}

const faceOf = ({ picture, roleDetailDesc }: WrittenCard, told: string[] = []) =>
  picturesOf(lookLike(picture, [...told, roleDetailDesc].join('\n')))

const chosenIn = ({ look, picture }: WrittenCard): ChosenLook => ({
  colours: [look.ground, look.key],
  letters: look.letters,
  picture,
})

/** A card without choices and figures is somebody to talk with, as any other character. */
function roleOf(card: WrittenCard, { skipV3, taskId }: CardTask, before?: Role) {
  const { roleName, roleDesc, roleDetailDesc, roleWelcome, choices, figures, look } = card
  const texts = { roleName, roleDesc, roleDetailDesc, roleWelcome }
  if (!choices.length && !figures.length) return { ...plainForm, ...texts }
  const replyForm = before?.replyForm ?? (skipV3 ? 'html' : 'card')
  const answers = choices.map((choice) => `\n- ${choice}`).join('')
  const { text } = readGreeting({ roleWelcome }, 'en')
  return {
    ...texts,
    roleWelcome: `${text.slice(0, longest.roleWelcome - answers.length - 1)}\n${answers}`.trimEnd(),
    replyForm,
    roleOutputContract: exampleWith(replyForm, figures, before?.roleOutputContract),
    ...lookOf(replyForm, look, `theme-${taskId}`),
  }
}

const plainForm = {
  replyForm: undefined,
  roleOutputContract: '',
  theme: undefined,
  htmlTheme: undefined,
}

function cardWithoutModel(said: Told[], told: string[], { language }: CardTask): Card {
  // People and tests see a failure by asking for it.
  if (told.some((text) => text.includes('[fail]'))) throw new Error('asked to fail')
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
