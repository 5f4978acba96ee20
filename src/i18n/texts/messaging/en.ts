/**
 * Holds the English texts of group chat: the message list, the input and the notices about members
 * and settings. The object's type reaches the shared TextAreas interface as `messaging`, although
 * the keys begin with `community.`.
 */
const texts = {
  'community.loading': 'Loading...',
  'community.loadingMore': 'Loading more...',
  'community.noMore': 'No more messages',
  'community.noMessages': 'No messages yet',
  'community.inputPlaceholder': 'Type a message...',
  'community.send': 'Send',
  'community.yesterday': 'Yesterday',
  'community.initFailed': 'Initialization failed',
  'community.sendFailed': 'Failed to send',
  'community.navMemberCount': '({count} members)',
  'community.selectEmoji': 'Select Emoji',
  'community.toBottom': 'To the newest message',
  'community.groupChat': 'Group chat',
  'community.chat.groupCreated': 'Group created',
  'community.chat.unknownUser': 'Someone',
  'community.chat.memberJoined': '{nickname} joined the group',
  'community.chat.memberJoinedGeneric': 'A new member joined the group',
  'community.chat.memberKickedAction': 'was removed from the group',
  'community.chat.memberLeftAction': 'left the group',
  'community.chat.memberLeftGeneric': 'A member left the group',
  'community.chat.ownerTransferred': 'Group ownership transferred',
  'community.chat.muteEnabled': 'Group mute enabled',
  'community.chat.muteDisabled': 'Group mute disabled',
  'community.chat.groupNameChanged': 'Group name updated',
  'community.chat.announcementChanged': 'Group announcement updated',
  'community.chat.groupDisbanded': 'Group disbanded',
  'community.chat.systemNotificationGeneric': 'System notice (type: {type})',
} as const

/**
 * `memberKickedAction` and `memberLeftAction` are fragments without a subject, so a name must
 * precede them: `unknownUser` plus `memberLeftAction` reads "Someone left the group".
 * `memberJoined` has its own {nickname} slot instead.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    messaging: typeof texts
  }
}
