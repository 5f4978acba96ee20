import type { StoredSetting } from '@/chat/settings/userDefine'
import { isMember } from '../../frame/account'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { flag, listOf, number, oneOf, optional, record, text, type Field } from '../../frame/fields'
import { roles } from '../../roles/role'
import { noRole, usualRules } from '../../roles/texts'
import { defineKind } from '../../store/kind'
import { isForMembers } from './models'
import { membersModel, noSettings } from './texts'

const levels = ['low', 'medium', 'high'] as const

const fields = {
  userName: optional(text),
  userDefine: optional(text),
  userSex: optional(oneOf(['man', 'women', 'other', ''])),
  selectModel: optional(text),
  selectModelName: optional(text),
  thinkingDepth: optional(text),
  autoAudio: optional(flag),
  permanentMemory: optional(flag),
  statusBarMode: optional(flag),
  talkExample: optional(listOf(record)),
  templateStyle: optional(oneOf(['chat', 'story'])),
  replyLength: optional(oneOf(levels)),
  limitLevel: optional(oneOf(levels)),
  roleSpeech: optional(text),
  speechSpeed: optional(number),
  showAll: optional(flag),
  backgroundUrl: optional(text),
  context: optional(number),
  systemPrompt: optional(text),
  autoCompactEnabled: optional(flag),
  sandboxLevel: optional(oneOf(['light', 'standard', 'immersive', 'deep', ''])),
  jailbreak: optional(text),
  compactExtraInstruction: optional(text),
} satisfies Record<StoredSetting, Field<unknown>>

/** What an account has chosen for a role. */
export type UserDefine = { accountId: string; roleId: string } & {
  [Name in keyof typeof fields]?: ReturnType<(typeof fields)[Name]>
}

export const userDefines = defineKind<UserDefine>({
  name: 'userDefine',
  id: ({ accountId, roleId }) => `${accountId} ${roleId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

const read = endpoint(
  'GET',
  '/ai/character/role/getUserDefine',
  { fields: { roleId: text } },
  ({ fields: { roleId }, account, store, language }) => {
    const saved = account && store.get(userDefines, `${account.accountId} ${roleId}`)
    // The app knows a role without a record by these very words.
    if (!saved) return fail(404, noSettings, { error: 'record not found' })
    const talkExample = JSON.stringify(saved.talkExample ?? null)
    const defaultJailbreak = usualRules[language]
    return { ...saved, accountId: undefined, talkExample, defaultJailbreak }
  },
)

const write = endpoint(
  'POST',
  '/ai/character/role/setUserDefine',
  { account: 'required', fields: { roleId: text, ...fields } },
  ({ fields, account, store }) => {
    const { accountId } = account
    if (!store.get(roles, fields.roleId)) fail(404, noRole)
    const saved = store.get(userDefines, `${accountId} ${fields.roleId}`)
    // Whoever was a member keeps the model, and can still save everything else.
    const model = fields.selectModel !== saved?.selectModel && fields.selectModel
    if (!isMember(account) && model && isForMembers(model)) fail(403, membersModel)
    store.put(userDefines, { ...saved, accountId, ...fields })
  },
)

/** What a recap should heed. The sections are a form of old, which nobody fills in any more. */
const compactPreference = endpoint(
  'POST',
  '/ai/character/userRole/updateCompactPreference',
  {
    account: 'required',
    fields: { roleId: text, sections: optional(text), extraInstruction: text },
  },
  ({ fields: { roleId, extraInstruction }, account: { accountId }, store }) => {
    if (!store.get(roles, roleId)) fail(404, noRole)
    const saved = store.get(userDefines, `${accountId} ${roleId}`)
    const compactExtraInstruction = extraInstruction.trim()
    store.put(userDefines, { ...saved, accountId, roleId, compactExtraInstruction })
  },
)

export const userDefineEndpoints = [read, write, compactPreference]
