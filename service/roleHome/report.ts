import { randomUUID } from 'node:crypto'
import { endpoint } from '../frame/endpoint'
import { optional, text } from '../frame/fields'
import { defineKind } from '../store/kind'
import { requireRole } from '../roles/access'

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
  goesWith: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ createTime }) => Date.parse(createTime),
})

export const reportProblem = endpoint(
  'POST',
  '/ai/character/reportProblem',
  {
    account: 'required',
    fields: {
      roleId: text,
      type: text,
      description: optional(text),
      imageUrl: optional(text),
      messageContent: optional(text),
    },
  },
  ({ fields: { roleId, ...said }, ...reader }) => {
    const { characterRoleId } = requireRole(reader, roleId)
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
