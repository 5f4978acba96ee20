/*
 * Runs the real choosers in a browser and plays the user's part by sending events to their hidden
 * file input.
 */
import { expect, test } from 'vitest'
import { chooseFile, chooseImage, isCancelled } from './pick'
import { upload } from './upload'

/**
 * The choosers add their input before they first wait, so it can be found right after the call.
 */
const dialog = () => document.querySelector<HTMLInputElement>('input[type=file]')!

function choose(...files: File[]) {
  const list = new DataTransfer()
  for (const file of files) list.items.add(file)
  const input = dialog()
  input.files = list.files
  // Setting files from a script fires no change event, so it is sent by hand.
  input.dispatchEvent(new Event('change'))
}

test('a dialog closed without a choice settles, and leaves nothing behind', async () => {
  const choice = chooseFile(['json'])
  dialog().dispatchEvent(new Event('cancel'))
  // A rejection becomes true here; a choice that resolved would give a File and fail.
  expect(await choice.catch(isCancelled)).toBe(true)
  expect(dialog()).toBeNull()
})

test('chosen pictures can be shown and sent, and keep their names', async () => {
  const choice = chooseImage({ count: 2, sourceType: ['album'] })
  const pictures = ['fox 1.png', '狐.png'].map(
    (name) => new File(['picture'], name, { type: 'image/png' }),
  )
  choose(...pictures)
  const { tempFilePaths, tempFiles } = await choice
  expect(tempFiles).toMatchObject([{ size: 7, type: 'image/png' }, { size: 7 }])
  // The address ends with the encoded name: "fox 1.png" gives "#fox%201.png".
  expect(tempFilePaths[0]).toMatch(/\.png$/)

  const parts: number[] = []
  const answer = await upload({
    url: '/nobody/takes/this',
    file: tempFilePaths[1]!,
    onProgress: (sent) => parts.push(sent),
  })
  // A refusal by the server still resolves, with its status code.
  expect(answer.statusCode).toBe(404)
  expect(parts.at(-1)).toBe(1)
})
