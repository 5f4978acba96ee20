import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { playSound } from './audio'

/** A sound file of silence. */
function silence(seconds: number): string {
  const samples = 8000 * seconds
  const header = new DataView(new ArrayBuffer(44))
  const write = (at: number, text: string) =>
    [...text].forEach((letter, index) => header.setUint8(at + index, letter.charCodeAt(0)))
  write(0, 'RIFF')
  header.setUint32(4, 36 + samples, true)
  write(8, 'WAVEfmt ')
  header.setUint32(16, 16, true)
  header.setUint16(20, 1, true)
  header.setUint16(22, 1, true)
  header.setUint32(24, 8000, true)
  header.setUint32(28, 8000, true)
  header.setUint16(32, 1, true)
  header.setUint16(34, 8, true)
  write(36, 'data')
  header.setUint32(40, samples, true)
  const file = new Blob([header, new Uint8Array(samples).fill(128)], { type: 'audio/wav' })
  return URL.createObjectURL(file)
}

const listen = () => ({ playing: vi.fn(), ended: vi.fn(), failed: vi.fn() })

test('one sound plays at a time, and each ends once', async () => {
  await userEvent.click(document.body)
  const [long, short, broken] = [listen(), listen(), listen()]
  const stopLong = playSound(silence(60), long)
  await expect.poll(() => long.playing).toHaveBeenCalled()
  playSound(silence(0.2), short)
  expect(long.ended).toHaveBeenCalledTimes(1)
  stopLong()
  await expect.poll(() => short.ended).toHaveBeenCalled()
  playSound('data:audio/wav;base64,AAAA', broken)
  await expect.poll(() => broken.failed).toHaveBeenCalled()
  expect(long.ended).toHaveBeenCalledTimes(1)
  expect(short.ended).toHaveBeenCalledTimes(1)
  expect(short.failed).not.toHaveBeenCalled()
  expect(broken.ended).not.toHaveBeenCalled()
})
