import { randomUUID } from 'node:crypto'
import { endpoint } from '../frame/endpoint'
import { line, optional, text, textUpTo } from '../frame/fields'
import { defineKind } from '../store/kind'
import { requireLivingRole } from '../roles/access'

/** What a user thinks is wrong with a role, or with something that it said. */
interface Report {
  reportId: string
  accountId: string
  characterRoleId: string
  type: string
  description?: string
  imageUrl?: string
  messageContent?: string
  createTime: string
}

export const reports = defineKind<Report>({
  name: 'report',
  id: ({ reportId }) => reportId,
  owner: { kind: 'role', id: ({ characterRoleId }) => characterRoleId },
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createTime }) => Date.parse(createTime),
})

export const reportProblem = endpoint(
  'POST',
  '/ai/character/reportProblem',
  {
    account: 'evenBanned',
    fields: {
      roleId: text,
      type: textUpTo(1000),
      description: optional(textUpTo(500)),
      imageUrl: optional(textUpTo(2000)),
      messageContent: optional(line),
    },
  },
  ({ fields: { roleId, ...said }, ...reader }) => {
    const { characterRoleId } = requireLivingRole(reader, roleId)
    const { accountId } = reader.account
    const createTime = new Date().toISOString()
    reader.store.put(reports, {
      reportId: randomUUID(),
      accountId,
      characterRoleId,
      createTime,
      ...said,
    })
  },
)
