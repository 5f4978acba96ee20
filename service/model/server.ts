/** A server of the OpenAI kind, which people run or rent: for words, for pictures or for voices. */
export interface Server {
  url: string
  key?: string
}

const calls = [
  'chat/completions',
  'models',
  'images/generations',
  'images/edits',
  'audio/speech',
  'audio/voices',
] as const
// eslint-disable-next-line regexp/no-super-linear-move -- of an address that whoever runs the service has set
const ending = new RegExp(`/+$|/+(${calls.join('|')})/*$`, 'g')

/** The server that `MODEL_URL`, `PICTURES_URL` or `SPEECH_URL` names, with its key. */
export function configuredServer(of: 'MODEL' | 'PICTURES' | 'SPEECH'): Server | undefined {
  // A compose file passes on an empty text for what nobody has set.
  const url = process.env[`${of}_URL`]?.trim()
  if (!url) return undefined
  return { url: /^\w+:\/\//.test(url) ? url : `http://${url}`, key: process.env[`${of}_KEY`] }
}

/** People copy an address as they find it: with or without a version, a slash or the whole path. */
export function addressOf({ url }: Server, call: (typeof calls)[number]): string {
  const base = url.trim().replace(ending, '')
  const hasPath = /^\w+:\/\/[^/]+\/./.test(base)
  return `${base}${hasPath ? '' : '/v1'}/${call}`
}

export const headersOf = ({ key }: Server): Record<string, string> =>
  key ? { authorization: `Bearer ${key}` } : {}

/** Why a server could not be asked, for whoever reads the console. */
export function reasonOf(error: unknown): string {
  const { message, cause } = error as Error & { cause?: { code?: string } }
  return cause?.code ?? message
}
