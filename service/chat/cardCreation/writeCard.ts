import type { LocaleCode } from '@/i18n'
import type { Message } from '../message'
import type { Role } from '../../roles/role'
import { looks } from '../../content/looks'
import { roleIdeas, type RoleIdea } from '../../content/roleIdeas'
import { randomOf } from '../../content/random'
import { longest } from '../../studio/roles/write'
import { readCharacter } from '../../studio/roles/writtenCharacter'
import { shortened, type Translations } from '../../frame/words'
import { agreedName } from '../../hearing/agreedName'
import { sheOrHe } from '../../hearing/sheOrHe'
import { spokenLanguage } from '../../hearing/spokenLanguage'
import { answerAsJson } from '../../model/json'
import { configuredModel } from '../../model/languageModel'

type Card = Pick<
  Role,
  'roleName' | 'roleDesc' | 'roleDetailDesc' | 'roleWelcome' | 'roleAvatar' | 'roleBackground'
>

const task =
  'Below is a conversation in which a user invents a character for role-play. Make the character of it. Answer an object with the texts roleName, roleDesc (one or two sentences that make somebody want to talk to them), roleDetailDesc (all that was said about them, in full) and roleWelcome (their first message). Write in the language of the user.'

/** What anybody may say first, whoever they are. */
const greeting: Translations = {
  en: 'There you are. I’d been wondering who would come. Where shall we begin?',
  'zh-Hans': '你来了。我一直在想，来的会是谁。我们从哪儿说起？',
  ja: '来たね。誰が来るのか、ずっと考えていたよ。どこから始めようか？',
  ko: '왔군요. 누가 올지 내내 궁금했어요. 어디서부터 시작할까요?',
}

/** Makes a character of what was said. Rejects when nothing comes of it. */
export async function writeCard(
  said: Message[],
  language: LocaleCode,
  begins: () => void,
): Promise<Card> {
  const told = said.filter(({ chatRole }) => chatRole !== 'AI').map((one) => one.chatMessage)
  // People and tests see a failure by asking for it.
  if (told.some((text) => text.includes('[fail]'))) throw new Error('asked to fail')
  const model = configuredModel()
  if (!model) {
    const spoken = spokenLanguage({ language, messages: said })
    const idea = ideaLike(told.join('\n'))
    const [inventedName] = idea[spoken]
    const [roleDesc = ''] = told
    return {
      roleName: shortened(agreedName({ messages: said }) ?? inventedName, longest.roleName),
      roleDesc: roleDesc.slice(0, longest.roleDesc),
      roleDetailDesc: told.join('\n').slice(0, longest.roleDetailDesc),
      roleWelcome: greeting[spoken],
      ...picturesOf(idea),
    }
  }
  const content = said.map((one) => `${one.chatRole}: ${one.chatMessage}`).join('\n\n')
  const question = { system: task, messages: [{ role: 'user' as const, content }] }
  const character = readCharacter(await answerAsJson(model, question, begins))
  return { ...character, ...picturesOf(ideaLike([...told, character.roleDetailDesc].join('\n'))) }
}

/** Lends its face, and a name where none was agreed on. A beard doesn’t suit everybody. */
function ideaLike(told: string): RoleIdea {
  const sex = sheOrHe(told)
  const fitting = Object.values(roleIdeas).filter((idea) =>
    sex ? idea.sex === sex : !looks[idea.look].extras!.includes('beard'),
  )
  return fitting[Math.floor(randomOf(told)() * fitting.length)]!
}

const picturesOf = ({ look }: RoleIdea) => ({
  roleAvatar: `/pictures/portraits/${look}/avatar.svg`,
  roleBackground: `/pictures/portraits/${look}/cover.svg`,
})
