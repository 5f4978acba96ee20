import { t } from '@/i18n'

/** What a user has chosen for one role. The fields are the service's own. */
export interface UserDefine {
  roleId: string
  /** What the role calls the user, and who the user is to it. */
  userName: string
  userDefine: string
  userSex: '' | 'man' | 'women' | 'other'
  userSexDesc: string
  selectModel: string
  selectModelName: string
  thinkingDepth: string
  /** This device's own choice; the service keeps none. */
  showThinkingProcess: boolean
  autoAudio: boolean
  permanentMemory: boolean
  statusBarMode: boolean
  talkExample: { roleType: 'user' | 'ai'; content: string }[]
  templateStyle: 'chat' | 'story'
  replyLength: 'low' | 'medium' | 'high'
  limitLevel: 'low' | 'medium' | 'high'
  /** A preset voice ("preset-…"), one of the user's own (a UUID) or an older speech id. Empty for the role's. */
  roleSpeech: string
  /** The name of the voice, once it has been looked up. */
  roleSpeechDesc?: string
  /** 0 for that of the role. */
  speechSpeed: number
  showAll: boolean
  /** A picture of the gallery in place of the role's own background. */
  backgroundUrl: string
  /** A level from 1 to 5, or 100 for the largest. What it holds depends on the model. */
  context: number
  systemPrompt: string
  autoCompactEnabled: boolean
  sandboxLevel: '' | 'light' | 'standard' | 'immersive' | 'deep'
  jailbreak: string
  compactExtraInstruction: string
}

/** What the service keeps. The rest is derived from it, or this device's own. */
export type StoredSetting = Exclude<
  keyof UserDefine,
  'roleId' | 'userSexDesc' | 'showThinkingProcess' | 'roleSpeechDesc'
>

export const defaultUserDefine = (roleId: string): UserDefine => ({
  roleId,
  userName: '',
  userDefine: '',
  userSex: '',
  userSexDesc: '',
  selectModel: 'qwen:32b',
  selectModelName: t('userDefine.normalModel'),
  thinkingDepth: '',
  showThinkingProcess: true,
  autoAudio: false,
  permanentMemory: false,
  statusBarMode: false,
  talkExample: [],
  templateStyle: 'chat',
  replyLength: 'low',
  limitLevel: 'medium',
  roleSpeech: '',
  speechSpeed: 0,
  showAll: false,
  backgroundUrl: '',
  context: 1,
  systemPrompt: '',
  autoCompactEnabled: false,
  sandboxLevel: '',
  jailbreak: '',
  compactExtraInstruction: '',
})
