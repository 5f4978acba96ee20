import { randomUUID } from 'node:crypto'
import { onTestFinished } from 'vitest'
import { accounts } from '../../frame/account'
import { chatOf } from '../../chat/turns/chatOf'
import { messages } from '../../chat/message'
import { wallets } from '../../shop/points/wallet'
import { storyTurnsOf } from '../../stories/turns/storyTurnsOf'
import { testClient } from '../testClient'

/** Somebody with points and no free chats who uses every area that a model writes for. */
export async function openUser() {
  const client = testClient()
  const { store } = client
  // What is still to be written asks the server of no later test.
  onTestFinished(() => {
    chatOf(store).close()
    storyTurnsOf(store).close()
  })
  const { accountId } = await client.signIn('ann@example.com')
  const account = store.get(accounts, accountId)!
  store.put(accounts, { ...account, noLimitMember: undefined, score: 1000 })
  store.put(wallets, { accountId, freeChats: [], bonus: [] })
  const scoreOf = () => store.get(accounts, accountId)!.score

  /** Sends a turn, and resolves with the text that its socket heard when that is over. */
  function say(
    conversationId: string,
    frame: object,
    { isGuest = false, onThought = () => {} } = {},
  ): Promise<string> {
    let shown = ''
    return new Promise((done) => {
      const line = {
        send(sent: string) {
          const [, event, data = ''] = /event: (.*)\ndata: (.*)/.exec(sent) ?? []
          if (event === 'answer' && data !== '[DONE]')
            shown += JSON.parse(data).choices[0].delta.content ?? ''
          if (event === 'thinking' && data !== '[DONE]') onThought()
          // A guest's socket stays open.
          if (isGuest && (event === 'error' || data === '[DONE]')) done(shown)
        },
        end: () => done(shown),
        cut() {},
      }
      const caller = { accountId, language: 'en' as const, isPlainAccount: false }
      const query: Record<string, string> = isGuest ? {} : { protocolVersion: '2' }
      const turn = { clientTurnId: randomUUID(), clientOperationId: randomUUID(), ...frame }
      const records = { conversationId, supportsOperationOutcome: true }
      const peer = chatOf(store).connect(line, caller, query)
      peer.receive(JSON.stringify({ ...records, ...turn }))
    })
  }

  return {
    client,
    store,
    accountId,
    say,
    converse: async (roleId = 'mei-lantern'): Promise<string> =>
      (await client.post('/ai/character/conversation/start', { roleId })).data.conversationId,
    /** Newest first. */
    storedIn: (conversationId: string) => store.list(messages, { owner: conversationId }),
    async isPaid(work: () => Promise<unknown>) {
      const before = scoreOf()
      await work()
      return scoreOf() < before
    },
  }
}
