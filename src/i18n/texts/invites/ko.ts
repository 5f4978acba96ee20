/*
 * Korean texts for inviting friends and redeeming a code, with the same keys as the English
 * object.
 */
import type en from './en'

/**
 * The description and step three both say that the two people are rewarded, so they must change
 * together if the terms do.
 */
export default {
  'mine.yqyl.inviteRewards': '친구를 초대하고 보상을 받으세요',
  'mine.yqyl.defaultDesc': '친구를 초대하면 두 사람 모두 보상을 받아요!',
  'mine.yqyl.howItWorks': '참여 방법',
  'mine.yqyl.step1': '친구에게 링크 보내기',
  'mine.yqyl.step2': '친구가 링크를 열고 로그인하기',
  'mine.yqyl.step3': '친구가 초대 코드를 사용하면 두 사람 모두 보상을 받아요',
  'mine.yqyl.inviteCodeRedemption': '초대 코드 사용',
  'mine.yqyl.inviteFriends': '친구 초대',
  'mine.yqyl.enterInviteCode': '초대 코드 입력',
  'mine.yqyl.enterInviteCodeTip': '초대 코드를 입력해 주세요',
  'mine.yqyl.confirm': '확인',
  'mine.yqyl.copyShare': '복사해서 공유',
  'mine.yqyl.copy': '복사',
  'mine.yqyl.redemptionSuccess': '초대 코드를 사용했어요',
} satisfies Record<keyof typeof en, string>
