import { isGameRole } from '@/chat/guest/games'
import type { SegmentKey } from '@/chat/session/breakdown/report'
import { wordsIn } from '../../../frame/words'
import { tellsSex } from '../../../hearing/sheOrHe'
import { spokenLanguage } from '../../../hearing/spokenLanguage'
import type { Task } from '../writer'
import { cardWriting } from './cardWriting'
import { deedRule, formRule } from './forms'
import { beforeTalk } from './mods'
import { namesIn } from './names'
import type { Section } from './section'
import { settingsSections, sexes } from './settingsSections'

/** What seldom changes comes first, since a model reads an unchanged beginning faster. */
const readingOrder: SegmentKey[] = ['system', 'roleCard', 'mod', 'userProfile']

export const characterOf = ({ role, language, card }: Task): string =>
  card ?? wordsIn(language, role.roleDetailDesc).trim()

/** Who a model plays, and what it keeps to. The character may be told in part. */
export function rulesBefore(task: Task, character = characterOf(task)): Section[] {
  const { userName, mods = [] } = task
  const { name, user } = namesIn(task)
  const others = userName ? `${userName}, the user` : user
  const scene: Section[] = [
    {
      key: 'system',
      text: `You are ${name}, and play everybody but ${others}. ${deedRule(task)} Answer what was said, let something happen, and leave the next step open.`,
    },
    { key: 'system', text: formRule(task) },
    { key: 'system', text: gameRule(task) },
    { key: 'roleCard', text: character && `About ${name}:\n${character}` },
    { key: 'roleCard', text: sexRule(task) },
  ]
  const told: Section[] = [
    ...(cardWriting(task, character) ?? scene),
    { key: 'system', text: languageRule(task) },
    ...settingsSections(task),
    ...beforeTalk(mods),
  ]
  return readingOrder.flatMap((key) => told.filter((one) => one.key === key && one.text.trim()))
}

/** Authors may have left the sex that the wizard begins with, so the texts count more. */
function sexRule({ role, language }: Task): string {
  const { roleName, roleSex, roleDesc, roleDetailDesc, roleWelcome } = role
  const texts = [roleDesc, roleDetailDesc, roleWelcome].map((one) => wordsIn(language, one))
  return roleSex && !tellsSex(texts.join('\n'))
    ? `${wordsIn(language, roleName)} is ${sexes[roleSex]}.`
    : ''
}

/** What the user wants to be kept to, in their own words. */
export function standingInstructions(task: Task): Section[] {
  const { user } = namesIn(task)
  return (task.directives ?? []).map((text, index) => ({
    key: 'directive',
    text: `(In every reply${index ? '' : `, where “I” is ${user}`}: ${text})`,
    isAside: true,
  }))
}

/** The app counts the games that were played to their end, and knows it by these words. */
const gameRule = (task: Task) =>
  isGame(task)
    ? 'When a game is played, say “Game Over” once it is won or lost, and never before.'
    : ''

const isGame = ({ role, language }: Task) =>
  isGameRole({
    roleName: wordsIn(language, role.roleName),
    roleDesc: wordsIn(language, role.roleDesc),
  })

/** Languages that are known by their script. What is in Latin letters may be in any other. */
const surelyKnown = { 'zh-Hans': 'Chinese', ja: 'Japanese', ko: 'Korean' }

function languageRule(task: Task): string {
  const { user } = namesIn(task)
  const spoken = spokenLanguage(task)
  const known = spoken === 'en' ? `the language ${user} writes in` : surelyKnown[spoken]
  // The app itself shows Chinese in the Traditional script.
  const script = spoken === 'zh-Hans' && task.language === 'zh-Hant' ? 'Simplified ' : ''
  return `Write in ${script}${known}, unless the character or ${user} asks for another.`
}
