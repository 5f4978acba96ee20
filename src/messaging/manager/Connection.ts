/*
 * Holds the session with the messaging server: it starts the client, signs in and out, and follows
 * the client's events. A lost line and an expired token take the same way back, through
 * `handleTokenExpired`, which gets a fresh token and calls `login` again. The outcome is told to
 * the rest of the app by page events. `initSDK` has to succeed before any event is heard, and
 * signing in calls it by itself.
 */
import { device } from '@/platform/device'
import { pageEventBus } from '@/platform/events'
import { IM_API, IM_WS } from '@/platform/settings'
import { findClient, unwrap, type ClientEvent } from './client'

export interface MessagingToken {
  userID: string
  imToken: string
}

type Reason = 'no-callback' | 'invalid-token' | 'refresh-failed'

declare module '@/platform/events' {
  interface PageEvents {
    'openim-kicked-offline': undefined
    'openim-token-expired': { reason: Reason; error?: unknown }
    'openim-token-refreshed': { userID: string }
    'openim-reconnected': undefined
    'openim-connection-failed': { reason: 'max-retries-exceeded' }
  }
}

export type ConnectionState = 'disconnected' | 'connecting' | 'connected' | 'reconnecting'

const loggedIn = 3
/**
 * With 100 ms after each check, about three seconds plus the time of the calls.
 */
const readyChecks = 30
const mostTries = 5

export const wait = (milliseconds: number) =>
  new Promise<void>((done) => void setTimeout(done, milliseconds))

/** Signed in to the messaging server, and again whenever the line or the token is lost. */
export class Connection {
  currentUserID = ''
  /**
   * What this object believes; the client may see it differently, so `login` asks it too.
   */
  protected isLoggedIn = false
  #state: ConnectionState = 'disconnected'
  #isInitialized = false
  #tries = 0
  #refreshToken?: () => Promise<MessagingToken | undefined>
  /**
   * The end of the queue of logins. It never rejects, or one failed login would block those after
   * it.
   */
  #lastLogin: Promise<unknown> = Promise.resolve()
  #refresh?: Promise<boolean>

  getConnectionState = () => this.#state

  /** Asked for whenever the server knows the token no more. */
  setTokenRefreshCallback(refresh?: () => Promise<MessagingToken | undefined>) {
    this.#refreshToken = refresh
  }

  /** Calls an operation of the client and takes its answer out of its wrapping. */
  async call<Answer>(operation: string, argument?: unknown): Promise<Answer> {
    // Looked up at each call, so a client that is registered later is still found.
    const client = findClient()
    if (!client) throw new Error('There is no messaging client')
    return unwrap<Answer>(await client.asyncApi(operation, client.uuid(), argument))
  }

  /** Hears an event of the client until the returned function is called. */
  protected hear(event: ClientEvent, heard: (payload: unknown) => void): () => void {
    const client = findClient()
    client?.subscribe(event, heard)
    // The client is remembered, so that the listener is taken from the one it was given to.
    return () => client?.unsubscribe(event, heard)
  }

  /** Whether the client can be used. */
  async initSDK(): Promise<boolean> {
    if (this.#isInitialized) return true
    try {
      // Without a client this is an empty path, and `call` then throws, which ends in false. The
      // flag stays unset, so a later call tries again.
      const dataDir = (await findClient()?.dataFolder()) ?? ''
      this.#isInitialized =
        (await this.call('initSDK', {
          apiAddr: IM_API,
          wsAddr: IM_WS,
          platformID: device.platform === 'ios' ? 1 : 2,
          dataDir,
          logFilePath: dataDir,
          logLevel: 6,
          isLogStandardOutput: true,
        })) === true
    } catch (error) {
      console.warn('Group chat is unavailable:', error)
    }
    // Only a start that succeeded adds the listeners; calls after it return at the top and add
    // none.
    if (this.#isInitialized) this.#hearConnection()
    return this.#isInitialized
  }

  #hearConnection() {
    this.hear('onConnecting', () => (this.#state = 'connecting'))
    this.hear('onConnectSuccess', () => {
      this.#tries = 0
      this.#state = 'connected'
    })
    this.hear('onConnectFailed', () => {
      if (this.#state === 'reconnecting') return
      this.#state = 'disconnected'
      // Without a session there is nothing to win back.
      if (this.isLoggedIn) void this.handleConnectionLost()
    })
    this.hear('onUserTokenExpired', () => void this.handleTokenExpired())
    this.hear('onKickedOffline', () => {
      this.#signedOut()
      pageEventBus.emit('openim-kicked-offline')
    })
  }

  /** One after the other. Whoever asks for the user that is signed in by then has it at once. */
  login(userID: string, imToken: string): Promise<true> {
    const turn = this.#lastLogin.then(async (): Promise<true> => {
      // If the client confirms the user who is already signed in, the session goes on and the
      // given token isn't used.
      const isKnown = this.isLoggedIn && this.currentUserID === userID
      if (!isKnown || (await this.getLoginStatus()) !== loggedIn)
        await this.#signIn(userID, imToken)
      this.#state = 'connected'
      return true
    })
    // The caller gets `turn` with its error, while the queue goes on with a promise that swallows
    // it.
    this.#lastLogin = turn.catch(() => {})
    return turn
  }

  async #signIn(userID: string, token: string) {
    await this.initSDK()
    this.#state = 'connecting'
    // Signs out whoever was there before. When nobody counts as signed in, it returns without
    // calling the client.
    await this.logout()
    try {
      await this.call('login', { userID, token })
    } catch (error) {
      // The session before is gone by now, so a failed login must not leave the object looking
      // signed in.
      this.#signedOut()
      throw error
    }
    this.currentUserID = userID
    this.isLoggedIn = true
    this.#tries = 0
    // Being slow is no failure: the login counts, and only a warning is written.
    if (!(await this.waitForSDKReady())) console.warn('The messaging client is slow to get ready')
  }

  async waitForSDKReady(checks = readyChecks): Promise<boolean> {
    for (let check = 0; check < checks; check++) {
      if ((await this.getLoginStatus()) === loggedIn) return true
      await wait(100)
    }
    return false
  }

  /** 1 signed out, 2 signing in, 3 signed in. */
  getLoginStatus = () => this.call<number>('getLoginStatus').catch(() => 1)

  async logout(): Promise<boolean> {
    if (!this.isLoggedIn) return true
    try {
      await this.call('logout')
    } catch (error) {
      console.warn('Messaging could not be signed out', error)
      // The user still counts as signed in here, so a later call tries again.
      return false
    }
    this.isLoggedIn = false
    this.currentUserID = ''
    return true
  }

  /**
   * Clears only the record here, without calling the client. `currentUserID` stays, but `login`
   * doesn't take the user as known without `isLoggedIn`.
   */
  #signedOut() {
    this.isLoggedIn = false
    this.#state = 'disconnected'
  }

  /** Signs in with a fresh token. All who ask meanwhile share the answer. */
  handleTokenExpired(): Promise<boolean> {
    // An expired token and a lost line can ask at the same time; both get one promise and one
    // login. It is cleared when settled, so the next call starts afresh.
    this.#refresh ??= this.#refreshOnce().finally(() => (this.#refresh = undefined))
    return this.#refresh
  }

  async #refreshOnce(): Promise<boolean> {
    if (!this.#refreshToken) return this.#expire('no-callback')
    try {
      const fresh = await this.#refreshToken()
      // A token without a user or without its text would only fail at the login, so it is reported
      // as invalid here.
      if (!fresh?.userID || !fresh.imToken) return this.#expire('invalid-token')
      await wait(200)
      // The client still counts the old token as signed in.
      this.isLoggedIn = false
      await this.login(fresh.userID, fresh.imToken)
      pageEventBus.emit('openim-token-refreshed', { userID: fresh.userID })
      return true
    } catch (error) {
      return this.#expire('refresh-failed', error)
    }
  }

  #expire(reason: Reason, error?: unknown): false {
    this.#signedOut()
    // Spreading false adds nothing, so `error` is a key of the event only when there is one.
    pageEventBus.emit('openim-token-expired', { reason, ...(error !== undefined && { error }) })
    return false
  }

  /** Tries again after 1, 2, 4, 8 and 16 seconds. */
  async handleConnectionLost() {
    if (this.#state === 'reconnecting') return
    this.#state = 'reconnecting'
    while (this.#tries < mostTries) {
      // The count goes up after it is used: 2 ** 0 gives one second, 2 ** 4 sixteen. The five
      // waits make 31 seconds, besides the tries themselves.
      await wait(1000 * 2 ** this.#tries++)
      // The line is won back by a fresh token and a new login, so a try fails as long as no
      // refresh callback is set.
      if (!(await this.handleTokenExpired())) continue
      this.#tries = 0
      this.#state = 'connected'
      // 'openim-token-refreshed' was emitted just before, so whoever listens to both hears twice
      // of one reconnect.
      return pageEventBus.emit('openim-reconnected')
    }
    this.#state = 'disconnected'
    pageEventBus.emit('openim-connection-failed', { reason: 'max-retries-exceeded' })
  }
}
