/*
 * Checks against a small service in memory that createOnce makes no second book when the answer
 * about the first was lost.
 */
import { expect, test } from 'vitest'
import { createOnce } from './createOnce'
import type { Outcome } from './post'

interface Book {
  id: number
}

/** A service whose line breaks on the way back. */
function library() {
  const books: { id: number; name: string }[] = []
  const line = { losesAnswers: false, isDown: false }
  const create = createOnce<{ name: string }, Book>(
    async ({ name }): Promise<Outcome<Book>> => {
      const id = books.push({ id: books.length, name })
      // From the first lost answer on the look-up fails too, so create can't find out at once that
      // its book has arrived.
      line.isDown ||= line.losesAnswers
      return line.losesAnswers ? { ok: false } : { ok: true, statusCode: 200, data: { id } }
    },
    async ({ name }) => {
      if (line.isDown) throw new Error('No answer')
      return books.filter((book) => book.name === name).map(({ id }) => ({ id }))
    },
  )
  return { books, line, create }
}

test('a second try after a lost answer finds what the first has made', async () => {
  const { books, line, create } = library()
  await create({ name: 'Rain' })
  line.losesAnswers = true
  expect(await create({ name: 'Rain' })).toEqual({ ok: false })
  // The look-up fails before anything is sent, so this try adds no book.
  expect(await create({ name: 'Rain' })).toEqual({ ok: false })
  Object.assign(line, { losesAnswers: false, isDown: false })
  // Before the lost request the look-up gave id 0 only, so id 1 is the new one and is handed back.
  expect(await create({ name: 'Rain' })).toMatchObject({ ok: true, data: { id: 1 } })
  expect(books).toHaveLength(2)
  // Whoever wants another one of the same name gets it.
  expect((await create({ name: 'Rain' })).ok).toBe(true)
  expect(books).toHaveLength(3)
})
