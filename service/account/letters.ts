import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import { codeLetter, type Letter } from './codeLetter'
import { codeToSend, endPause, prolongPause } from './emailCodes'
import { mailServer } from './mailServer'
import { Recent } from '../frame/Recent'
import { addressRefused, letterNotSent, tooManyLetters } from './texts'

/** Sends the code of an address there. It stays good when that fails: the letter may come late. */
export async function sendLetter({ store, network, language }: Asker, email: string) {
  const takeBack = countLetter(store, network)
  const letter = codeLetter(codeToSend(store, email), language)
  try {
    await deliver(email, letter)
    prolongPause(store, email)
  } catch (error) {
    takeBack()
    endPause(store, email)
    const { message, cause, command, response = '' } = error as MailError
    console.error(`A code was not sent: ${withoutSecrets(cause?.message ?? message)}`)
    if (command === 'RCPT TO' && refusesAddress.test(response)) fail(400, addressRefused)
    fail(503, letterNotSent)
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

const hour = 3600_000
const mostInAnHour = 20

/** When letters were asked for, by the network that did. */
const requests = memory(() => new Recent<number[]>(hour))

/** Nobody sends letters to hundreds. Answers what takes one back that has not left. */
function countLetter(store: Store, network: string) {
  const now = Date.now()
  const latest = (requests(store).get(network) ?? []).filter((time) => time > now - hour)
  if (latest.length >= mostInAnHour) fail(429, tooManyLetters)
  latest.push(now)
  requests(store).set(network, latest)
  return () => {
    const times = requests(store).get(network) ?? []
    requests(store).set(network, times.toSpliced(times.indexOf(now), 1))
  }
}
