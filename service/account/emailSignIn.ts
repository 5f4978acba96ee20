import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { line, textUpTo, type Field } from '../frame/fields'
import { secondsToNextCode, useCode } from './emailCodes'
import { sendLetter } from './letters'
import { hasMailServer } from './mailServer'
import { showCode } from './outbox'
import { arrivalFields, signIn } from './signIn'
import { badAddress, codeSentJustNow, wrongCode } from './texts'

/** What a mail server overlooks, or reads as a dot: a second spelling would open a second account. */
const overlooked = /[\p{C}<>()[\]\\,;:"。]/u

const form = /^[^\s@]+@[^\s@]+\.[^\s@.]+$/

const address: Field<string> = (value) => {
  const email = textUpTo(254)(textUpTo(254)(value).normalize('NFKC')).trim().toLowerCase()
  return form.test(email) && !overlooked.test(email) ? email : fail(400, badAddress)
}

/** Nobody has such an address. The accounts that a new store begins with do, and one is an administrator. */
const isForTrying = (email: string) => email.endsWith('@example.com')

export const sendEmailCode = endpoint(
  'POST',
  '/ai/character/sendEmailCode',
  { fields: { email: address } },
  async ({ fields: { email }, ...asker }) => {
    const { store } = asker
    const retryAfterSeconds = secondsToNextCode(store, email)
    if (retryAfterSeconds)
      fail(429, codeSentJustNow(Math.ceil(retryAfterSeconds / 60)), { retryAfterSeconds })
    if (hasMailServer() && !isForTrying(email)) await sendLetter(asker, email)
    else showCode(asker, email)
  },
)

export const emailLogin = endpoint(
  'POST',
  '/ai/character/emailLogin',
  { fields: { email: address, code: line, ...arrivalFields } },
  ({ fields, store }) => {
    const { email, code } = fields
    if (!useCode(store, email, code)) fail(400, wrongCode)
    return signIn(store, [`email:${email}`], { email }, fields)
  },
)
