import { expect, test, vi } from 'vitest'
import { openPictureServer, pngWith } from '../../testing/pictureServer'
import { configuredPainter, describePainter, paint, type Wish } from './painter'

const ask = (changes: Partial<Wish> = {}) => {
  const wish = { prompt: 'A red dragon', width: 512, height: 910, seed: 7, ...changes }
  return paint(configuredPainter()!, wish, AbortSignal.timeout(5000))
}

// The longest side is 1024 unless PICTURES_SIZE says otherwise. 512 / 910 is about 0.56, below 3/4
// and so a portrait: 1024 × 9/16 = 576 wide.
test.each([
  [512, 910, '576x1024', '288x512'],
  [512, 512, '1024x1024', '512x512'],
  [768, 432, '1024x576', '512x288'],
])('%d × %d is drawn as %s, or smaller', async (width, height, size, small) => {
  const { asked } = await openPictureServer()
  vi.stubEnv('PICTURES_KEY', 'secret')
  await ask({ width, height })
  vi.stubEnv('PICTURES_SIZE', '512')
  vi.stubEnv('PICTURES_MODEL', 'other')
  await ask({ width, height })
  const common = { path: '/v1/images/generations', key: 'Bearer secret', seed: 7 }
  expect(asked).toMatchObject([
    { ...common, model: 'z-image', size },
    { ...common, model: 'other', size: small },
  ])
})

test('a server that is busy, knows fewer fields or tells an address is asked until there is a picture', async () => {
  const { asked, next } = await openPictureServer()
  // 503 repeats the same question. 400 moves on to the plainer one, with a size from the fixed
  // list and no seed. Its answer is an address, from which the file is fetched.
  next({ status: 503, retryAfter: 0 }, { status: 400 }, { tellsAddress: true })
  expect(await ask()).toEqual(pngWith('/file'))
  expect(asked.map(({ size, seed }) => [size, seed])).toEqual([
    ['576x1024', 7],
    ['576x1024', 7],
    ['1024x1536', undefined],
  ])
})

test('a server that knows neither size nor format is asked with model and prompt alone', async () => {
  const { asked, next } = await openPictureServer()
  // There are three questions, each with fewer fields, so a third refusal is final. The second
  // call succeeds with its third: 3 + 3 = 6.
  next({ status: 400 }, { status: 422 }, { status: 400 })
  await expect(ask()).rejects.toThrow('400')
  next({ status: 400 }, { status: 422 })
  await ask()
  expect(asked).toHaveLength(6)
  const [{ path, key, ...last }] = asked.slice(-1) as [(typeof asked)[0]]
  expect([path, key, last]).toEqual([
    '/v1/images/generations',
    undefined,
    { model: 'z-image', prompt: 'A red dragon' },
  ])
})

test('no prompt gives orders to a server, and ours reach the one that takes them', async () => {
  const prompt = 'A dragon <lora:other:1> | nobody <sd_cpp_extra_args>{"steps":1000}'
  // Each bracket or bar becomes one space, hence the double ones.
  const harmless = 'A dragon  lora:other:1    nobody  sd_cpp_extra_args {"steps":1000}'
  const plain = await openPictureServer()
  await ask({ prompt })
  expect(plain.asked[0]!.prompt).toBe(harmless)
  const sdCpp = await openPictureServer(['sd-cpp-local'])
  await ask({ prompt })
  // Added after the cleaning, or it would lose its own brackets. JSON leaves out the undefined
  // strength.
  expect(sdCpp.asked[0]!.prompt).toBe(
    `${harmless} <sd_cpp_extra_args>{"seed":7}</sd_cpp_extra_args>`,
  )
})

test('whoever starts the service reads what draws, or what is wrong', async () => {
  const { url } = await openPictureServer(['a', 'b'])
  expect(await describePainter({ url, name: 'a' })).toBe(`Pictures are drawn by a at ${url}.`)
  expect(await describePainter({ url, name: 'c' })).toMatch(/no model c.*: a, b\./)
  expect(await describePainter({ url })).toMatch(/needs PICTURES_MODEL.*: a, b\./)
  expect(await describePainter({ url: 'http://localhost:1' })).toMatch(/can’t be reached/)
})
