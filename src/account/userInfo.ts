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

const fields = [
  'id',
  'nickName',
  'avatar',
  'accountId',
  'CreateTime',
  'isMember',
  'memberCreateTime',
  'memberExpireTime',
  'isTryMember',
  'tryMemberCreateTime',
  'tryMemberExpireTime',
  'LastUpdateTime',
  'isForbid',
  'forbidStartTime',
  'forbidReason',
  'forbidEndTime',
  'score',
  'watchAdvertiseNum',
  'gender',
  'authorDesc',
  'isDiscount',
  'isNoLimitMember',
  'isUseLimitMember',
  'noLimitMemberCreateTime',
  'noLimitMemberExpireTime',
  'hasReadNotice',
  'systemNotice',
  'email',
  'isAdmin',
  'enableNsfw',
] as const

/** Takes over exactly the fields the app knows; one that the answer lacks is gone. */
export function userFromAnswer(answer: Partial<UserInfo>, currentLanguage: string): UserInfo {
  const known = Object.fromEntries(fields.map((field) => [field, answer[field]]))
  return {
    ...(known as unknown as UserInfo),
    nsfwMixInRecommend: Boolean(answer.nsfwMixInRecommend),
    language: answer.language ?? currentLanguage,
    tempScoreTotal: answer.tempScoreTotal ?? 0,
    checkedInToday: answer.checkedInToday ?? false,
  }
}
