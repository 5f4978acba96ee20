import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { Hourly } from '../frame/Hourly'
import { memory } from '../store/memory'
import { codeLetter, type Letter } from './codeLetter'
import { codeToSend, endPause, prolongPause } from './emailCodes'
import { mailServer } from './mailServer'
import { addressRefused, letterNotSent, tooManyLetters } from './texts'

/** Nobody sends letters to hundreds. */
const sent = memory(() => new Hourly(20))
/** Whoever has many refused is soon refused all of them. */
const refused = memory(() => new Hourly(60))

/** Sends the code of an address there. It stays good when that fails: the letter may come late. */
export async function sendLetter({ store, network, language }: Asker, email: string) {
  if (sent(store).isFull(network) || refused(store).isFull(network)) fail(429, tooManyLetters)
  sent(store).add(network)
  const letter = codeLetter(codeToSend(store, email), language)
  try {
    await deliver(email, letter)
    prolongPause(store, email)
  } catch (error) {
    sent(store).takeBack(network)
    endPause(store, email)
    const { message, cause, command, response = '' } = error as MailError
    console.error(`A code was not sent: ${withoutSecrets(cause?.message ?? message)}`)
    if (command !== 'RCPT TO' || !refusesAddress.test(response)) fail(503, letterNotSent)
    refused(store).add(network)
    fail(400, addressRefused)
  }
}

type MailError = Error & { cause?: Error; command?: string; response?: string }

/** For good, and neither because it takes letters of nobody (5.7), nor because a mailbox is full (5.2). */
const refusesAddress = /^5\d\d(?![ -]5\.[27]\.)/

/** Mail servers repeat what they refuse: addresses, and the code in the subject. */
const withoutSecrets = (reason: string) =>
  reason
    .split(/\s+/)
    .map((word) => (/@[^@]+\.|\d{6}/.test(word) ? '…' : word))
    .join(' ')

const patience = 20_000

async function deliver(email: string, letter: Letter) {
  const { from, ...server } = mailServer()
  // Few people sign in, and it takes 14 MB.
  const { createTransport } = await import('nodemailer')
  await createTransport(server).sendMail({
    ...letter,
    from,
    // Within a text, a comma would begin another address.
    to: { name: '', address: email },
    headers: { 'Auto-Submitted': 'auto-generated' },
    signal: AbortSignal.timeout(patience),
  })
}
