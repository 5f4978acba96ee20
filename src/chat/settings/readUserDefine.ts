import { genders } from './choices'
import type { UserDefine } from './userDefine'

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

const copied = [
  'showAll',
  'userName',
  'userDefine',
  'userSex',
  'selectModel',
  'autoAudio',
  'permanentMemory',
  'statusBarMode',
  'selectModelName',
  'backgroundUrl',
  'systemPrompt',
  'replyLength',
  'context',
] as const satisfies readonly (keyof UserDefine)[]

/** The fields that an answer sets. What it leaves out of the others keeps its value. */
export function readUserDefine(answer: UserDefineAnswer): Partial<UserDefine> {
  const gender = genders().find(({ value }) => value === answer.userSex)
  const talkExample = readTurns(answer.talkExample)
  return {
    ...Object.fromEntries(
      copied.filter((field) => answer[field] !== undefined).map((field) => [field, answer[field]]),
    ),
    ...(gender && { userSexDesc: gender.text }),
    ...(talkExample && { talkExample }),
    thinkingDepth: answer.thinkingDepth || '',
    templateStyle: answer.templateStyle || 'chat',
    limitLevel: answer.limitLevel || 'medium',
    roleSpeech: answer.roleSpeech || '',
    speechSpeed: answer.speechSpeed || 1,
    autoCompactEnabled: answer.autoCompactEnabled || false,
    sandboxLevel: answer.sandboxLevel || '',
    jailbreak: answer.jailbreak || '',
    compactExtraInstruction: answer.compactExtraInstruction || '',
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
