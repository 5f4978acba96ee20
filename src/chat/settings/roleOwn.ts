import { noVoice } from '@/chat/speech'
import type { RoleDetail } from '@/roles'
import { isSame } from '@/ui/drafts/draftContent'
import type { StoredSetting, UserDefine } from './userDefine'

/**
 * What a role brings along. Whoever chooses nothing else gets it as its author has it, also what
 * changes there later: so it is shown, but never stored as the user's choice.
 */
export type RoleOwn = Pick<
  UserDefine,
  'talkExample' | 'roleSpeech' | 'roleSpeechDesc' | 'speechSpeed'
>

export const ownOf = (role: RoleDetail): RoleOwn => ({
  talkExample: role.talkExample ?? [],
  roleSpeech: role.roleSpeech ?? '',
  roleSpeechDesc: role.roleSpeechDesc,
  speechSpeed: role.speechSpeed || 1,
})

/** What a form shows: the stored choices, and the role's own where there are none. */
export const withOwn = (stored: Partial<UserDefine>, own: RoleOwn): Partial<UserDefine> => ({
  ...stored,
  talkExample: stored.talkExample ?? own.talkExample,
  roleSpeech: stored.roleSpeech === noVoice ? '' : stored.roleSpeech || own.roleSpeech,
  roleSpeechDesc: stored.roleSpeech ? stored.roleSpeechDesc : own.roleSpeechDesc,
  speechSpeed: stored.speechSpeed || own.speechSpeed,
})

/** The settings that go to the service. Examples that are null are the role's own again. */
export type SettingsChange = Partial<
  Omit<Pick<UserDefine, StoredSetting>, 'talkExample'> & {
    talkExample: UserDefine['talkExample'] | null
  }
>

const nothingChosen = { talkExample: null, roleSpeech: '', speechSpeed: 0 }

/** Choosing what the role has anyway is choosing nothing. */
export function withoutOwn(change: Partial<UserDefine>, own: RoleOwn): SettingsChange {
  const names = Object.keys(nothingChosen) as (keyof typeof nothingChosen)[]
  const followed = names.filter((name) => name in change && isSame(change[name], own[name]))
  const isMute = change.roleSpeech === '' && own.roleSpeech !== ''
  return {
    ...change,
    ...(isMute && { roleSpeech: noVoice }),
    ...Object.fromEntries(followed.map((name) => [name, nothingChosen[name]])),
  }
}
