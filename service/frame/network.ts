import { BlockList, isIP, isIPv6 } from 'node:net'

/** Where our own proxy can stand: on this machine, in its containers, in the same house. */
const nearby = new BlockList()
nearby.addSubnet('10.0.0.0', 8)
nearby.addSubnet('127.0.0.0', 8)
nearby.addSubnet('169.254.0.0', 16)
nearby.addSubnet('172.16.0.0', 12)
nearby.addSubnet('192.168.0.0', 16)
nearby.addAddress('::1', 'ipv6')
nearby.addSubnet('fc00::', 7, 'ipv6')
nearby.addSubnet('fe80::', 10, 'ipv6')

const isNearby = (address: string) => nearby.check(address, isIPv6(address) ? 'ipv6' : 'ipv4')

/**
 * What limits tell callers apart by. Anybody can write a header, so it counts only when it comes
 * from nearby, and of the addresses in it the last one: those before it are what the caller said.
 */
export function networkOf(headers: Headers, connected = '::1'): string {
  const told = headers.get('x-forwarded-for')
  const named = told && isNearby(connected) ? told.split(',').map((one) => one.trim()) : []
  const passedOn = named.filter(isIP)
  const address = passedOn.findLast((address) => !isNearby(address)) ?? passedOn.at(-1) ?? connected
  const plain = address.replace(/^::ffff:/i, '')
  return isIPv6(plain) ? firstHalf(plain) : plain
}

/** A household has all addresses that begin alike, and may take another for each call. */
const firstHalf = (address: string) =>
  [...address.split('::')[0]!.split(':'), 0, 0, 0].slice(0, 4).join(':')
