/**
 * Holds the English texts of the activity area, which also define its keys for the type checker.
 * `as const` keeps each text as a literal type, from which the placeholders are read: "followed
 * {roleName}" makes a call of t bring a roleName. At run time the texts arrive through the default
 * export, and the declaration at the end only adds types.
 */
const texts = {
  'interaction.timeJustNow': 'just now',
  'interaction.timeMinutes': '{n}m',
  'interaction.timeHours': '{n}h',
  'interaction.timeDays': '{n}d',
  'interaction.follow': 'Follows',
  'interaction.subscribe': 'Subscriptions',
  'interaction.like': 'Likes',
  'interaction.comment': 'Comments',
  'interaction.system': 'System',
  'interaction.followedRole': 'followed {roleName}',
  'interaction.subscribedYou': 'subscribed to you',
  'interaction.likedRole': 'liked {roleName}',
  'interaction.likedComment': 'liked your comment',
  'interaction.reply': 'Reply: {content}',
  'interaction.markAllRead': 'Mark all read',
  'community.title': 'Activity',
  'community.subtitleApp': 'Your latest activity',
  'community.pleaseLogin': 'Sign in to use community features',
  'community.empty.follow.title': 'No followers yet',
  'community.empty.follow.subtitle': 'Create a great character to attract your first fan',
  'community.empty.follow.cta': 'Start creating',
  'community.empty.subscribe.title': 'No subscribers yet',
  'community.empty.subscribe.subtitle': 'Keep updating to build your audience',
  'community.empty.like.title': 'No likes yet',
  'community.empty.like.subtitle': 'Share to Discover so more people can find it',
  'community.empty.like.cta': 'Browse Discover',
  'community.empty.comment.title': 'No comments yet',
  'community.empty.comment.subtitle': 'Start a conversation in Discover',
  'community.empty.system.title': 'No system messages yet',
  'community.empty.system.subtitle': 'Review results and important notices will appear here',
  'mod.marketplaceV2.notificationDescriptionFallback': 'There is an update to a MOD review.',
  'mod.marketplaceV2.notificationUnavailable': 'This review is no longer available.',
  view: 'View',
} as const

/**
 * The glob in textFiles.ts takes the default export of each file, so a named one would not be
 * found.
 */
export default texts

/**
 * The name of the property has to be that of the folder: loadTexts takes it as an area and loads
 * "./texts/activity/" plus the language from it. Without this entry t refuses the keys above.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    activity: typeof texts
  }
}
