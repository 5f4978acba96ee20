/*
 * Draws real posters in a browser and reads the code back from the finished JPEG, so that layout,
 * scaling and compression are tested together. `draw` makes the file and decodes it, `codeIn`
 * looks for the code at its foot, and the cases range from one word to a text for which the scale
 * has to drop.
 */
import jsQR from 'jsqr'
import { expect, test } from 'vitest'
import { generateShareUrl } from '../links'
import { drawPoster, type Poster } from './drawPoster'

const role = { roleName: 'Kai', roleAvatar: '/static/logo.svg' }

async function draw(poster: Omit<Poster, 'roleName'>) {
  const file = await drawPoster(document.createElement('canvas'), { ...role, ...poster })
  expect(file.type).toBe('image/jpeg')
  return createImageBitmap(file)
}

/** What a phone reads that looks at the foot of the saved file. */
function codeIn(picture: ImageBitmap) {
  const foot = new OffscreenCanvas(picture.width, 600).getContext('2d')!
  // The negative offset pushes the picture up until only its last 600 rows land on the canvas: one
  // 2668 high starts at -2068.
  foot.drawImage(picture, 0, 600 - picture.height)
  const { data } = foot.getImageData(0, 0, picture.width, 600)
  return jsQR(data, picture.width, 600)?.data
}

const say = (content: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({ content, isUser: index % 2 === 0 }))

/** The largest link there is: ten messages, each with a long id. */
const link = generateShareUrl({
  roleId: 'kai-netrunner',
  messageIds: Array.from({ length: 10 }, () => crypto.randomUUID()),
  inviteCode: '12345678',
})

test.each([
  ['one word', say('Hi', 1), 1334, 1500],
  ['long messages', say('The rain keeps its own counsel tonight. '.repeat(20), 4), 2500, 1500],
  ['many short lines', say('a\nb\n'.repeat(30), 2), 4500, 1500],
  ['more than a canvas holds', say('It rains again. '.repeat(250), 10), 25_000, 500],
])(
  'a poster of %s is as high as it needs, and its code leads to its link',
  async (_, messages, height, width) => {
    const picture = await draw({ messages, link })
    // Back in units, whatever the scale. At 25,000 units the scale is the root of 16,000,000 /
    // 18,750,000, about 0.92, which leaves some 693 pixels of width instead of 1500.
    expect((picture.height / picture.width) * 750).toBeGreaterThanOrEqual(height)
    expect(picture.width).toBeGreaterThanOrEqual(width)
    expect(codeIn(picture)).toBe(link)
  },
)

test('a picture that is missing costs the poster nothing else', async () => {
  const picture = await draw({
    messages: [],
    roleBackground: '/nothing-here.svg',
    shareText: 'You have to meet Kai.',
    link: 'https://velmora.example/pages/chat/chat?roleId=kai-netrunner',
  })
  expect(codeIn(picture)).toContain('kai-netrunner')
})
