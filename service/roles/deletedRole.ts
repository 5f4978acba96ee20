import type { Translations } from '../frame/words'
import { defineKind } from '../store/kind'
import type { Role } from './role'

/** What the chats with a deleted role still show of it. Who it was, and whose, is nobody's business. */
export type DeletedRole = Pick<
  Role,
  | 'characterRoleId'
  | 'id'
  | 'roleName'
  | 'roleWelcome'
  | 'roleAvatar'
  | 'roleBackground'
  | 'replyForm'
  | 'theme'
  | 'htmlTheme'
  | 'roleSpeech'
  | 'speechSpeed'
  | 'projectId'
  | 'contentRating'
  | 'createTime'
>

export const deletedRoles = defineKind<DeletedRole>({
  name: 'deletedRole',
  id: ({ characterRoleId }) => characterRoleId,
  owner: 'nobody',
  countsFor: ({ characterRoleId }) => [characterRoleId],
  indexes: ['projectId'],
})

/** Records of older builds may lack any of it. */
export const remainsOf = (
  role: Pick<Role, 'characterRoleId' | 'roleName'> & Partial<DeletedRole>,
): DeletedRole => ({
  characterRoleId: role.characterRoleId,
  id: role.id ?? 0,
  roleName: role.roleName,
  roleWelcome: role.roleWelcome ?? '',
  roleAvatar: role.roleAvatar ?? '',
  roleBackground: role.roleBackground ?? '',
  replyForm: role.replyForm,
  theme: role.theme,
  htmlTheme: role.htmlTheme,
  roleSpeech: role.roleSpeech,
  speechSpeed: role.speechSpeed,
  projectId: role.projectId,
  contentRating: role.contentRating ?? 'G',
  createTime: role.createTime ?? new Date().toISOString(),
})

const deletedRoleName: Translations = {
  en: 'Deleted character',
  'zh-Hans': '已删除的角色',
  ja: '削除されたキャラクター',
  ko: '삭제된 캐릭터',
}

export const deletedStoryTitle: Translations = {
  en: 'Deleted story',
  'zh-Hans': '已删除的故事',
  ja: '削除されたストーリー',
  ko: '삭제된 스토리',
}

/** Where nothing of a role may be shown, or nothing is left of it. */
export const nameless = ({
  characterRoleId,
  id,
  replyForm,
  projectId,
  contentRating,
  createTime,
}: Pick<Role, 'characterRoleId'> & Partial<DeletedRole>): DeletedRole =>
  remainsOf({
    ...{ characterRoleId, id, replyForm, projectId, contentRating, createTime },
    roleName: projectId ? deletedStoryTitle : deletedRoleName,
  })
