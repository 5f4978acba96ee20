import { createServer, type AddressInfo } from 'node:net'
import { createInterface } from 'node:readline'
import { onTestFinished, vi } from 'vitest'

/** Subjects travel in signs that the oldest mail server can carry. */
const readable = (line: string) =>
  line.replace(/=\?UTF-8\?B\?(.*?)\?=/g, (_, signs) => Buffer.from(signs, 'base64').toString())

/** A mail server for one test, which the service sends its letters to. */
export async function openMailbox() {
  const mailbox = {
    /** The newest stands first. */
    letters: [] as string[],
    /** Replies in place of "yes", by what they answer. An empty one is silence. */
    refusals: {} as Partial<Record<'EHLO' | 'RCPT' | '.', string>>,
    /** Called when it says nothing where an answer is due. */
    whenSilent() {},
  }
  const server = createServer(async (socket) => {
    socket.on('error', () => {})
    socket.write('220 A mailbox\r\n')
    let letter = ''
    let isWriting = false
    for await (const line of createInterface(socket)) {
      if (isWriting && line !== '.') {
        letter += `${readable(line)}\n`
        continue
      }
      isWriting = line === 'DATA'
      const refusal = mailbox.refusals[line.split(' ')[0] as 'RCPT']
      if (line === '.' && refusal === undefined) mailbox.letters.unshift(letter)
      // Like real ones, it repeats what it refuses.
      if (refusal) socket.write(`${refusal}: ${line} ${/Subject.*/.exec(letter) ?? ''}\r\n`)
      else if (refusal === '') mailbox.whenSilent()
      else socket.write(isWriting ? '354 Go on\r\n' : '250 Yes\r\n')
    }
  })
  await new Promise<void>((started) => server.listen(0, started))
  vi.stubEnv('MAIL_URL', `smtp://127.0.0.1:${(server.address() as AddressInfo).port}`)
  vi.stubEnv('MAIL_FROM', 'Velmora <velmora@example.com>')
  onTestFinished(() => {
    vi.unstubAllEnvs()
    server.close()
  })
  return mailbox
}
