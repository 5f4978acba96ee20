/** Worlds, and the choice of the roles that live there */
const texts = {
  'world.icon': 'Icon',
  'world.basicInfo': 'Basic Info',
  'world.worldName': 'World Name',
  'world.worldNamePlaceholder': 'Enter a world name',
  'world.worldBackground': 'World Background',
  'world.worldBackgroundPlaceholder': 'Describe the world in a few sentences',
  'world.worldVisibility': 'World Visibility',
  'world.selectWorldVisibility': 'Choose visibility',
  'world.selectRole': 'Select Character',
  'world.addRole': 'Add Character',
  'world.confirm': 'Confirm',
  'world.uploadIcon': 'Please upload a world icon.',
  'world.enterWorldName': 'Enter a world name.',
  'world.enterWorldBackground': 'Please add a world background.',
  'world.selectVisibility': 'Please choose visibility.',
  'world.selectOneRole': 'Please add at least one character.',
  'world.sending': 'Sending...',
  'worldPreview.roles': 'character | characters',
  'worldPreview.chated': 'chatted',
  'worldPreview.chatedCount': '{n} chatted',
  'worldPreview.attention': '{n} following',
  'worldPreview.audit': 'Review',
  'worldPreview.edit': 'Edit',
  'worldPreview.auditTitle': 'Notice',
  'worldPreview.auditContent': 'Please choose a review result.',
  'worldPreview.reject': 'Reject',
  'worldPreview.approve': 'Approve',
  'worldPreview.deleteWorld': 'Delete World',
  'worldPreview.intro': 'Introduction',
  'worldPreview.expand': 'Expand',
  'worldPreview.collapse': 'Collapse',
  'worldPreview.roleList': 'Characters',
  'worldPreview.noRoles': 'No characters yet',
  'chatroom.chatroomName': 'Chatroom Name',
  'chatroom.chatroomNamePlaceholder': 'Enter a world name',
  'chatroom.chatroomTheme': 'Chatroom Theme',
  'chatroom.chatroomThemePlaceholder': 'Describe the world in a few sentences',
  'chatroom.selectRole': 'Select Character',
  'chatroom.category.acgn': 'ACGN',
  'chatroom.category.anime': 'Anime',
  'chatroom.category.chineseAnime': 'Chinese Anime',
  'chatroom.category.cartoon': 'Cartoon',
  'chatroom.category.westernComics': 'Western Comics',
  'chatroom.addRole': 'Add Character',
  'selectRole.confirm': 'Confirm',
} as const

/**
 * Similar keys do different work: world.selectWorldVisibility is the short prompt "Choose
 * visibility", while world.selectVisibility is a full sentence that asks for the missing choice,
 * like the texts for the icon, the name, the background and the characters around it.
 */
export default texts

/**
 * The area also holds the keys that begin with chatroom and selectRole. "Select Character", "Add
 * Character" and "Confirm" each stand under two keys, so a new wording has to be entered twice if
 * both places are to match.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * worldPreview.roles has a singular and a plural but no {n}, so the number is not part of it;
     * worldPreview.chatedCount does contain its number, as in "12 chatted".
     */
    worlds: typeof texts
  }
}
