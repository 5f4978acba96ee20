import { expect, test } from 'vitest'
import { routes } from './routes'

/** Of two, only the first would ever open. */
test('each address belongs to one page', () => {
  const paths = routes.map(({ path }) => path)
  expect(paths.filter((path, index) => paths.indexOf(path) !== index)).toEqual([])
})
