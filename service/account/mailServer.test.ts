import { afterEach, expect, test, vi } from 'vitest'
import { describeMailServer, mailServer } from './mailServer'

afterEach(() => void vi.unstubAllEnvs())

const local = 'smtp://localhost:25'

test.each([
  ['smtps://ann@example.org:secret@mail.example.org', 'secret', { secure: true }],
  ['smtp://ann@example.org:secret@mail.example.org', 'secret', { secure: false, requireTLS: true }],
  ['smtp://ann@example.org:secret@mail.example.org:465', 'secret', { secure: true, port: 465 }],
  ['smtps://ann@example.org:secret@mail.example.org:587', 'secret', { secure: false, port: 587 }],
  ['smtps://ann@example.org:p/a#s?s@w:rd%@mail.example.org:4650', 'p/a#s?s@w:rd%', { port: 4650 }],
  ['smtps://ann%40example.org:p%2Fa%23%E9%8D%B5@mail.example.org/', 'p/a#鍵', { secure: true }],
])('%s', (url, pass, server) => {
  vi.stubEnv('MAIL_URL', url)
  const auth = { user: 'ann@example.org', pass }
  const from = 'Velmora <ann@example.org>'
  expect(mailServer()).toMatchObject({ host: 'mail.example.org', auth, from, ...server })
})

test('a server without a login may show any certificate, since none would do, too', () => {
  vi.stubEnv('MAIL_URL', local)
  vi.stubEnv('MAIL_FROM', 'velmora@example.org')
  expect(mailServer()).toMatchObject({ requireTLS: false, tls: { rejectUnauthorized: false } })
})

test.each([
  ['mail.example.org', '', 'MAIL_URL'],
  ['https://mail.example.org', '', 'MAIL_URL'],
  [local, '', 'MAIL_FROM'],
  [local, 'Velmora', 'MAIL_FROM'],
  ['smtps://apikey:secret@mail.example.org', '', 'MAIL_FROM'],
  ['smtps://ann@example.org:secret@mail.example.org', '', 'through mail.example.org'],
])('the start tells of %s from “%s”, and no password', (url, from, told) => {
  vi.stubEnv('MAIL_URL', url)
  vi.stubEnv('MAIL_FROM', from)
  expect(describeMailServer()).toContain(told)
  expect(describeMailServer()).not.toContain('secret')
})
