/*
 * Keeps views under an id of account and role together, so one pair has one id however often the
 * role is opened.
 */
import { defineKind } from '../store/kind'

/** When an account last opened a role. */
export interface View {
  accountId: string
  characterRoleId: string
  lastViewedAt: string
}

export const views = defineKind<View>({
  name: 'view',
  id: ({ accountId, characterRoleId }) => `${accountId}/${characterRoleId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: { kind: 'role', id: ({ characterRoleId }) => characterRoleId },
})
