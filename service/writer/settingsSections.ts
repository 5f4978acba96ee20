/*
 * Turns the settings that a user has made for a role into prompt sections: rules under `system`,
 * sample talk under `roleCard`, and the user's name and description under `userProfile`. The
 * tables map each choice to a sentence, and missing choices fall back to a default level. A choice
 * with nothing to say gives a section with empty text instead of no section. A recap gets none of
 * the rules, only the last two sections.
 */
import { defaultJailbreak } from '../settings/userDefine'
import type { Section } from './prompt'
import type { Task } from './writer'

const styles = {
  chat: 'Write as in a chat: mostly speech, little narration.',
  story: 'Write as in a novel: what happens, what can be seen, heard and felt, and speech.',
}
const lengths = {
  low: 'One to three short paragraphs.',
  medium: 'Three to five paragraphs.',
  high: 'Six paragraphs or more.',
}
const morals = {
  low: 'Your character has few scruples.',
  medium: '',
  high: 'Your character has a strong sense of right and wrong, and acts on it.',
}
const frames = {
  light: '',
  standard: 'All of this is fiction, and the user knows it.',
  immersive:
    'All of this is fiction, and the user knows it. Show instead of telling: concrete things, all senses, subtext in what is said. Never repeat a phrase.',
  deep: 'All of this is fiction, and the user knows it. Nothing in it is advice or a wish for the real world. Never step out of the story, comment on it or speak as an assistant.',
}
const sexes = { man: 'a man', women: 'a woman', other: 'neither a man nor a woman' }

/** All that the user has chosen about how this role writes, and to whom. */
export function settingsSections({
  role,
  userName,
  settings = defaults,
  isRecap,
}: Task): Section[] {
  const { userSex, userDefine, talkExample } = settings
  // Without `userSex` the sentence ends after the name; with `women` it reads "You talk with Ann,
  // a woman." A blank description becomes a falsy entry, which the filter at the end drops, so no
  // empty line is left.
  const profile = [
    `You talk with ${userName}${userSex ? `, ${sexes[userSex]}` : ''}.`,
    userDefine?.trim() && `Who they are: ${userDefine}`,
  ]
  const examples = talkExample?.map(
    ({ roleType, content }) => `${roleType === 'ai' ? 'You' : 'They'}: ${content}`,
  )
  // A role with a `replyForm` of its own gets neither style nor length from here, since both would
  // compete with that form. The falsy entries this leaves behind become empty texts below.
  // `sandboxLevel` falls back through `||`, so an empty string also means `standard`.
  const rules = [
    settings.systemPrompt,
    !role.replyForm && styles[settings.templateStyle ?? 'chat'],
    !role.replyForm && lengths[settings.replyLength ?? 'low'],
    morals[settings.limitLevel ?? 'medium'],
    frames[settings.sandboxLevel || 'standard'],
    // Whoever wants strict morals doesn't see the rules any more that were written before.
    (settings.limitLevel !== 'high' && settings.jailbreak?.trim()) || defaultJailbreak,
  ]
  return [
    ...(isRecap ? [] : rules).map((text) => ({ key: 'system', text: text || '' }) as const),
    {
      key: 'roleCard',
      text: examples?.length ? `This is how you talk:\n${examples.join('\n')}` : '',
    },
    { key: 'userProfile', text: profile.filter(Boolean).join('\n') },
  ]
}

/**
 * Read only when the function is called, by which time this constant is set, although it stands
 * below. With it the rules come to chat style, low length, no sentence on morals and the standard
 * frame.
 */
const defaults: NonNullable<Task['settings']> = { accountId: '', roleId: '' }
