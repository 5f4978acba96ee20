/**
 * Holds the English texts for inviting friends: the rewards, the steps, and the sharing and
 * redeeming of a code.
 */
const texts = {
  'mine.yqyl.inviteRewards': 'Invite friends to earn rewards',
  'mine.yqyl.defaultDesc': 'Invite friends and you both earn rewards!',
  'mine.yqyl.howItWorks': 'How It Works',
  'mine.yqyl.step1': 'Share your link with friends',
  'mine.yqyl.step2': 'They open the link and sign in',
  'mine.yqyl.step3': 'Once they redeem your code, you both get rewards',
  'mine.yqyl.inviteCodeRedemption': 'Redeem Invite Code',
  'mine.yqyl.inviteFriends': 'Invite Friends',
  'mine.yqyl.enterInviteCode': 'Enter invite code',
  'mine.yqyl.enterInviteCodeTip': 'Enter your invite code',
  'mine.yqyl.confirm': 'Confirm',
  'mine.yqyl.copyShare': 'Copy & Share',
  'mine.yqyl.copy': 'Copy',
  'mine.yqyl.redemptionSuccess': 'Redeemed',
} as const

/**
 * The three steps are numbered by key and build on each other: the link is shared, the friend
 * signs in, and redeeming the code brings the rewards.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    invites: typeof texts
  }
}
