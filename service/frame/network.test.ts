/*
 * Pairs the address of a connection with an x-forwarded-for header and checks which network comes
 * out, first with networkOf alone, then through describeCall.
 */
import type { IncomingMessage } from 'node:http'
import { expect, test } from 'vitest'
import { Store } from '../store/store'
import { describeCall } from './endpoint'
import { networkOf } from './network'

test.each([
  ['a visitor', '203.0.113.7', '', '203.0.113.7'],
  ['a visitor who claims to be another', '203.0.113.7', '198.51.100.1', '203.0.113.7'],
  ['a visitor, as this machine hears them', '::ffff:203.0.113.7', '', '203.0.113.7'],
  ['behind our proxy', '127.0.0.1', '203.0.113.7', '203.0.113.7'],
  ['behind one in a container', '::ffff:172.18.0.2', '203.0.113.7', '203.0.113.7'],
  ['behind two', '127.0.0.1', '203.0.113.7, 10.0.0.2', '203.0.113.7'],
  ['claims to be another there', '127.0.0.1', '198.51.100.1, 203.0.113.7', '203.0.113.7'],
  ['somebody at home', '127.0.0.1', '192.168.0.7', '192.168.0.7'],
  ['nonsense', '127.0.0.1', 'unknown, ,x', '127.0.0.1'],
  ['a household', '2001:db8:1:2:3:4:5:6', '', '2001:db8:1:2'],
  ['one with short addresses', '2001:db8::5', '', '2001:db8:0:0'],
])('%s', (_, connected, told, network) => {
  expect(networkOf(new Headers({ 'x-forwarded-for': told }), connected)).toBe(network)
})

test('whoever hangs up right after a call is in no network of their choice', () => {
  const request = new Request('http://velmora', { headers: { 'x-forwarded-for': '198.51.100.1' } })
  // This socket has no remote address. By itself, networkOf would fall back to '::1', which is
  // nearby, and believe the header.
  const gone = { socket: {} } as IncomingMessage
  expect(describeCall(new Store(':memory:'), request, gone).network).toBe('')
})
