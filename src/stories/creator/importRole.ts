import { emptyRole, type FormRole } from './form'

/** One of the author's own characters. */
export interface OwnCharacter {
  characterRoleId?: string
  roleId?: string
  roleName?: string
  roleDesc?: string
  roleIntroduction?: string
  roleDetailDesc?: string
  roleWelcome?: string
  roleAvatar?: string
}

/** The character as a role of a story, with all that is known of it, however long. */
export const roleOfCharacter = (character: OwnCharacter): FormRole => ({
  ...emptyRole(),
  name: character.roleName ?? '',
  description: character.roleDetailDesc || shortBio(character),
  avatar: character.roleAvatar ?? '',
  characterId: character.characterRoleId || character.roleId || '',
})

/** A welcome can be a whole page, which says nothing to a reader. */
function shortBio({ roleDesc, roleIntroduction, roleWelcome = '' }: OwnCharacter): string {
  const welcome = roleWelcome.startsWith('<!') ? '' : roleWelcome
  return [roleDesc || roleIntroduction, welcome].filter(Boolean).join('\n')
}
