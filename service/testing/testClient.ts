import { vi } from 'vitest'
import { sign } from '@/api/sign'
import { settings } from '@/platform/settings'
import { createService } from '../service'

/** What shows that a call comes from the app. */
export function appHeaders() {
  const { clientKey, signingSecret } = settings
  return { key: clientKey, token: sign(clientKey, signingSecret, 60) }
}

/** Calls a service of its own as the app does, without a port. */
export function testClient(dataDir = ':memory:') {
  vi.spyOn(console, 'info').mockReturnValue()
  const service = createService({ dataDir, dev: true })
  let session: Record<string, string> = {}

  async function call(
    method: string,
    path: string,
    body?: unknown,
    headers = {},
    signal?: AbortSignal,
  ) {
    const answer = await service.app.request(path, {
      method,
      signal,
      headers: {
        'content-type': 'application/json',
        ...appHeaders(),
        ...session,
        ...headers,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    const text = await answer.text()
    const isJson = answer.headers.get('content-type')?.startsWith('application/json')
    return { status: answer.status, data: isJson ? JSON.parse(text) : text, header: answer.headers }
  }

  const get = (path: string, headers?: object) => call('GET', path, undefined, headers)
  const post = (path: string, body: object, headers?: object) => call('POST', path, body, headers)

  return {
    app: service.app,
    store: service.store,
    call,
    get,
    post,
    /** The calls that follow are a guest's, or those of this session. */
    use(accountId?: string, accountToken = '') {
      session = accountId ? { accountId, accountToken } : {}
    },
    /** Signs in by e-mail code; the calls that follow are this account's. */
    async signIn(email: string) {
      await post('/ai/character/sendEmailCode', { email })
      const [letter] = (await get('/dev/outbox')).data
      const { data } = await post('/ai/character/emailLogin', { email, code: letter.code })
      this.use(data.accountId, data.accountToken)
      return data as { accountId: string; accountToken: string; isNewUser: boolean }
    },
  }
}
