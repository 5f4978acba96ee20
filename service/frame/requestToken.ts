import { createHmac, timingSafeEqual } from 'node:crypto'
import { readSettings } from '../../build/settings'

const settings = readSettings()
const form = /^004([0-9a-f]{40})(\d{10})([0-9a-z]{8})(\d{10})$/
const longestValidity = 300
/** Phones with a wrong clock are still served. */
const clockGrace = 300

/** Whether a call comes from a build of this app. It proves nothing about the user. */
export function hasRequestToken(headers: Headers): boolean {
  const [, mac, issued, nonce, expiry] = form.exec(headers.get('token') ?? '') ?? []
  if (!mac || !issued || !nonce || !expiry) return false
  if (headers.get('key') !== settings.APP_CLIENT_KEY || !isSame(mac, macOf(issued, nonce, expiry)))
    return tellOfOtherBuild()
  const validity = Number(expiry) - Number(issued)
  if (validity < 1 || validity > longestValidity) return false
  const now = Date.now() / 1000
  return Number(issued) <= now + clockGrace && now <= Number(expiry) + clockGrace
}

const isSame = (one: string, other: string) => timingSafeEqual(Buffer.from(one), Buffer.from(other))

let isTold = false

/** Users of another build are told to check their clock, but only who runs the service can help. */
function tellOfOtherBuild() {
  if (!isTold)
    console.error(
      'An app was refused: it was built with another APP_SIGNING_SECRET or APP_CLIENT_KEY than this service.',
    )
  isTold = true
  return false
}

function macOf(issued: string, nonce: string, expiry: string) {
  return createHmac('sha1', settings.APP_SIGNING_SECRET ?? '')
    .update(`${settings.APP_TOKEN_PREFIX}${settings.APP_CLIENT_KEY}${issued}${nonce}${expiry}`)
    .digest('hex')
}
