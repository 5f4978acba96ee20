/*
 * Checks what a messenger shows of a link, by running describeLink over a small page and reading
 * the title and tags back out of the HTML. Before each look, headOf stores a changed copy of one
 * seeded role under the id “shown”. All cases share one store, so each copy replaces the one
 * before.
 */
import { expect, test } from 'vitest'
import { putRole, roles, type Role } from '../roles/role'
import { testClient } from '../testing/testClient'
import { uploads } from '../uploads/upload'
import { describeLink } from './metaTags'

/**
 * headOf reads the three content values by position, so their order here matters.
 */
const page = `<title>Velmora</title><meta name="description" content="All" />
<meta property="og:title" content="Velmora" /><meta property="og:image" content="" />`

const { store } = testClient()

function headOf(path: string, change: Partial<Role> = {}, language = '') {
  const role = { ...store.get(roles, 'mei-lantern')!, characterRoleId: 'shown', ...change }
  putRole(store, role)
  // The request itself comes by http. The header has to turn the picture's address into https, or
  // the prefix would not be cut off below.
  const headers = { 'accept-language': language, 'x-forwarded-proto': 'https' }
  const html = describeLink(page, store, new Request(`http://friends.example${path}`, { headers }))
  const [, title] = /<title>(.*)<\/title>/.exec(html)!
  const [description, name, picture] = [...html.matchAll(/content="([^"]*)"/g)].map(([, c]) => c!)
  return { title, description, name, picture: picture!.replace('https://friends.example', '') }
}

/**
 * What a link shows when its role may not be shown: the page's own title and the common picture.
 */
const anybody = { title: 'Velmora', name: 'Velmora', picture: '/static/preview/people.jpg' }
const mei = { title: 'Lantern Mei - Velmora', name: 'Lantern Mei - Velmora' }

// Each row has a label, a path, the expected tags, changes to the role and the reader's language.
// The %E0 is no complete UTF-8 character and must not make the page fail. The names with $& and $1
// would come out garbled if they were used as a replacement pattern.
test.each<[string, string, object, Partial<Role>?, string?]>([
  ['a character', '/pages/chat/chat?roleId=shown', mei],
  [
    'one that friends share',
    '/pages/chat/roleDetail?roleId=shown',
    mei,
    { roleVisibility: 'unlisted' },
  ],
  ['its public address', '/ja/character/shown', { title: '灯守りのメイ - Velmora' }],
  ['the same after a reload', '/pages/character/detail?slug=shown', mei],
  [
    'it by a reader’s language',
    '/pages/chat/chat?roleId=shown',
    { title: '등불지기 메이 - Velmora' },
    {},
    'ko-KR,ko',
  ],
  ['a private one', '/pages/chat/chat?roleId=shown', anybody, { roleVisibility: 'private' }],
  ['one for adults', '/pages/chat/chat?roleId=shown', anybody, { contentRating: 'R18' }],
  ['nobody', '/pages/chat/chat?roleId=%E0', anybody],
  [
    'one that wants to run a script',
    '/pages/chat/chat?roleId=shown',
    {
      title: '"&gt;&lt;script&gt;$&amp;$1 - Velmora'.replace('"', '&quot;'),
      description: '1 &lt; &quot;2&quot;',
    },
    { roleName: '"><script>$&$1', roleDesc: '**1** <\n<i>"2"</i><!--settings-->' },
  ],
  [
    'one without a description',
    '/ja/character/shown',
    { description: expect.stringContaining('「$&amp;」') },
    { roleName: '$&', roleDesc: '' },
  ],
])('a link to %s tells whom it leads to', (_, path, shown, change, language) => {
  expect(headOf(path, change, language)).toMatchObject(shown)
})

test('its picture is one that messengers show', () => {
  const put = (
    fileId: string,
    size: number,
    format: 'image/png' | 'image/svg+xml' = 'image/png',
  ) => {
    // The limit is for the decoded bytes: 300,000 of them are 400,000 characters in base64.
    const content = Buffer.alloc(size).toString('base64')
    store.put(uploads, { fileId, accountId: '1001', format, content })
    return `/uploads/${fileId}`
  }
  // One picture is exactly at the limit and one a byte above it. The drawing is tiny, so only its
  // format can rule it out.
  const [small, large, drawn] = [
    put('small', 300_000),
    put('large', 300_001),
    put('svg', 9, 'image/svg+xml'),
  ]
  const shown = (roleBackground: string, roleAvatar: string) =>
    headOf('/pages/chat/chat?roleId=shown', { roleBackground, roleAvatar }).picture
  expect(shown(small, large)).toBe(small)
  // The background goes first, and the avatar steps in when it does not fit.
  expect(shown(large, small)).toBe(small)
  expect(shown(large, drawn)).toBe(anybody.picture)
  // Neither of these is an upload that fits, so the common picture is shown.
  expect(shown('https://evil.example/a.png', '/pictures/portraits/mei/avatar.svg')).toBe(
    anybody.picture,
  )
})
