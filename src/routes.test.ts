import { expect, test } from 'vitest'
import titles from '@/i18n/texts/titles/en'
import { routes } from './routes'

/** Of two, only the first would ever open. */
test('each address belongs to one page', () => {
  const paths = routes.map(({ path }) => path)
  expect(paths.filter((path, index) => paths.indexOf(path) !== index)).toEqual([])
})

/** Its own texts come with the page. */
test('what the frame of a page says is there before the page', () => {
  const ids = { modId: '1', worldbookId: '1', entryId: '1', tab: 'assets' }
  const keys = routes.flatMap(({ heading = '', title }) => [
    ...(typeof heading === 'function' ? [heading({}), heading(ids)] : [heading]),
    ...(title && 'key' in title ? [title.key] : []),
  ])
  expect(keys.filter((key) => key && !(key in titles))).toEqual([])
})
