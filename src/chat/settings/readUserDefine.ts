import { genders } from './choices'
import type { StoredSetting, UserDefine } from './userDefine'

/** The record as the service answers it: example dialogues come as JSON text. */
export type UserDefineAnswer = Partial<Omit<UserDefine, 'roleId' | 'talkExample'>> & {
  talkExample?: string | null
  /** The content rules of whoever sets none. */
  defaultJailbreak?: string
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/role/getUserDefine': UserDefineAnswer
  }
}

/** What a field is when its answer is empty. Those without a value here keep what the form has. */
const whenEmpty: {
  [Field in Exclude<StoredSetting, 'talkExample'>]: UserDefine[Field] | undefined
} = {
  showAll: undefined,
  userName: undefined,
  userDefine: undefined,
  userSex: undefined,
  selectModel: undefined,
  autoAudio: undefined,
  permanentMemory: undefined,
  statusBarMode: undefined,
  selectModelName: undefined,
  backgroundUrl: undefined,
  systemPrompt: undefined,
  replyLength: undefined,
  context: undefined,
  thinkingDepth: '',
  templateStyle: 'chat',
  limitLevel: 'medium',
  roleSpeech: '',
  speechSpeed: 0,
  autoCompactEnabled: false,
  sandboxLevel: '',
  jailbreak: '',
  compactExtraInstruction: '',
}
const fields = Object.keys(whenEmpty) as (keyof typeof whenEmpty)[]

/** The fields that an answer sets. What it leaves out of the others keeps its value. */
export function readUserDefine(answer: UserDefineAnswer): Partial<UserDefine> {
  const gender = genders().find(({ value }) => value === answer.userSex)
  const talkExample = readTurns(answer.talkExample)
  // A switch that is off isn’t empty.
  const valueOf = (field: (typeof fields)[number]) =>
    (answer[field] ?? '') === '' ? (whenEmpty[field] ?? answer[field]) : answer[field]
  const read = fields.map((field) => [field, valueOf(field)] as const)
  return {
    ...Object.fromEntries(read.filter(([, value]) => value !== undefined)),
    ...(gender && { userSexDesc: gender.text }),
    ...(answer.roleSpeechDesc && { roleSpeechDesc: answer.roleSpeechDesc }),
    ...(talkExample && { talkExample }),
  }
}

function readTurns(text: string | null | undefined): UserDefine['talkExample'] | undefined {
  try {
    const turns: unknown = JSON.parse(text || 'null')
    return Array.isArray(turns) ? turns : undefined
  } catch {
    return undefined
  }
}
