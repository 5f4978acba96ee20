import type { Kind } from '../../store/kind'

const names = `name code characterRoleId roleId conversationId chatId atomId commentId modId imageId
  reviewId contributionId reportId worldbookId entryId sessionId saveId projectId premiseId turnId
  templateId taskId messageId orderId paymentId storyId voiceId worldId fileId renderId targetId
  tokenHash hash`.split(/\s+/)

/** Something of this account that fits the kind, with this id. */
export function thingOf({ name }: Kind<never>, accountId: string, id: string) {
  return {
    ...Object.fromEntries(names.map((name) => [name, id])),
    id: name === 'policyAck' ? `${accountId} rules` : id,
    accountId,
    authorId: accountId,
    key: `${accountId} key`,
    what: 'role',
    text: 'Known to nobody else',
    acquiredAt: '2026-01-01T00:00:00Z',
    operation: { operationId: id, conversationId: id },
    session: { role: { roleId: id } },
  } as never
}
