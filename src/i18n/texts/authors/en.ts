/**
 * Holds the English texts about authors: their home page, banning them, and keeping them out of
 * recommendations. Texts with a bar have a singular and a plural form and need a count: "{n} fan |
 * {n} fans" gives "1 fan" for 1 and "0 fans" for 0. Read without a count, they show both forms and
 * the bar. The literal types reach the lookup through the declaration at the end.
 */
const texts = {
  'mine.visualNovel': 'Visual Novel',
  'mine.homePage.ban': 'Ban',
  'mine.homePage.authorIntro': 'Author Introduction: ',
  'mine.homePage.subscribers': 'Subscriber | Subscribers',
  'mine.homePage.roles': 'Character | Characters',
  'mine.homePage.subscribe': 'Subscribe',
  'mine.homePage.subscribed': 'Subscribed',
  'mine.homePage.chatted': '{n} chatted',
  'mine.homePage.fans': '{n} fan | {n} fans',
  'mine.homePage.follow': 'Follow',
  'mine.homePage.followed': 'Following',
  'mine.homePage.banReason': 'Ban Reason',
  'mine.homePage.enterBanReason': 'Enter a ban reason',
  'mine.homePage.banDuration': 'Ban Duration',
  'mine.homePage.confirm': 'Confirm',
  'mine.homePage.oneDay': '1 day',
  'mine.homePage.threeDays': '3 days',
  'mine.homePage.sevenDays': '7 days',
  'mine.homePage.thirtyDays': '30 days',
  'mine.homePage.permanent': 'Permanent',
  'mine.homePage.banSuccess': 'Banned',
  'mine.homePage.chat': 'Message',
  'mine.homePage.more': 'More',
  'roleDetail.notRecommendAuthor': 'Do not recommend this author',
  'roleDetail.notRecommendAuthorDesc':
    'Hide this author from recommendations and new-card exposure',
  'roleDetail.restoreRecommendAuthor': 'Restore recommendations for this author',
  'roleDetail.restoreRecommendAuthorDesc':
    "This author's work can appear in recommendations and new-card exposure again",
  'roleDetail.notRecommendAuthorConfirmTitle': 'Do not recommend this author?',
  'roleDetail.notRecommendAuthorConfirmDesc': 'Recommendations will stop showing work by "{name}".',
  'roleDetail.restoreRecommendAuthorConfirmTitle': 'Restore recommendations for this author?',
  'roleDetail.restoreRecommendAuthorConfirmDesc':
    'Recommendations can show work by "{name}" again.',
  'roleDetail.notRecommendAuthorSuccess': 'This author will no longer be recommended',
  'roleDetail.restoreRecommendAuthorSuccess': 'Recommendations for this author restored',
  'roleDetail.notRecommendAuthorFailed': 'Action failed. Please try again.',
} as const

export default texts

/**
 * Makes these keys part of TextKey, with their placeholders: t asks for a name with
 * "roleDetail.notRecommendAuthorConfirmDesc", and for n with "mine.homePage.chatted", which tc
 * would fill from its count. The keys must differ from those of other areas, as all of them end up
 * in one table.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    authors: typeof texts
  }
}
