/*
 * Keeps what an account has chosen for a role, one record for each pair of the two. `write`
 * spreads the fields of a request over the stored record, and `compactPreference` changes the
 * instruction for recaps alone. `read` works out model, voice, context and picture address anew
 * for each answer and leaves the record untouched. The table of fields serves both to read
 * requests and to derive the type of the record, so a new setting begins there.
 */
import type { StoredSetting } from '@/chat/settings/userDefine'
import { isSame } from '@/ui/drafts/draftContent'
import { hasModels, type Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import {
  flag,
  line,
  listOf,
  number,
  oneOf,
  optional,
  text,
  textUpTo,
  type Field,
} from '../../frame/fields'
import { addressOf, storedPicture } from '../../frame/pictures'
import { requireRole } from '../../roles/access'
import { usualRules } from '../../roles/texts'
import { isAudible, voiceNameOf } from '../../studio/voices/voice'
import { chosenName } from '../../model/chosenName'
import { defineKind } from '../../store/kind'
import { contextFor, freeModel, isGone, mayChoose } from './models'
import { countUse } from './templates'
import { membersModel, noSettings } from './texts'
import { contextLevel } from './contextLevel'
import { exampleTurn } from '../../roles/exampleTurn'

const levels = ['low', 'medium', 'high'] as const

/** Null takes a choice back. */
function orNull<T>(field: Field<T>): Field<T | null | undefined> {
  // Null is let through before the field sees it; anything else, a missing value too, is left to
  // `optional`.
  const read = optional(field)
  return (value, stored) => (value === null ? null : read(value, stored))
}

/**
 * The `satisfies` at the end has the compiler hold this table against StoredSetting, so the names
 * that the app stores and those read here cannot drift apart.
 */
const fields = {
  userName: optional(line),
  userDefine: optional(textUpTo(500)),
  userSex: optional(oneOf(['man', 'women', 'other', ''])),
  selectModel: optional(line),
  selectModelName: optional(line),
  thinkingDepth: optional(line),
  autoAudio: optional(flag),
  permanentMemory: optional(flag),
  statusBarMode: optional(flag),
  talkExample: orNull(listOf(exampleTurn)),
  templateStyle: optional(oneOf(['chat', 'story'])),
  replyLength: optional(oneOf(levels)),
  limitLevel: optional(oneOf(levels)),
  roleSpeech: optional(line),
  speechSpeed: optional(number),
  showAll: optional(flag),
  backgroundUrl: optional(text),
  context: optional(contextLevel),
  systemPrompt: optional(textUpTo(2000)),
  autoCompactEnabled: optional(flag),
  sandboxLevel: optional(oneOf(['light', 'standard', 'immersive', 'deep', ''])),
  jailbreak: optional(textUpTo(500)),
  compactExtraInstruction: optional(textUpTo(250)),
} satisfies Record<StoredSetting, Field<unknown>>

/** What an account has chosen for a role. */
export type UserDefine = { accountId: string; roleId: string } & {
  [Name in keyof typeof fields]?: ReturnType<(typeof fields)[Name]>
}

export const userDefines = defineKind<UserDefine>({
  name: 'userDefine',
  // The same string is put together by hand in savedFor and in the three endpoints. A change of
  // this form has to be made there too, or they would no longer find the records.
  id: ({ accountId, roleId }) => `${accountId} ${roleId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

const savedFor = (textOf: (name: string) => string, { store, account }: Asker<Account>) =>
  store.get(userDefines, `${account.accountId} ${textOf('roleId')}`)

/** The app has model names built in that may be missing here, so it is told which one answers. */
async function withOwnModel(settings: Partial<UserDefine>): Promise<Partial<UserDefine>> {
  const name = await chosenName(settings.selectModel)
  return { ...settings, selectModel: name, selectModelName: name }
}

const read = endpoint(
  'GET',
  '/ai/character/role/getUserDefine',
  { fields: { roleId: text } },
  async ({ fields: { roleId }, account, store, language, origin }) => {
    const stored = account && store.get(userDefines, `${account.accountId} ${roleId}`)
    // Where hasModels() holds, a role without a record, or a guest, still gets an answer, built
    // from the roleId alone. The 404 below is thus left to the other case.
    const chosen = hasModels() ? await withOwnModel(stored ?? { roleId }) : stored
    // By these very words, the app recognises a role that nothing was chosen for.
    if (!chosen) return fail(404, noSettings, { error: 'record not found' })
    // Spreading false adds nothing. Where the chosen model is gone, the free one takes its place
    // in this answer only, and the record keeps the old choice.
    const saved = { ...chosen, ...(isGone(chosen.selectModel) && freeModel) }
    const talkExample = JSON.stringify(saved.talkExample ?? null)
    const defaultJailbreak = usualRules[language]
    // Comes after the line that replaces a model that is gone, so the context is worked out for
    // the model in the answer, not for the one in the record.
    const context = saved.context && contextFor(saved.selectModel, saved)
    const reader = { store, account }
    // Who may no longer hear the voice that they chose hears that of the role.
    const roleSpeech = isAudible(reader, saved.roleSpeech ?? '') ? saved.roleSpeech : ''
    const voice = { roleSpeech, roleSpeechDesc: voiceNameOf(reader, roleSpeech) }
    const backgroundUrl = addressOf(saved.backgroundUrl ?? '', origin)
    const shown = { ...saved, ...voice, backgroundUrl, context, talkExample }
    // Overwrites the accountId that came along with the record, so the answer does not carry it.
    return { ...shown, accountId: undefined, defaultJailbreak }
  },
)

const write = endpoint(
  'POST',
  '/ai/character/role/setUserDefine',
  { account: 'evenBanned', fields: { roleId: text, ...fields }, before: savedFor },
  ({ fields, ...call }) => {
    const { account, store, origin } = call
    const { accountId } = account
    requireRole(call, fields.roleId)
    const saved = store.get(userDefines, `${accountId} ${fields.roleId}`)
    // Nothing returns here, so the refusal rests on `fail` throwing before the record is put. The
    // model stored until now is handed over as well, so a choice that is merely kept can be judged
    // apart from a new one.
    if (!mayChoose(account, fields.selectModel, saved?.selectModel)) fail(403, membersModel)
    const { talkExample, backgroundUrl } = fields
    // Saving the same examples again counts no further use, and neither does taking them back with
    // null.
    if (talkExample && !isSame(talkExample, saved?.talkExample))
      countUse(store, talkExample, accountId)
    // An empty or missing address adds nothing when spread, so it stays as it came in `fields`.
    // Any other is replaced by its stored form, which `read` passes through addressOf on the way
    // out.
    const background = backgroundUrl && { backgroundUrl: storedPicture(backgroundUrl, origin) }
    // Later spreads win, so the picture has to come after `fields`. The roleId comes with
    // `fields`, which gives a first save both halves of its key.
    store.put(userDefines, { ...saved, accountId, ...fields, ...background })
  },
)

/** What a recap should heed. The sections are a form of old, which nobody fills in any more. */
const compactPreference = endpoint(
  'POST',
  '/ai/character/userRole/updateCompactPreference',
  {
    account: 'evenBanned',
    fields: { roleId: text, sections: optional(text), extraInstruction: textUpTo(250) },
    // The request and the record name this text differently, so the stored one is handed over
    // under the name of the request's field.
    before: (textOf, asker) => ({
      extraInstruction: savedFor(textOf, asker)?.compactExtraInstruction,
    }),
  },
  ({ fields: { roleId, extraInstruction }, ...call }) => {
    requireRole(call, roleId)
    const { accountId } = call.account
    const { store } = call
    const saved = store.get(userDefines, `${accountId} ${roleId}`)
    // Blank input becomes an empty string, which is stored and so replaces an earlier instruction.
    const compactExtraInstruction = extraInstruction.trim()
    store.put(userDefines, { ...saved, accountId, roleId, compactExtraInstruction })
  },
)

export const userDefineEndpoints = [read, write, compactPreference]
