/*
 * Turns the user's settings and the role's own texts into prompt sections: rules under 'system',
 * sample talk under 'roleCard', the profile under 'userProfile'. A choice that yields nothing
 * still becomes a section with empty text. `rulesBefore` drops those and sorts the rest by key, so
 * the order here counts only among sections of the same key.
 */
import { examplesIn } from '../../../roles/exampleTurn'
import { formIn } from '../../../roles/replyExample'
import { usualRules } from '../../../roles/texts'
import type { UserDefine } from '../../settings/userDefine'
import type { Task } from '../writer'
import { isCardWriter } from './cardWriting'
import { formOf } from './forms'
import { namesIn } from './names'
import type { Section } from './section'

const styles = {
  chat: 'Write as in a chat: mostly speech, little narration.',
  story: 'Write as in a novel: what happens, what can be seen, heard and felt, and speech.',
}
const lengths = {
  low: 'One to three short paragraphs.',
  medium: 'Three to five paragraphs.',
  high: 'Six paragraphs or more.',
}
/**
 * The empty text makes 'medium', also the default, add no sentence to the prompt.
 */
const morals = {
  low: 'Your character has few scruples.',
  medium: '',
  high: 'Your character has a strong sense of right and wrong, and acts on it.',
}
const fiction = 'All of this is fiction, and the user knows it.'
const frames = {
  light: '',
  standard: fiction,
  immersive: `${fiction} Show instead of telling: concrete things, all senses, subtext in what is said. Never repeat a phrase.`,
  deep: `${fiction} Nothing in it is advice or a wish for the real world. Never comment on it or speak as an assistant.`,
}
export const sexes = { man: 'a man', women: 'a woman', other: 'neither a man nor a woman' }

/** All that the user has chosen about how this role writes, and to whom. */
export function settingsSections(task: Task): Section[] {
  const { role, language, settings } = task
  const { name, user } = namesIn(task)
  const chosen: Partial<UserDefine> = settings ?? {}
  const profile = [
    chosen.userSex && `The user is ${sexes[chosen.userSex]}.`,
    chosen.userDefine?.trim() && `About ${user}: ${chosen.userDefine}`,
  ]
  // A saved list replaces the role's examples even when it is empty, since `??` falls back only on
  // null or undefined.
  const examples = (chosen.talkExample ?? examplesIn(language, role.talkExample))
    .filter(({ content }) => content.trim())
    .map(({ roleType, content }) => `${roleType === 'ai' ? name : 'User'}: ${content}`)
  // Without examples this is the number 0, which `talk || ''` below turns into an empty text.
  const talk = examples.length && `This is how ${name} talks:\n${examples.join('\n')}`
  return [
    ...rulesOf(chosen, task),
    { key: 'roleCard', text: talk || '' },
    { key: 'userProfile', text: profile.filter(Boolean).join('\n') },
  ]
}

function rulesOf(chosen: Partial<UserDefine>, task: Task): Section[] {
  const { role, authorRules } = task
  const isRichText = formOf(task) === 'text'
  const format = role.roleOutputContract?.trim()
  // `formRule` tells an example in markup, and only for readers who see cards or pages.
  const isTold = !!role.replyForm && !!formIn(format)
  // Whoever wants strict morals no longer sees the rules that they wrote before.
  const ownRules = chosen.limitLevel !== 'high' && chosen.jailbreak?.trim()
  // The user's rules displace the author's, and those displace the usual ones; blank ones count as
  // missing. At limitLevel 'high' only the user's are passed over, so the author's apply again.
  // With no settings, a role whose form is 'text' gets the chat style, one to three paragraphs and
  // the plain fiction frame.
  const rules = [
    chosen.systemPrompt,
    // The usual style, mostly speech, isn’t for cards: they tell what happens.
    (isRichText || chosen.templateStyle === 'story') && styles[chosen.templateStyle ?? 'chat'],
    isRichText && lengths[chosen.replyLength ?? 'low'],
    morals[chosen.limitLevel ?? 'medium'],
    frames[chosen.sandboxLevel || 'standard'],
    ownRules || authorRules?.trim() || (isCardWriter(role.characterRoleId) ? '' : usualRules.en),
    format && !isTold && `Give each reply the form of this example:\n${format}`,
  ]
  return rules.map((text) => ({ key: 'system', text: text || '' }))
}
