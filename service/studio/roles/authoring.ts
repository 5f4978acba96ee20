/*
 * Answers what an author needs before and while writing a character: ready templates, tags, the
 * usual rules and a freshly invented role. The first three come from fixed content and vary only
 * with the language of the call. Inventing asks the configured model, or picks one of the
 * templates where there is none, and both ways answer the same four texts. The last two endpoints
 * keep which version of a policy an account has acknowledged; they meet only through the id of the
 * stored record.
 */
import { randomInt } from 'node:crypto'
import type { LocaleCode } from '@/i18n'
import { endpoint } from '../../frame/endpoint'
import { line } from '../../frame/fields'
import { roleIdeas } from '../../content/roleIdeas'
import { usualRules } from '../../roles/texts'
import { defineKind } from '../../store/kind'
import { inTurn } from '../../model/inTurn'
import { answerAsJson } from '../../model/json'
import { configuredModel } from '../../model/languageModel'
import { readCharacter } from './writtenCharacter'
import { tagNames } from '../../roles/tags'
import { spokenIn } from '../../frame/words'

/** What an author is given to start from, and what is asked of them. */
const ideas = Object.entries(roleIdeas)

/**
 * An idea holds its texts as a list, so the order of the names here must match the order in
 * roleIdeas.
 */
const ideaIn = (language: LocaleCode, idea: (typeof ideas)[number][1]) => {
  const [roleName, roleDesc, roleDetailDesc, roleWelcome] = idea[spokenIn(language)]
  return { roleName, roleDesc, roleDetailDesc, roleWelcome }
}

const templates = endpoint('GET', '/ai/character/role/templete', {}, ({ language, origin }) => {
  const of = (sex: 'man' | 'women') =>
    ideas
      .filter(([, idea]) => idea.sex === sex)
      .map(([templateId, idea]) => ({
        templateId,
        ...ideaIn(language, idea),
        userName: '',
        roleAvatar: `${origin}/pictures/portraits/${idea.look}/avatar.svg`,
        roleBackground: `${origin}/pictures/portraits/${idea.look}/cover.svg`,
      }))
  return { manRoleList: of('man'), womenRoleList: of('women'), otherRoleList: [] }
})

const tags = endpoint('GET', '/ai/character/role/tag', {}, ({ language }) => ({
  roleTag: Object.values(tagNames).map((names) => ({ text: names[language], icon: '', type: 1 })),
}))

const rules = endpoint('GET', '/ai/character/role/getDefaultJailbreak', {}, ({ language }) => ({
  defaultJailbreak: usualRules[language],
}))

const wish = {
  system:
    'You invent characters for role-play: unusual and concrete. Answer an object with the texts roleName, roleDesc (one or two sentences that make somebody want to talk to them), roleDetailDesc (background, manner, wishes, fears, who the user is to them, and two lines that only they would say, in 150 words) and roleWelcome (their first message).',
  languages: { en: 'English', 'zh-Hans': 'Simplified Chinese', ja: 'Japanese', ko: 'Korean' },
}

/** Two by lot: asked the same each time, models invent the same kind of person. */
function drawThemes(): string {
  // The list is built anew for each call, so taking themes out of it leaves tagNames whole. What
  // the first draw took is gone for the second, so the two always come from different tags. At
  // least two tags must exist: randomInt(0) throws.
  const themes = Object.values(tagNames).map(({ en }) => en)
  const draw = () => themes.splice(randomInt(themes.length), 1)[0]
  return `${draw()} and ${draw()}`
}

const generate = endpoint(
  'GET',
  '/ai/character/generateRole',
  { account: 'required' },
  async ({ language, ...call }) => {
    const model = configuredModel()
    if (!model)
      return { roleInfo: ideaIn(language, ideas[Math.floor(Math.random() * ideas.length)]![1]) }
    const spoken = wish.languages[spokenIn(language)]
    const content = `A new character, in ${spoken}. Themes: ${drawThemes()}.`
    const messages = [{ role: 'user' as const, content }]
    // readCharacter throws when one of the four texts is missing, so an incomplete character is
    // never answered as a role.
    const answer = await inTurn(call, (signal) =>
      answerAsJson(model, { system: wish.system, messages, signal }),
    )
    return { roleInfo: readCharacter(answer) }
  },
)

/** Rules that an account says it has read. */
interface Acknowledged {
  /**
   * Account, policy and version, joined by spaces. The owner is read back from what stands before
   * the first space, so an account id must not contain one.
   */
  id: string
  ackAt: string
}
const acknowledgements = defineKind<Acknowledged>({
  name: 'policyAck',
  id: ({ id }) => id,
  owner: { kind: 'account', id: ({ id }) => id.split(' ')[0]! },
})
const ofPolicy = { policyKey: line, policyVersion: line }

const readAck = endpoint(
  'GET',
  '/ai/account/policy-ack',
  { account: 'required', fields: ofPolicy },
  ({ fields: { policyKey, policyVersion }, account, store }) => {
    // Must be built just as in writeAck, or no acknowledgement is found. As the version is part of
    // it, having read "terms 1" says nothing about "terms 2".
    const id = `${account.accountId} ${policyKey} ${policyVersion}`
    const known = store.get(acknowledgements, id)
    return { data: { acknowledged: !!known, ackAt: known?.ackAt } }
  },
)

const writeAck = endpoint(
  'POST',
  '/ai/account/policy-ack',
  { account: 'evenBanned', fields: ofPolicy },
  ({ fields: { policyKey, policyVersion }, account, store }) => {
    const id = `${account.accountId} ${policyKey} ${policyVersion}`
    // Acknowledging the same version again writes to the same id, with the new time.
    const { ackAt } = store.put(acknowledgements, { id, ackAt: new Date().toISOString() })
    return { data: { acknowledged: true, ackAt } }
  },
)

export const authoringEndpoints = [templates, tags, rules, generate, readAck, writeAck]
