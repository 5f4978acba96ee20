import { clearAccountToken, persistAccountTokenFromResponseData } from '@/api/accountToken'
import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { ga4Events } from '@/analytics/events'
import { t } from '@/i18n'
import { closeAndReopen, pageStack, reLaunch, switchTab, type PageEntry } from '@/platform/pages'
import { storage, storedText } from '@/platform/storage'
import { modal } from '@/ui/dialogs/dialog'
import { draftManager } from '@/ui/drafts/draftManager'
import { buildLoginAttribution, type Attribution } from './attribution'
import { awaitOwner, giveGuestChatsTo, guestConversations } from './guestChats'
import { useSession } from './session'
import { rememberTrial } from './trial'
import { loadUserInfo } from './userRecord'

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/emailLogin': SignInAnswer
    'POST /ai/character/appleLogin': SignInAnswer
    'POST /ai/character/googleLogin': SignInAnswer
    'POST /ai/character/validateWebJumpToken': SignInAnswer
    'POST /ai/character/login': SignInAnswer
    'POST /ai/character/appLogin': SignInAnswer
    'POST /ai/character/appPhoneLogin': SignInAnswer
    'GET /ai/character/googleLogin': SignInAnswer
  }
}

export interface SignInAnswer {
  /** Empty for a blocked account. */
  accountId: string
  accountToken?: string
  isNewUser?: boolean
  showTrialPopup?: boolean
  /** Whole seconds. */
  noLimitTrialRemaining?: number
  error?: string
}

interface Origin {
  /** Of whoever invited the user. */
  inviteCode: string
  /** How they arrived. */
  attribution: Attribution
  /** What they have said as a guest becomes theirs. */
  conversationIds?: string
}

interface SignInWay {
  /** Asks the service; every way sends along where the user comes from. */
  ask: (origin: Origin) => Promise<{
    statusCode: number
    data: SignInAnswer
  }>
  provider?: 'apple' | 'google'
  /** Names the way in for the sign-up event; without it none is reported. */
  signUp?: { method: string; email?: string }
}

/** Nobody is signed in. The message is for the user. */
export class SignInRefused extends Error {}

/** Sign-ins are numbered as they are asked for. */
let newest = 0
/** Of those that were answered. */
let newestAnswered = 0

/**
 * Signs in and carries everything out that follows from it, ending where the sign-in was asked for.
 * Who has left the page meanwhile stays where they are.
 */
export async function signIn({ ask, provider, signUp }: SignInWay) {
  const number = ++newest
  const page = pageStack().at(-1)
  const inviteCode = storedText('inviteCode')
  const attribution = buildLoginAttribution()
  const conversationIds = guestConversations()
  const asked = ask({ inviteCode, attribution, conversationIds })
  awaitOwner(asked)
  const answer = accepted(await asked)
  // The user has gone on as somebody else. The same person may learn of a gift.
  const isOutdated = number < newestAnswered
  if (isOutdated && String(answer.accountId) !== useSession().accountId) return
  newestAnswered = Math.max(newestAnswered, number)
  if (inviteCode) storage.set('inviteCode', '')
  if (answer.accountId) {
    startSession(answer)
    if (provider) useSession().setProvider({ type: provider, id: provider })
    if (signUp && answer.isNewUser) ga4Events.reportSignUp(signUp.method, signUp.email)
  } else {
    await refuseBlockedAccount()
  }
  if (page && pageStack().includes(page)) await goBackFrom(page)
}

/** A tab says nothing of what the user wanted, and leads to the chats. */
async function goBackFrom(page: PageEntry) {
  const asked = pageStack()[pageStack().indexOf(page) - 1]
  if (asked && !asked.route.tab) return closeAndReopen(page)
  // The launch page tries again when a tab can't be loaded.
  await switchTab('/pages/chat/main').catch(() => reLaunch('/pages/launch/launch'))
}

function accepted({ statusCode, data }: { statusCode: number; data: SignInAnswer }): SignInAnswer {
  if (statusCode !== 200) throw new SignInRefused(data.error)
  return data
}

function startSession(answer: SignInAnswer) {
  keepSession(answer)
  draftManager.giveGuestDraftsTo(String(answer.accountId))
  giveGuestChatsTo(String(answer.accountId))
  void loadUserInfo()
  const { showTrialPopup, noLimitTrialRemaining = 0 } = answer
  if (showTrialPopup && noLimitTrialRemaining > 0) rememberTrial(noLimitTrialRemaining)
}

/** Without its token a session would end with the first call. That of another account ends here. */
function keepSession(answer: SignInAnswer) {
  const session = useSession()
  if (session.accountId && session.accountId !== String(answer.accountId)) session.logout()
  try {
    const isKept = persistAccountTokenFromResponseData(answer)
    if (answer.accountToken && !isKept) throw new Error('No room for the token')
    session.login(String(answer.accountId))
  } catch (error) {
    console.warn('The session could not be kept:', error)
    clearAccountToken()
    throw new SignInRefused(t('login.deviceFull'))
  }
}

/** Nothing of a former session may stay under a refused one: the user goes on as a guest. */
async function refuseBlockedAccount() {
  useSession().logout()
  await modal.alert(t('login.accountBlocked'))
}

export function emailCodeLogin(email: string, code: string) {
  return signIn({
    ask: (origin) => http.post(requestUrl.appEmailLogin, { data: { email, code, ...origin } }),
    signUp: { method: 'email_code', email },
  })
}

/** A one-time token signs the purchase page of the web build in; the page stays where it is. */
export async function tokenLogin(token: string): Promise<SignInAnswer> {
  const url = requestUrl.validateWebJumpToken
  const data = { token, conversationIds: guestConversations() }
  const answer = accepted(await http.post(url, { data }))
  if (answer.accountId) startSession(answer)
  else await refuseBlockedAccount()
  return answer
}
