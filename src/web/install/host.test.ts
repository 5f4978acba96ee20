/*
 * Checks two decisions of the install scripts: which hosts count as development, and in which
 * language the card speaks.
 */
import { expect, test } from 'vitest'
import { cardTextsFor } from './cardTexts'
import { isDevelopmentHost } from './host'

// The private range ends at 172.31, so 172.32 is out. Other hosts count only by a port besides 80
// and 443.
test.each([
  ['localhost', '', true],
  ['[::1]', '', true],
  ['192.168.1.7', '', true],
  ['172.16.0.1', '', true],
  ['172.32.0.1', '', false],
  ['10.com', '', true],
  ['velmora.example', '443', false],
  ['velmora.example', '8080', true],
  ['velmora.example', '', false],
])('%s:%s is for development: %s', (hostname, port, is) =>
  expect(isDevelopmentHost({ hostname, port })).toBe(is),
)

test.each([
  ['zh', 'Install Velmora'],
  ['zh-Hans-CN', '安装 Velmora'],
  ['zh-MO', '安裝 Velmora'],
  ['ja', 'Velmora をインストール'],
  ['es-AR', 'Instalar Velmora'],
  [undefined, 'Install Velmora'],
])('in %s the card says %s', (language, title) => expect(cardTextsFor(language)[0]).toBe(title))
