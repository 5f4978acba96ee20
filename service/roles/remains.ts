import type { Role } from './role'

type Shown = Pick<Role, 'characterRoleId' | 'id' | 'roleName' | 'createTime' | 'contentRating'> &
  Partial<Role>

/** What the chats with a deleted role still show of it. Who it was, and whose, is nobody's business. */
export const remainsOf = (role: Shown): Role => ({
  characterRoleId: role.characterRoleId,
  id: role.id,
  accountId: '',
  roleName: role.roleName,
  roleDesc: '',
  roleWelcome: role.roleWelcome ?? '',
  roleDetailDesc: '',
  roleAvatar: role.roleAvatar ?? '',
  roleBackground: role.roleBackground ?? '',
  tags: [],
  roleEntry: 'chat',
  replyForm: role.replyForm,
  theme: role.theme,
  htmlTheme: role.htmlTheme,
  roleSpeech: role.roleSpeech,
  speechSpeed: role.speechSpeed,
  projectId: role.projectId,
  contentRating: role.contentRating,
  recommendStatus: 'normal',
  roleVisibility: 'private',
  hidesComments: true,
  createTime: role.createTime,
  contentLastEditedAt: role.createTime,
  talkNum: 0,
  followNum: 0,
})
