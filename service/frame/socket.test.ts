import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, test } from 'vitest'
import { WebSocket } from 'ws'
import { appHeaders, testClient } from '../testClient'
import { serveSockets } from './socket'

test('a socket is opened for the caller that its sub-protocol names', async () => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const server = createServer()
  const endAll = serveSockets(server, client.store, [
    {
      path: '/chat',
      connect: (socket, { account, fields, language }) =>
        socket.send(JSON.stringify([account?.accountId, fields, language])),
    },
  ])
  await new Promise<void>((done) => server.listen(0, done))
  const base = `ws://localhost:${(server.address() as AddressInfo).port}`

  const open = (path: string, header: object | string) => {
    const text = typeof header === 'string' ? header : JSON.stringify(header)
    const carrier = `velmora.headers.${Buffer.from(text).toString('base64url')}`
    const socket = new WebSocket(base + path, ['velmora.chat.v2', carrier])
    return new Promise<string>((settle) => {
      socket.on('message', (data) => settle(`${socket.protocol} ${data}`))
      socket.on('error', (error) => settle(error.message))
    })
  }

  const header = { ...appHeaders(), accountId, accountToken, language: 'ja' }
  expect(await open('/api/chat?mode=try', header)).toBe(
    `velmora.chat.v2 ["${accountId}",{"mode":"try"},"ja"]`,
  )
  expect(await open('/chat', { ...header, token: '' })).toMatch('403')
  expect(await open('/other', header)).toMatch('404')
  expect(await open('/chat', 'no JSON')).toMatch('400')

  endAll()
  await new Promise((done) => server.close(done))
})
