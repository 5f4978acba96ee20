/** What a user has chosen for one role. The fields are the service's own. */
export interface UserDefine {
  roleId: string
  /** What the role calls the user, and who the user is to it. */
  userName: string
  userDefine: string
  userSex: '' | 'man' | 'women' | 'other'
  selectModel: string
  selectModelName: string
  thinkingDepth: string
  showThinkingProcess: boolean
  autoAudio: boolean
  permanentMemory: boolean
  statusBarMode: boolean
  talkExample: { roleType: 'user' | 'ai'; content: string }[]
  templateStyle: 'chat' | 'story'
  replyLength: 'low' | 'medium' | 'high'
  limitLevel: 'low' | 'medium' | 'high'
  roleSpeech: string
  speechSpeed: number
  showAll: boolean
  /** A picture of the gallery in place of the role's own background. */
  backgroundUrl: string
  context: number
  systemPrompt: string
  autoCompactEnabled: boolean
  sandboxLevel: '' | 'light' | 'standard' | 'immersive' | 'deep'
  jailbreak: string
  compactExtraInstruction: string
}

export const defaultUserDefine = (roleId: string): UserDefine => ({
  roleId,
  userName: '',
  userDefine: '',
  userSex: '',
  selectModel: 'qwen:32b',
  selectModelName: '',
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
  speechSpeed: 1,
  showAll: false,
  backgroundUrl: '',
  context: 1,
  systemPrompt: '',
  autoCompactEnabled: false,
  sandboxLevel: '',
  jailbreak: '',
  compactExtraInstruction: '',
})
