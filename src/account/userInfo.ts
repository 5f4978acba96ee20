type Time = string | number

/** The signed-in user's record as the service keeps it. */
export interface UserInfo {
  id: string | number
  nickName: string
  email: string
  authorDesc: string
  gender: string
  avatar: string
  accountId: string
  CreateTime: Time
  LastUpdateTime: Time
  isMember: boolean
  memberCreateTime: Time
  memberExpireTime: Time
  isTryMember: boolean
  tryMemberCreateTime: Time
  tryMemberExpireTime: Time
  isNoLimitMember?: boolean
  noLimitMemberCreateTime?: Time
  noLimitMemberExpireTime?: Time
  isUseLimitMember?: boolean
  isDiscount?: boolean
  score?: number
  tempScoreTotal?: number
  watchAdvertiseNum?: number
  checkedInToday?: boolean
  isForbid: boolean
  forbidStartTime: Time
  forbidEndTime: Time
  forbidReason: string
  isAdmin?: boolean
  enableNsfw: boolean
  nsfwMixInRecommend?: boolean
  language?: string
  hasReadNotice?: boolean
  systemNotice?: string
}

/**
 * Where people bring a model of their own, everybody is one: there is nothing to be sold to them, and
 * no reply that costs anything.
 */
export const isOnTheHouse = ({ isMember, memberExpireTime }: UserInfo) =>
  isMember && !memberExpireTime

/** Whether they have what members have. */
export const hasMembership = ({ isMember, isTryMember }: UserInfo) => isMember || isTryMember

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/userInfo': Partial<UserInfo>
  }
}

export function signedOutUser(): UserInfo {
  return {
    id: '0',
    nickName: '',
    email: '',
    authorDesc: '',
    gender: '',
    avatar: '',
    accountId: '',
    CreateTime: '',
    LastUpdateTime: '',
    isMember: false,
    memberCreateTime: '',
    memberExpireTime: '',
    isTryMember: false,
    tryMemberCreateTime: '',
    tryMemberExpireTime: '',
    isForbid: false,
    forbidStartTime: '',
    forbidEndTime: '',
    forbidReason: '',
    enableNsfw: false,
    nsfwMixInRecommend: false,
  }
}

/** Every field of the record, with what it is when the answer lacks it. */
const fields: { [Field in keyof Required<UserInfo>]: UserInfo[Field] | undefined } = {
  id: undefined,
  nickName: undefined,
  email: undefined,
  authorDesc: undefined,
  gender: undefined,
  avatar: undefined,
  accountId: undefined,
  CreateTime: undefined,
  LastUpdateTime: undefined,
  isMember: undefined,
  memberCreateTime: undefined,
  memberExpireTime: undefined,
  isTryMember: undefined,
  tryMemberCreateTime: undefined,
  tryMemberExpireTime: undefined,
  isNoLimitMember: undefined,
  noLimitMemberCreateTime: undefined,
  noLimitMemberExpireTime: undefined,
  isUseLimitMember: undefined,
  isDiscount: undefined,
  score: undefined,
  tempScoreTotal: 0,
  watchAdvertiseNum: undefined,
  checkedInToday: false,
  isForbid: undefined,
  forbidStartTime: undefined,
  forbidEndTime: undefined,
  forbidReason: undefined,
  isAdmin: undefined,
  enableNsfw: undefined,
  nsfwMixInRecommend: false,
  language: undefined,
  hasReadNotice: undefined,
  systemNotice: undefined,
}

/** Takes over exactly the fields the app knows; one that the answer lacks is gone. */
export function userFromAnswer(answer: Partial<UserInfo>, currentLanguage: string): UserInfo {
  const names = Object.keys(fields) as (keyof UserInfo)[]
  const known = Object.fromEntries(names.map((name) => [name, answer[name] ?? fields[name]]))
  return { ...(known as unknown as UserInfo), language: answer.language ?? currentLanguage }
}
